namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens a dungeon.</summary>
public sealed class OpenDungeonCommand(DungeonType dungeonType, bool isShadow, DungeonScreenMode screenMode) : AUIAction
{
    protected override void DoExecute()
    {
        _ = (dungeonType, isShadow, screenMode); // shell
        Features.Return(NavigationSection.Dungeons);
    }
}
