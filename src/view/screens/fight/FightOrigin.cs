namespace KestroGames.Varnquist.View.Screens;

/// <summary>Where the player was before a fight, when the fight alone does not tell.</summary>
public enum FightOrigin
{
    None,
    Tavern,
    TimeMachine,
    GlobalHallOfFameHeroes,
    GlobalHallOfFameGuilds,
    HallOfFameHeroes,
    FriendsList,
    BattleLog,
}
