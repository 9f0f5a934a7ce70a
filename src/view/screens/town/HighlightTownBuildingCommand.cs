namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Lights up the building of a section while the town is open.</summary>
public sealed class HighlightTownBuildingCommand(NavigationSection navigationSection, bool highlight) : AUIAction
{
    public override bool CanExecute => base.CanExecute && ScreenManager.Instance?.CurrentScreenType == ScreenType.Town;

    protected override void DoExecute() => (screenManager.CurrentScreen as TownScreen)?.SetHighlight(navigationSection, highlight);
}
