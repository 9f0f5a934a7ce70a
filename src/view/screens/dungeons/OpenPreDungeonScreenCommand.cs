namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens what stands before a dungeon that lies on no map.</summary>
public sealed class OpenPreDungeonScreenCommand(DungeonType dungeonType, bool isShadow, DungeonScreenMode screenMode) : AUIAction
{
    protected override void DoExecute() =>
        new OpenScreenAction<PreDungeonsScreenProperties>(ScreenType.PreDungeonScreen, new(dungeonType, isShadow, screenMode)).Execute();
}
