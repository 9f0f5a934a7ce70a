namespace KestroGames.Varnquist.View.Screens;

/// <param name="MonsterID">-1 for the hero's mirror image.</param>
public sealed record MonsterPortraitScreenProperties(int MonsterID, FightType FightType, bool IsShadow, CombatLogDungeonInfo CombatLogDungeonInfo,
    int RaidLevel) : IScreenProperties;
