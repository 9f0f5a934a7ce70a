namespace KestroGames.Varnquist.View.Screens;

/// <param name="OpenedFromInteraction">The player has just walked through a door.</param>
/// <param name="DoorType">The kind of that door.</param>
public sealed record DungeonRoomScreenProperties(bool OpenedFromInteraction, DungeonStep DoorType) : IScreenProperties;
