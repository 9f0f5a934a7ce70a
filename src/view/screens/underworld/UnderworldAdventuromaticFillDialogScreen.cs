/*
 * Lets the player choose an amount on a slider and sends it to the time machine after two presses
 * of the fill button. The first press sets confirmText and turns the label into a question, the
 * second sends the request. OnSliderChanged redraws everything and takes the question back; it is
 * reached through ResetValues on opening and after the answer, and through OnNews when resources
 * or the player change.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Chooses how many mushrooms go into the time machine. They are paid at the second click.</summary>
public sealed class UnderworldAdventuromaticFillDialogScreen : AVQScreen<UnderworldBuildingInfoScreenProperties>
{
    [Bound] Image machineImage = null!;
    [Bound] LocaText currentFillLevelText = null!;
    [Bound] Slider slider = null!;
    [Bound] KestroText sliderFillAmountText = null!;
    [Bound] KestroText minSliderValueText = null!;
    [Bound] KestroText maxSliderValueText = null!;
    [Bound] KestroButton fillButton = null!;
    [Bound] LocaText fillButtonText = null!;

    bool confirmText;

    public override ScreenType Type => ScreenType.UnderworldAdventuromaticFillDialog;
    public override NavigationSection NavigationSection => NavigationSection.Underworld;

    /// <summary>
    /// The cast drops any fraction, so 3.9 counts as 3.
    /// </summary>
    int FillAmount => (int)slider.Value;

    public override void RegisterEvents()
    {
        Follow(GameModel.Ressources, OnNews);
        Follow(GameModel.Players.Own, OnNews);
    }

    public override void OnOpenScreen()
    {
        machineImage.Load(UnderworldContentHelper.GetBuildingIdentifier(Properties.Level, UnderworldBuildingType.TimeMachine));
        minSliderValueText.Text = $"{slider.Min}";
        maxSliderValueText.Text = $"{slider.Max}";
        ResetValues();
    }

    /// <summary>It leaves the question for the second press as it is.</summary>
    void OnNews()
    {
        // An open question is withdrawn only when the mushrooms no longer suffice, as with 5
        // chosen and 4 left; the redraw then locks the button too.
        if (!confirmText || GameModel.Ressources.Mushrooms < FillAmount) OnSliderChanged();
    }

    public void OnSliderChanged()
    {
        // A changed amount needs a new confirmation, or the second press would pay a sum that was
        // never asked about.
        confirmText = false;
        fillButton.Interactable = GameModel.Ressources.Mushrooms >= FillAmount;
        // This previews the level after filling: 20 in the machine and 5 chosen show 25.
        long filled = GameModel.Underworld.TimeMachineMushrooms + FillAmount;
        currentFillLevelText.SetValues(Prices.InOneLine(ResourceLocaHelper.LocalizeMushrooms(filled, useSmallIcon: true)));
        sliderFillAmountText.Text = Prices.InOneLine(ResourceLocaHelper.ToMushroomCost(FillAmount, useSmallIcon: true));
        fillButtonText.TextID = "fill_paid";
        fillButtonText.SetValues(ResourceLocaHelper.ToMushroomCost(FillAmount, useSmallIcon: true));
    }

    public void OnFillButtonClicked()
    {
        if (!confirmText)
        {
            confirmText = true;
            fillButtonText.ShowAsItIs(LocaProvider.Localize("button_confirm").MakeRed());
            return;
        }
        SoundPlayer.LoadAndPlay("sounds/misc/drink");
        Send(fillButton, new UnderworldLoadTimeMachineRequest(FillAmount), _ => ResetValues());
    }

    public void OnCloseButtonClicked() => new OpenUnderworldBuildingInfoDialogCommand(UnderworldBuildingType.TimeMachine, Properties.Level).Execute();

    void ResetValues()
    {
        slider.Value = 1;
        // Called directly, so the texts and the button are renewed even if the slider already
        // stood at 1.
        OnSliderChanged();
    }
}
