namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows a dungeon's next enemy: beside the current screen, or upright in its place.</summary>
public sealed class OpenDungeonCommand(DungeonType dungeonType, bool isShadow, DungeonScreenMode screenMode) : AUIAction
{
    /// <summary>For the modes that show no dungeon.</summary>
    public OpenDungeonCommand(DungeonScreenMode screenMode) : this(DungeonType.None, isShadow: false, screenMode) { }

    protected override void DoExecute()
    {
        var properties = new DungeonScreenProperties(dungeonType, isShadow, screenMode);
        if (!ScreenManager.IsPortrait)
        {
            new OpenSubscreenAction<DungeonScreenProperties>(ScreenType.Dungeon, properties, ScreenPosition.Right).Execute();
            return;
        }
        var open = new OpenScreenAction<DungeonScreenProperties>(ScreenType.Dungeon, properties);
        if (screenMode is DungeonScreenMode.NextDungeon or DungeonScreenMode.NextEnemy) new KnockAtDungeonCommand(isShadow, open).Execute();
        else open.Execute();
    }
}
