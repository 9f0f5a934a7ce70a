namespace KestroGames.Varnquist.Stage;

/// <summary>A world that has not opened yet.</summary>
static class ServerStartStates
{
    [State("ServerStartOverlay", "a new world")]
    static void Announced(PlayedClient client)
    {
        Postpone();
        new OpenServerStartOverlayScreen().Execute();
        client.Settle();
    }

    [State("ServerStartIngame", "waiting")]
    static void Waiting(PlayedClient client)
    {
        client.Enter();
        Postpone();
        EventBus.Instance.OnPlayerSwitched(PlayedClient.Model.Players.Own);
        new OpenTownCommand().Execute();
        client.Settle();
    }

    /// <summary>The world takes registrations, and opens in a day and a half.</summary>
    static void Postpone()
    {
        var server = PlayedClient.Model.Server;
        server.PreRegistrationTime = (long)server.EstimatedServerTime - 60;
        server.ServerStartTime = (long)server.EstimatedServerTime + 130000;
        server.ServerTimezone = "Europe/Berlin";
    }
}
