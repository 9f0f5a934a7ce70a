namespace KestroGames.Engine;

/// <summary>Plays one clip at a time, and any number of overlapping one-shots. Without a device clips end on time in silence.</summary>
public class AudioSource : Component
{
    public AudioClip? Clip { get; set; }
    /// <summary>May exceed 1.</summary>
    public float Volume { get; set; } = 1;
    /// <summary>Also changes one-shots under way.</summary>
    public float Pitch { get; set; } = 1;
    public bool Loop { get; set; }
    public bool IsPlaying { get; private set; }
    public double Position { get; set; }

    public void Play() { }
    public void PlayOnce(AudioClip clip, float volume = 1) { }
    public void Pause() { }
    public void Resume() { }
    public void Stop() { }
}
