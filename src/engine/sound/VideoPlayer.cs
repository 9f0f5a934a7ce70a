namespace KestroGames.Engine;

/// <summary>Plays drawn slide films; any other address fails, and the flow goes on.</summary>
public class VideoPlayer : Component
{
    public string Url { get; set; } = "";
    public float Volume { get; set; } = 1;
    public double Position { get; set; }
    public bool IsPrepared { get; private set; }
    public bool IsPlaying { get; private set; }
    public Sprite? Frame { get; private set; }

    public event Action? Prepared;
    public event Action<string>? Failed;
    public event Action? Ended;

    public void Prepare() => Failed?.Invoke("no such film");
    public void Play() { }
    public void Pause() { }
    public void Stop() { }
}
