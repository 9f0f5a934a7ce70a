/*
 * Runs a numbered series of pictures on a clock of four seconds a slide. Prepare collects the
 * slides and posts the outcome, Play takes effect only once there are slides, and OnUpdate moves
 * Position, from which Frame picks the picture.
 */
namespace KestroGames.Engine;

/// <summary>Plays drawn slide films: the address "film/NAME" shows the pictures "film/NAME/1", "film/NAME/2" and so on.
/// Any other address fails, and the flow goes on.</summary>
public class VideoPlayer : Component
{
    const double SecondsPerSlide = 4;
    readonly List<Sprite> slides = [];

    public string Url { get; set; } = "";
    public float Volume { get; set; } = 1;
    public double Position { get; set; }
    public double Duration => slides.Count * SecondsPerSlide;
    public bool IsPrepared => slides.Count > 0;
    public bool IsPlaying { get; private set; }
    /// <summary>
    /// The upper limit keeps the last slide at the very end: with 3 slides, 12 / 4 gives 3, which
    /// becomes index 2.
    /// </summary>
    public Sprite? Frame => IsPrepared ? slides[(int)Math.Clamp(Position / SecondsPerSlide, 0, slides.Count - 1)] : null;

    public event Action? Prepared;
    public event Action<string>? Failed;
    public event Action? Ended;

    public void Prepare()
    {
        Stop();
        slides.Clear();
        if (Url.StartsWith("film/"))
            for (int i = 1; ContentSource.Current.PictureInfo($"{Url}/{i}") != null; i++) slides.Add(Sprite.Named($"{Url}/{i}"));
        // The outcome is judged when the posted action runs, by the slides and Url of that moment.
        Main.Post(() =>
        {
            if (IsPrepared) Prepared?.Invoke();
            else Failed?.Invoke($"cannot play \"{Url}\"");
        });
    }

    public void Play() => IsPlaying = IsPrepared;
    public void Pause() => IsPlaying = false;

    public void Stop()
    {
        IsPlaying = false;
        Position = 0;
    }

    protected internal override void OnUpdate()
    {
        if (!IsPlaying) return;
        var before = Frame;
        Position += Time.Delta;
        if (Frame != before) Main.MarkDirty();
        if (Position < Duration) return;
        // Cleared before the event, so that a handler may call Play again. Position stays at the
        // end until Stop or a new value.
        IsPlaying = false;
        Ended?.Invoke();
    }
}
