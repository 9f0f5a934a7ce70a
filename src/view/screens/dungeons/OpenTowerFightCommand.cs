namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows the fight for a floor of the tower.</summary>
public sealed class OpenTowerFightCommand(int level)
    : OpenFightScreenCommand(FightType.Tower, isReplay: false, level, DungeonType.Tower, isShadow: false);
