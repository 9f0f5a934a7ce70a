namespace KestroGames.Varnquist.DungeonModel;

/// <summary>Kinds of scenes in the legendary dungeon.</summary>
[Flags]
public enum DotRoomCategory
{
    None = 0,
    Corridor = 1,
    Event1 = 2,
    Event2 = 4,
    Doors = 8,
    IntroScreen = 16,
    ContinueScreen = 32,
}
