namespace KestroGames.Varnquist.Network.Requests;

/// <summary>The world that is current when the request is sent.</summary>
public sealed class CurrentServerDomainProvider : ServerDomainProvider
{
    public override string GetServerDomain() => GameModelManager.CurrentGameModel.Server.CurrentServerDomain;
}
