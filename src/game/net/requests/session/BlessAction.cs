namespace KestroGames.Varnquist.Network.Requests;

/// <summary>What a test world grants on demand.</summary>
public enum BlessAction
{
    None = 0,
    Gold = 1,
    Mushrooms = 2,
    Stone = 3,
    Wood = 4,
    LuckyCoins = 5,
    Unused = 6,
    Unused2 = 7,
    Souls = 8,
    Dailytaskreload = 9,
    Dailytaskcomplete = 10,
    TravelingDungeonReset = 11,
}
