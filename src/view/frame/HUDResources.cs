/*
 * Writes the player's resource counts into the HUD texts and switches the counters, the dealer
 * button and the sale indicator. UpdateResources compares each mushroom count with the one
 * remembered in previousMushrooms to float a gain over the counter, and hiding the counters
 * through ToogleVisibility clears that memory. The mushroom counter and its floating text also
 * obey the HideMushrooms setting.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>The counters of the HUD.</summary>
public sealed class HUDResources : Component
{
    /// <summary>
    /// Lies outside the real counts, so that a remembered 0 still counts as shown.
    /// </summary>
    const long NoneShownYet = -1;

    [Bound] SceneObject goldContainer = null!;
    [Bound] SceneObject luckyCoinsContainer = null!;
    [Bound] SceneObject hourglassesContainer = null!;
    [Bound] SceneObject mushroomsContainer = null!;
    [Bound] KestroText goldText = null!;
    [Bound] KestroText luckyCoinsText = null!;
    [Bound] KestroText hourglassesText = null!;
    [Bound] KestroText mushroomsText = null!;
    [Bound] KestroButton dealerButton = null!;
    [Bound] Image dealerButtonIcon = null!;
    [Bound] ToolTip dealerButtonTooltip = null!;
    [Bound] StateIconAnimations saleIndicator = null!;

    long previousMushrooms = NoneShownYet;

    static bool HideMushrooms => GameModelManager.CurrentGameModel.Settings.HideMushrooms;

    public void UpdateResources(Resources resources)
    {
        goldText.Text = ResourceLocaHelper.LocalizeCoinsNoIcon(resources.Coins);
        luckyCoinsText.Text = resources.LuckyCoins.ToNumberString();
        hourglassesText.Text = resources.HourGlassCount.ToNumberString();
        mushroomsText.Text = resources.Mushrooms.ToNumberString();
        long gained = resources.Mushrooms - previousMushrooms;
        // From 10 to 12 floats a gain of 2, while 11 or a drop only changes the text. Without the
        // first test, a first count of 12 would float as 13.
        if (previousMushrooms != NoneShownYet && gained >= 2 && !HideMushrooms)
            FloatingTextManager.Create(mushroomsText.Rect, $"+{ResourceLocaHelper.LocalizeMushrooms(gained, useSmallIcon: true)}");
        previousMushrooms = resources.Mushrooms;
    }

    public void ToogleVisibility(bool isVisible)
    {
        foreach (var group in (SceneObject[])[goldContainer, luckyCoinsContainer, hourglassesContainer]) group.Active = isVisible;
        // Goes through its own method, so that showing the counters does not override
        // HideMushrooms.
        SetMushroomDisplay(isVisible);
        if (isVisible) return;
        previousMushrooms = NoneShownYet;
        // Showing the counters again does not bring the indicator back; that takes another call of
        // SetSaleIndicator.
        SetSaleIndicator(false);
    }

    /// <summary>Players may hide what is sold.</summary>
    public void SetMushroomDisplay(bool isActive) => mushroomsContainer.Active = isActive && !HideMushrooms;

    public void SetDealerButtonInteractive(bool isInteractable)
    {
        dealerButton.Interactable = dealerButtonTooltip.Enabled = isInteractable;
        dealerButtonIcon.Color = Color.White.WithAlpha(isInteractable ? 1 : 0.5f);
    }

    public void SetSaleIndicator(bool saleActive) => saleIndicator.Object.Active = saleActive;
}
