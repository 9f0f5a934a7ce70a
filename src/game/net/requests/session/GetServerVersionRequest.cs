namespace KestroGames.Varnquist.Network.Requests;

public sealed class GetServerVersionRequest() : ARequest("getserverversion")
{
    /// <summary>Runs once the world has answered, before the model hears of it.</summary>
    public Action? Answered { get; init; }

    public override bool NeedsSessionID => false;

    protected override void OnParsed(Response response) => Answered?.Invoke();
}
