namespace KestroGames.Varnquist.Network.Requests;

public sealed class GetServerVersionRequest() : ARequest("getserverversion")
{
    /// <summary>Runs once the world has answered, before the model hears of it.</summary>
    public Action? Answered { get; init; }

    public override bool NeedsSessionID => false;

    /// <summary>Another world does not know the session that there may be.</summary>
    protected override bool UsesSessionKey => ServerDomainProvider is CurrentServerDomainProvider;

    protected override void OnParsed(Response response) => Answered?.Invoke();
}
