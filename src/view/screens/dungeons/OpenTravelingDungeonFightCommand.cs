namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Shows a fight of the traveling dungeon.</summary>
public sealed class OpenTravelingDungeonFightCommand()
    : OpenFightScreenCommand(FightType.TravelingDungeon, isReplay: false, level: 0, DungeonType.None, isShadow: false);
