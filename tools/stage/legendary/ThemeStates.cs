/*
 * Shows the themes of the dungeon one by one, with a state for each that differs only in theme,
 * floor and kind of room. All pass through Meet, which starts a run of the theme, sets the floor,
 * enters the room and lets its screen play for a while.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>Each theme of the legendary dungeon with its light and its effects, on one floor or another.</summary>
static class ThemeStates
{
    /// <summary>
    /// The same text that RoomStates takes from ScreenType, so both sets of states belong to one
    /// screen.
    /// </summary>
    const string Screen = "DungeonRoom";

    [State(Screen, "sweet shop")] static void Treat(PlayedClient client) => Meet(client, IADungeonType.Treat, room: 28, DungeonStep.Empty);
    [State(Screen, "toy works")] static void Vevuzu(PlayedClient client) => Meet(client, IADungeonType.Vevuzu, room: 4, DungeonStep.Monster);
    [State(Screen, "burrow")] static void Wizard(PlayedClient client) => Meet(client, IADungeonType.Wizard, room: 30, DungeonStep.MiniBoss);
    [State(Screen, "bunker")] static void Birthday(PlayedClient client) => Meet(client, IADungeonType.Birthday, room: 56, DungeonStep.Monster);
    [State(Screen, "ice camp")] static void MMO(PlayedClient client) => Meet(client, IADungeonType.MMO, room: 80, DungeonStep.MiniBoss);
    [State(Screen, "pier")] static void Cthulhu(PlayedClient client) => Meet(client, IADungeonType.Cthulhu, room: 54, DungeonStep.Monster);
    [State(Screen, "temple")] static void DragonTemple(PlayedClient client) => Meet(client, IADungeonType.DragonTemple, room: 90, DungeonStep.Monster);
    [State(Screen, "beach office")] static void Holiday(PlayedClient client) => Meet(client, IADungeonType.Holiday, room: 32, DungeonStep.Monster);

    /// <summary>
    /// The floor is set before the door is taken: for room 28 AtRoom sets 27, and the step into
    /// InRoom's left door leads to 28. The 1.5 seconds give light and effects time to show.
    /// </summary>
    static void Meet(PlayedClient client, IADungeonType theme, int room, DungeonStep step) =>
        client.StartRun(theme).AtRoom(room).InRoom(step).ShowRoom().Host.Run(seconds: 1.5);
}
