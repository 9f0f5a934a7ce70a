namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Brings the buildings of a group of the menu into view while the town is open.</summary>
public sealed class ScrollToTownBuildingCommand(NavigationSection category) : AUIAction
{
    public override bool CanExecute => base.CanExecute && ScreenManager.Instance?.CurrentScreenType == ScreenType.Town;

    protected override void DoExecute() => (screenManager.CurrentScreen as TownScreen)?.ScrollToCategory(category);
}
