namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens what stands before a dungeon.</summary>
public sealed class OpenPreDungeonScreenCommand(DungeonType dungeonType, bool isShadow, DungeonScreenMode screenMode) : AUIAction
{
    protected override void DoExecute()
    {
        _ = (dungeonType, isShadow, screenMode); // shell
        Features.Return(NavigationSection.Dungeons);
    }
}
