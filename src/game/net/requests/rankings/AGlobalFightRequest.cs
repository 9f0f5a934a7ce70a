namespace KestroGames.Varnquist.Network.Requests;

/// <summary>Asks for a fight that the international hall of fame shows.</summary>
public abstract class AGlobalFightRequest(string requestName, long rank, string serverName) : ARequest(requestName, rank, serverName)
{
    protected override void OnParsed(Response response)
    {
        if (response.Success) GameModel.Battles.GetOrCreateBattle(response.InstanceID).IsFromElsewhere = GameModel.Server.GetOtherWorld(serverName) != "";
    }
}
