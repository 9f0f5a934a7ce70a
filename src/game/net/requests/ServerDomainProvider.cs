namespace KestroGames.Varnquist.Network.Requests;

/// <summary>Says which world's server a request goes to.</summary>
public abstract class ServerDomainProvider
{
    /// <summary>A host name, without scheme and slash.</summary>
    public abstract string GetServerDomain();
}

/// <summary>The world that is current when the request is sent.</summary>
public sealed class CurrentServerDomainProvider : ServerDomainProvider
{
    public override string GetServerDomain() => GameModelManager.CurrentGameModel.Server.CurrentServerDomain;
}

/// <summary>A certain world, such as that of a player in the hall of fame of all worlds.</summary>
public sealed class CustomServerDomainProvider(string customServerDomain) : ServerDomainProvider
{
    public string CustomServerDomain { get; set; } = customServerDomain;

    public override string GetServerDomain() => CustomServerDomain;
}
