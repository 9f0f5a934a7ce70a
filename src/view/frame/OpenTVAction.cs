/*
 * Passes a click on to the TV panel, and can execute only while that panel exists and is visible.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Clicks the television.</summary>
public sealed class OpenTVAction : AUIAction
{
    public override bool CanExecute => PanelManager.Instance?.TVPanel?.IsVisible == true;

    /// <summary>
    /// Relies on CanExecute having been true, as neither instance is checked here.
    /// </summary>
    protected override void DoExecute() => PanelManager.Instance!.TVPanel!.OnTVClicked();
}
