namespace KestroGames.Varnquist.Network.Requests;

/// <summary>What the player does in the legendary dungeon. Below 20 the bits say: left, right, with a key, defusing.</summary>
public enum DungeonInteractionType
{
    None = 0,
    GoLeft = 1,
    GoRight = 2,
    WithKey = 4,
    GoLeftWithKey = 5,
    GoRightWithKey = 6,
    Defuse = 8,
    GoLeftDefuse = 9,
    GoRightDefuse = 10,
    GoLeftWithKeyAndDefuse = 13,
    GoRightWithKeyAndDefuse = 14,
    MonsterFight = 20,
    MonsterFlee = 21,
    TrapActivate = 30,
    TrapDefuse = 31,
    ContainerOpen = 40,
    ContainerOpenWithKey = 41,
    ContainerIgnore = 42,
    SpecialUse = 50,
    SpecialIgnore = 51,
    ItemCollect = 60,
    ItemIgnore = 61,
    Proceed = 70,
    MerchantReroll = 80,
    RPSShowRock = 90,
    RPSShowPaper = 91,
    RPSShowScissors = 92,
}
