namespace KestroGames.Engine;

/// <summary>Plays one clip at a time, and any number of overlapping one-shots. Without a device clips end on time in silence.</summary>
public class AudioSource : Component
{
    readonly List<(Voice Voice, float Volume)> shots = [];
    Voice? main;
    float volume = 1, pitch = 1;

    public AudioClip? Clip { get; set; }

    /// <summary>May exceed 1.</summary>
    public float Volume
    {
        get => volume;
        set
        {
            volume = value;
            Tune();
        }
    }

    /// <summary>A one-shot keeps the pitch that it began with.</summary>
    public float Pitch
    {
        get => pitch;
        set
        {
            pitch = value;
            Tune();
        }
    }

    /// <summary>Of what is played from now on.</summary>
    public bool Loop { get; set; }

    /// <summary>The clip or a one-shot is heard.</summary>
    public bool IsPlaying => main is { Ended: false, Paused: false } || shots.Exists(s => !s.Voice.Ended);

    public double Position
    {
        get => main?.Position ?? 0;
        set => main?.JumpTo(value);
    }

    public void Play()
    {
        main?.Stop();
        main = null;
        if (Clip == null || !Running) return;
        main = new Voice(Clip, Loop);
        Tune();
        Speakers.Add(main);
    }

    public void PlayOnce(AudioClip clip, float volume = 1)
    {
        if (!Running) return;
        shots.RemoveAll(s => s.Voice.Ended);
        var voice = new Voice(clip, loop: false) { Pitch = pitch };
        shots.Add((voice, volume));
        Tune();
        Speakers.Add(voice);
    }

    /// <summary>Holds the clip in place.</summary>
    public void Pause() => SetPaused(true);
    public void Resume() => SetPaused(false);

    public void Stop()
    {
        main?.Stop();
        main = null;
        foreach (var shot in shots) shot.Voice.Stop();
        shots.Clear();
    }

    protected internal override void OnDisabled() => Stop();

    void SetPaused(bool paused)
    {
        if (main != null) main.Paused = paused;
        foreach (var shot in shots) shot.Voice.Paused = paused;
    }

    void Tune()
    {
        if (main != null)
        {
            main.Volume = volume;
            main.Pitch = pitch;
        }
        foreach (var (voice, own) in shots) voice.Volume = volume * own;
    }
}
