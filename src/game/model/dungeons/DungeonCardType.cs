namespace KestroGames.Varnquist.DungeonModel;

/// <summary>The cards of the dungeon overview.</summary>
public enum DungeonCardType
{
    None = -1,
    Light = 0,
    Shadow = 1,
    SinglePortal = 2,
    Tower = 3,
    Twister = 4,
    YTDungeon = 5,
    TrainingCamp = 6,
    Sandstorm = 7,
}
