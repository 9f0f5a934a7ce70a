namespace KestroGames.Varnquist.Stage;

/// <summary>Plays in the rooms of the legendary dungeon.</summary>
public static class RoomPlay
{
    /// <summary>The room's screen, while it is the one shown.</summary>
    public static DungeonRoomScreen? Room => ScreenManager.Instance!.CurrentScreen as DungeonRoomScreen;

    /// <summary>Opens the room that the run stands in, for a player who wants no more hints.</summary>
    public static PlayedClient ShowRoom(this PlayedClient client)
    {
        if (DotTutorial.TryGetRoomData(PlayedClient.Model, out var hint)) DotTutorial.MarkAsNotAgain(hint);
        new EnterDungeonAction(false, false).Execute();
        return client.Await(ScreenType.DungeonRoom);
    }

    /// <summary>Waits until the room offers its choices, and takes one.</summary>
    public static PlayedClient Choose(this PlayedClient client, Key arrow)
    {
        client.Host.Until(() => Room is { OffersChoices: true }, what: "the room's choices", look: false);
        client.Host.Press(arrow);
        return client;
    }
}
