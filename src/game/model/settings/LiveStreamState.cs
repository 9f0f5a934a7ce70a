namespace KestroGames.Varnquist.Models;

/// <summary>Whether the game's channel on the streaming service is live.</summary>
public sealed class LiveStreamState(GameModel root) : AModel<GameModel>(root)
{
    public bool IsLive { get; set; }

    public void SetLiveStatus(bool isLive)
    {
        IsLive = isLive;
        Changed();
    }

    /// <summary>Takes the service's answer, or null when there was none.</summary>
    public void SetLiveStatus(LiveStreamResponse? response) => SetLiveStatus(response?.data is { Length: > 0 });

    public override void ResetModel() => IsLive = false;
}
