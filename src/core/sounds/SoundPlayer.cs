/*
 * Plays clips only while the main switch and the switch of their group are on. Overlapping effects
 * share audioSource, the voice has a source of its own, and each single-instance clip gets its own
 * source, kept in audioSourceDictionary. The loading methods check the switches before the load,
 * and the playing methods check them again when the clip arrives, as they may have changed
 * meanwhile. Sources are made on first need by Initialize. A clip's volume is the product of the
 * call's volume, MainVolume and the group's volume.
 */
namespace KestroGames.Core.Sounds;

/// <summary>Plays effects, one ambient loop and one voice. Silent until the settings switch sound on.</summary>
public static partial class SoundPlayer
{
    /// <summary>The sources of clips that never overlap with themselves.</summary>
    static readonly Dictionary<AudioClip, AudioSource> audioSourceDictionary = [];
    static SceneObject? speakers;
    static AudioSource? audioSource, voiceAudioSource;
    /// <summary>
    /// Path of the voice last asked for; StopVoice empties it so that a clip still loading no
    /// longer matches.
    /// </summary>
    static string awaitedVoice = "";

    public static float MainVolume { get; set; } = 1;
    public static float EffectVolume { get; set; } = 1;
    public static float AmbientVolume { get; set; } = 1;
    public static float VoiceVolume { get; set; } = 1;

    /// <summary>Off silences everything.</summary>
    public static bool IsSoundEnabled { get; set; }
    public static bool IsEffectEnabled { get; set; }
    public static bool IsAmbientEnabled { get; set; }
    public static bool IsVoiceEnabled { get; set; }

    public static AudioSource VoiceAudioSource
    {
        get
        {
            if (!voiceAudioSource.IsAlive()) Initialize();
            return voiceAudioSource!;
        }
    }

    /// <summary>Everything that sounds stands on one object, which outlives the scenes. The first sound makes it.</summary>
    public static void Initialize()
    {
        // Replaces the shared, voice and ambient sources all at once and destroys none of the
        // former ones, so callers first check that theirs is gone.
        speakers = new SceneObject("speakers", Main.Root.Rect) { KeepAcrossLoads = true };
        audioSource = speakers.Add<AudioSource>();
        voiceAudioSource = speakers.Add<AudioSource>();
        for (int i = 0; i < ambientAudioSources.Length; i++)
        {
            var source = ambientAudioSources[i] = speakers.Add<AudioSource>();
            source.Volume = 0;
            source.Loop = true;
        }
    }

    /// <summary>
    /// None, like any undefined value, is refused even when sound is on.
    /// </summary>
    public static bool CanPlaySoundGroup(SoundType type) => IsSoundEnabled && type switch
    {
        SoundType.Effect => IsEffectEnabled,
        SoundType.Ambient => IsAmbientEnabled,
        SoundType.Voice => IsVoiceEnabled,
        _ => false,
    };

    /// <summary>
    /// The group's share alone; callers multiply it with MainVolume.
    /// </summary>
    public static float GetVolume(SoundType type) => type switch
    {
        SoundType.Effect => EffectVolume,
        SoundType.Ambient => AmbientVolume,
        SoundType.Voice => VoiceVolume,
        _ => 0,
    };

    /// <param name="path">Bundle, "/" and clip.</param>
    /// <param name="singleInstance">Never overlaps with itself.</param>
    /// <param name="restartExisting">A single instance that still sounds begins anew.</param>
    public static void LoadAndPlay(string path, SoundType type = SoundType.Effect, float volume = 1, bool singleInstance = false,
        bool restartExisting = false, float pitch = 1)
    {
        // Checked before loading, so that a sound nobody would hear costs no load.
        if (!CanPlaySoundGroup(type) || volume <= 0 || path == "") return;
        AssetBundleManager.LoadAsset<AudioClip>(path, clip =>
        {
            if (singleInstance) PlaySingleInstance(clip, type, volume, restartExisting, pitch);
            else Play(clip, type, volume, pitch);
        });
    }

    public static void Play(AudioClip? clip, SoundType type = SoundType.Effect, float volume = 1, float pitch = 1)
    {
        if (!audioSource.IsAlive()) Initialize();
        Play(audioSource, clip, type, volume, pitch);
    }

    public static void Play(AudioSource? source, AudioClip? clip, SoundType type, float volume = 1, float pitch = 1)
    {
        // Comes before the null check, so that missing clips are not logged while the group is
        // off.
        if (!CanPlaySoundGroup(type)) return;
        if (source == null || clip == null)
        {
            Log.Warning("trying to play NULL AudioClip or to use NULL AudioSource");
            return;
        }
        // Pitch belongs to the source and is shared by all clips overlapping on it. The requested
        // pitch is used only when the source is idle; while it plays, the pitch is set to 1.
        source.Pitch = source.IsPlaying ? 1 : pitch;
        // With MainVolume 0.5, volume 0.8 and a group volume of 0.5, the clip plays at 0.2.
        source.PlayOnce(clip, MainVolume * volume * GetVolume(type));
    }

    public static void PlaySingleInstance(AudioClip? clip, SoundType type = SoundType.Effect, float volume = 1,
        bool restartExisting = false, float pitch = 1)
    {
        if (!CanPlaySoundGroup(type)) return;
        if (clip == null)
        {
            Log.Warning("trying to play NULL AudioClip");
            return;
        }
        // An entry can outlast its source, so a destroyed source is replaced under the same clip.
        if (!audioSourceDictionary.TryGetValue(clip, out var source) || source.Destroyed)
        {
            // The new object hangs below the speakers, which must therefore exist first.
            if (!speakers.IsAlive()) Initialize();
            source = audioSourceDictionary[clip] = new SceneObject($"audioSrc: {clip.Name}", speakers!.Rect).Add<AudioSource>();
            source.Clip = clip;
        }
        // Pitch and volume are also applied to a source that is already playing, even if it is not
        // restarted.
        source.Pitch = pitch;
        source.Volume = MainVolume * volume * GetVolume(type);
        if (restartExisting || !source.IsPlaying) source.Play();
    }

    /// <summary>
    /// Reaches only single-instance clips; overlapping effects are not in the dictionary and need
    /// ForceStopOneShotSounds.
    /// </summary>
    public static void Stop(AudioClip clip)
    {
        if (audioSourceDictionary.TryGetValue(clip, out var source)) source.Stop();
    }

    /// <summary>
    /// Goes through all entries, since different clips may bear the same name.
    /// </summary>
    public static void Stop(string clipName)
    {
        foreach (var (clip, source) in audioSourceDictionary)
            if (clip.Name == clipName) source.Stop();
    }

    /// <summary>Cuts off every overlapping effect.</summary>
    public static void ForceStopOneShotSounds() => audioSource.Alive()?.Stop();

    public static bool CanPlayVoice(float volume) => IsVoiceEnabled && IsSoundEnabled && volume > 0;

    public static bool IsVoicePlaying => IsVoiceEnabled && voiceAudioSource.Alive() is { IsPlaying: true };

    /// <summary>Nobody speaks any more who was interrupted, or replaced, while his words were loading.</summary>
    public static void LoadAndPlayVoice(string path, float volume = 1)
    {
        if (!CanPlayVoice(volume) || path == "") return;
        // Set only after the check, so a refused request leaves an earlier one waiting.
        awaitedVoice = path;
        AssetBundleManager.LoadAsset<AudioClip>(path, clip =>
        {
            if (awaitedVoice == path) PlayVoice(clip, volume);
        });
    }

    /// <summary>Takes the place of the voice before.</summary>
    public static void PlayVoice(AudioClip clip, float volume = 1)
    {
        if (!CanPlayVoice(volume)) return;
        VoiceAudioSource.Clip = clip;
        // Computed once per start: a later change of VoiceVolume or MainVolume does not reach a
        // voice that is already speaking.
        VoiceAudioSource.Volume = MainVolume * volume * VoiceVolume;
        VoiceAudioSource.Play();
    }

    public static void StopVoice()
    {
        // Cleared as well as stopping the source, or a voice still loading would begin after the
        // stop.
        awaitedVoice = "";
        voiceAudioSource.Alive()?.Stop();
    }

    /// <summary>For a restart.</summary>
    public static void Reset()
    {
        // The single-instance objects are destroyed, whereas the ambient sources are only stopped
        // and stay for reuse. Volumes and switches keep their values.
        foreach (var source in audioSourceDictionary.Values) source.Object.Destroy();
        audioSourceDictionary.Clear();
        foreach (var source in ambientAudioSources) source.Alive()?.Stop();
    }

    /// <summary>
    /// Puts the static state back to its initial values, with volumes at 1 and switches off. It
    /// destroys no objects, only drops the references, so the next sound creates new speakers.
    /// </summary>
    public static void Forget()
    {
        audioSourceDictionary.Clear();
        speakers = null;
        audioSource = voiceAudioSource = null;
        awaitedVoice = "";
        Array.Clear(ambientAudioSources);
        StopAmbient();
        currentVolumeFactor = MainVolume = EffectVolume = AmbientVolume = VoiceVolume = 1;
        IsSoundEnabled = IsEffectEnabled = IsAmbientEnabled = IsVoiceEnabled = false;
    }
}
