namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows the fight for a floor of a dungeon.</summary>
public sealed class OpenClassicDungeonFightScreenCommand(DungeonType dungeonType, int level, bool isShadow)
    : OpenFightScreenCommand(FightType.ClassicDungeon, isReplay: false, level, dungeonType, isShadow);
