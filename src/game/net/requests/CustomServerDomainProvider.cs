namespace KestroGames.Varnquist.Network.Requests;

/// <summary>A certain world, such as that of a player in the hall of fame of all worlds.</summary>
public sealed class CustomServerDomainProvider(string customServerDomain) : ServerDomainProvider
{
    public string CustomServerDomain { get; set; } = customServerDomain;

    public override string GetServerDomain() => CustomServerDomain;
}
