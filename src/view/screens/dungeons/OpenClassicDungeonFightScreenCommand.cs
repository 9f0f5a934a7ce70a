namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows the fight for a floor of a dungeon.</summary>
public sealed class OpenClassicDungeonFightScreenCommand(DungeonType dungeonType, int level, bool isShadow) : AUIAction
{
    public bool UserTriggered { get; set; }

    protected override void DoExecute() =>
        new OpenFightScreenCommand(FightType.ClassicDungeon, isReplay: false, level, dungeonType, isShadow) { UserTriggered = UserTriggered }.Execute();
}
