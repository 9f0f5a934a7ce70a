namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the travelling dungeon.</summary>
public sealed class OpenTravelingDungeonScreenCommand(TravelingDungeonScreenMode screenMode) : AUIAction
{
    protected override void DoExecute()
    {
        _ = screenMode; // shell
        Features.Return(NavigationSection.TravelingDungeon);
    }
}
