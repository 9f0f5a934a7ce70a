/*
 * Offers both modes at once, each as a DotModeOption with its own button. Opening fills the boards
 * from the preloaded sprites and writes the text, which updates then keep current. Clicks and the
 * ultimate button's state are left to the shared base class.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Both entrances side by side.</summary>
public sealed class DotModeSelectScreen : ADotModeSelectScreen
{
    [Bound] KestroText dotModeSelectionText = null!;
    [Bound] DotModeOption standardMode = null!;
    [Bound] DotModeOption ultimateMode = null!;

    public override ContentIdentifier[] PreloadList => [.. base.PreloadList, ContentIdentifierHelper.GetIdentifier(typeof(DotModeSelectSprites))];

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        var sprites = ContentManager.GetContent<DotModeSelectSprites>();
        // Without loaded sprites the boards get null, but the banners are still set.
        standardMode.Show(sprites?.StandardModeBG, ultimate: false);
        ultimateMode.Show(sprites?.UltimateModeBG, ultimate: true);
        ShowTime();
    }

    public void OnConfirmUltimateButtonClicked() => ConfirmUltimate(ultimateMode.Button);

    protected override void ShowButtons()
    {
        // Locked while an earlier click awaits its answer.
        standardMode.Button.Interactable = !WaitingForEnterClickedResponse;
        SetUltimateEnterButtonValues(ultimateMode.Button);
    }

    protected override void OnUpdate()
    {
        HandleInput();
        ShowTime();
    }

    void ShowTime() => dotModeSelectionText.Text = LocaProvider.Localize("dot_mode_selection_text") + VQRichTextHelper.Break + Availability;
}
