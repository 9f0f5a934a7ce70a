/*
 * Runs the ambient loop on two sources that Initialize creates. LoadAndPlayAmbient notes the
 * wanted path, PlayAmbient picks the source and stores its index, and UpdateAmbientSounds moves
 * the volumes towards that choice. It has to be called continually, since neither starting nor
 * stopping a loop changes the volume over time by itself.
 */
namespace KestroGames.Core.Sounds;

/// <summary>The loop behind a screen. A new one fades in while the old one fades out.</summary>
public static partial class SoundPlayer
{
    /// <summary>Seconds from silence to full volume.</summary>
    const float AmbientFadeSpeed = 5;
    /// <summary>Loops are made at full volume and lie far in the background.</summary>
    const float AmbientVolumeFactor = 0.1f;
    const float Inaudible = 0.0001f;

    static readonly AudioSource?[] ambientAudioSources = new AudioSource?[2];
    static string currentAmbientSound = "";
    static float currentVolumeFactor = 1;
    /// <summary>
    /// Index into ambientAudioSources; -1 means that none is active, so both fade out.
    /// </summary>
    static int activeAmbientSource = -1;

    /// <summary>The newest request wins, also over one that still loads.</summary>
    public static void LoadAndPlayAmbient(string path, float volumeFactor = 1)
    {
        currentAmbientSound = path;
        currentVolumeFactor = volumeFactor;
        if (!CanPlaySoundGroup(SoundType.Ambient) || path == "") return;
        AssetBundleManager.LoadAsset<AudioClip>(path, clip =>
        {
            // A clip whose path was replaced or cleared by StopAmbient during the load is dropped.
            if (currentAmbientSound == path) PlayAmbient(clip);
        });
    }

    public static void PlayAmbient(AudioClip? clip)
    {
        if (!CanPlaySoundGroup(SoundType.Ambient) || clip == null) return;
        // Initialize makes both ambient sources together, so checking the first is enough.
        if (!ambientAudioSources[0].IsAlive()) Initialize();
        var first = ambientAudioSources[0]!;
        var second = ambientAudioSources[1]!;
        activeAmbientSource = first.Clip == clip ? 0 : second.Clip == clip ? 1 : -1;
        if (activeAmbientSource < 0)
        {
            // Takes the idle or quieter source, to cut off as little as possible: with volumes
            // 0.08 and 0.02 the second is reused and the first fades out.
            activeAmbientSource = !second.IsPlaying || second.Volume < first.Volume ? 1 : 0;
            var free = ambientAudioSources[activeAmbientSource]!;
            free.Clip = clip;
            free.Volume = 0;
            free.Play();
            return;
        }
        var active = ambientAudioSources[activeAmbientSource]!;
        active.Resume();
        if (!active.IsPlaying) active.Play();
    }

    public static void StopAmbient()
    {
        currentAmbientSound = "";
        activeAmbientSource = -1;
    }

    /// <summary>Each frame.</summary>
    public static void Update() => UpdateAmbientSounds();

    public static void UpdateAmbientSounds()
    {
        bool isOn = CanPlaySoundGroup(SoundType.Ambient);
        float target = MainVolume * AmbientVolumeFactor * currentVolumeFactor * AmbientVolume;
        float step = Time.Delta / AmbientFadeSpeed;
        // Ends at the first source that does not exist, so updates before Initialize do nothing.
        for (int i = 0; i < ambientAudioSources.Length && ambientAudioSources[i].Alive() is { } source; i++)
        {
            bool isActive = i == activeAmbientSource;
            // While ambient sound is off the volume stays untouched, so the active loop later
            // resumes at the level it had. Clamping to the target also makes a lowered volume
            // setting take effect at once.
            if (isOn) source.Volume = Math.Clamp(source.Volume + (isActive ? step : -step), 0, target);
            if (isOn && isActive) source.Resume();
            else if (!isOn || source.Volume <= Inaudible) source.Pause();
        }
    }
}
