namespace KestroGames.Varnquist.Network.Requests;

public sealed class GetServerVersionRequest() : ARequest("getserverversion")
{
    public override bool NeedsSessionID => false;
}
