namespace KestroGames.Varnquist.Network.Requests;

/// <summary>Says which world's server a request goes to.</summary>
public abstract class ServerDomainProvider
{
    /// <summary>A host name, without scheme and slash.</summary>
    public abstract string GetServerDomain();
}
