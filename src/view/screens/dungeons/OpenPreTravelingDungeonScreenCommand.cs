namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens what stands before the travelling dungeon.</summary>
public sealed class OpenPreTravelingDungeonScreenCommand(TravelingDungeonScreenMode screenMode) : AUIAction
{
    protected override void DoExecute()
    {
        _ = screenMode; // shell
        Features.Return(NavigationSection.TravelingDungeon);
    }
}
