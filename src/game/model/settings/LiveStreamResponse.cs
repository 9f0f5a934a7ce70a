namespace KestroGames.Varnquist.Models;

/// <summary>The streaming service's answer: an entry for each live stream of the channel.</summary>
public sealed class LiveStreamResponse
{
    public LiveStream[]? data { get; set; }
}
