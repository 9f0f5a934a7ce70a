/*
 * Crossfades two looping sources. Request notes the wanted path and loads its clip, Play chooses a
 * source and makes it active, and OnUpdate raises the active source while lowering the other. With
 * active set to null, both fade out.
 */
namespace KestroGames.Core.Sounds;

/// <summary>The loop behind a screen. A new one fades in while the old one fades out.</summary>
sealed class AmbientSound : Component
{
    const float FadeSeconds = 5;
    /// <summary>Loops are made at full volume and lie far in the background.</summary>
    const float Background = 0.1f;

    readonly AudioSource[] sources = new AudioSource[2];
    AudioSource? active;
    string wanted = "";
    float factor = 1;

    /// <summary>The newest request wins, also over one that still loads.</summary>
    public void Request(string path, float volumeFactor)
    {
        wanted = path;
        factor = volumeFactor;
        if (!SoundPlayer.CanPlaySoundGroup(SoundType.Ambient) || path == "") return;
        AssetBundleManager.LoadAsset<AudioClip>(path, clip =>
        {
            // The load may finish after another Request or End has changed the wanted path; its
            // clip is then dropped.
            if (wanted == path) Play(clip);
        });
    }

    /// <summary>
    /// Only the state is cleared: the sources sound on until OnUpdate has faded and paused them.
    /// </summary>
    public void End()
    {
        wanted = "";
        active = null;
    }

    public void Silence()
    {
        foreach (var source in sources) source.Stop();
        active = null;
    }

    protected override void OnWake()
    {
        for (int i = 0; i < sources.Length; i++)
        {
            sources[i] = Object.Add<AudioSource>();
            sources[i].Volume = 0;
            sources[i].Loop = true;
        }
    }

    protected override void OnUpdate()
    {
        if (!SoundPlayer.CanPlaySoundGroup(SoundType.Ambient))
        {
            foreach (var source in sources) source.Pause();
            return;
        }
        // Ceiling for both volumes. The step is measured against a volume of 1, so with all
        // settings at 1 the ceiling of 0.1 is reached in about half a second.
        float full = SoundPlayer.MainVolume * Background * factor * SoundPlayer.AmbientVolume;
        float step = Time.Delta / FadeSeconds;
        foreach (var source in sources)
        {
            if (source.Clip == null) continue;
            source.Volume = Math.Clamp(source.Volume + (source == active ? step : -step), 0, full);
            if (source == active) source.Resume();
            else if (source.Volume <= 0.0001f) source.Pause();
        }
    }

    void Play(AudioClip clip)
    {
        // A clip still held by a source, perhaps fading out, keeps that source and rises from its
        // present volume instead of starting again.
        active = Array.Find(sources, s => s.Clip == clip);
        if (active == null)
        {
            active = sources[1].Volume < sources[0].Volume || !sources[1].IsPlaying ? sources[1] : sources[0];
            active.Clip = clip;
            active.Volume = 0;
            active.Play();
        }
        else if (!active.IsPlaying) active.Resume();
        // Covers a source that Resume did not bring back.
        if (!active.IsPlaying) active.Play();
    }
}
