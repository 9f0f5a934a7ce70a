namespace KestroGames.Varnquist.Stage;

/// <summary>The stations of an expedition.</summary>
static class ExpeditionStates
{
    [State("ExpeditionsWait", "half time")]
    static void Resting(PlayedClient client)
    {
        client.Enter(level: 12).CloseDialogs();
        var (expeditions, now) = (PlayedClient.Model.Expeditions, (long)PlayedClient.Model.Server.EstimatedServerTime);
        (expeditions.State, expeditions.Location, expeditions.CrossroadNumber) = (ExpeditionState.Waiting, 13, 5);
        (expeditions.ActionStartTime, expeditions.ActionEndTime) = (now - 600, now + 1200);
        client.Open(ScreenType.ExpeditionsWait);
    }
}
