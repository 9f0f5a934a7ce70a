namespace KestroGames.Varnquist.Network.Requests;

/// <summary>A command about a character's login identity, sent before there is a session.</summary>
public abstract class AAccountRequest(string requestName, params Parameter[] parameters) : ARequest(requestName, parameters)
{
    public override bool NeedsSessionID => false;
    protected override bool IsSecret => true;
}
