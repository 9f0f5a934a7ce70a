namespace KestroGames.Core.Sounds;

/// <summary>Plays effects, one ambient loop and one voice. Silent until the settings switch sound on.</summary>
public static class SoundPlayer
{
    static readonly Dictionary<AudioClip, AudioSource> single = [];
    static SceneObject? speakers;
    static AudioSource? effects, voice;
    static AmbientSound? ambient;

    public static float MainVolume { get; set; } = 1;
    public static float EffectVolume { get; set; } = 1;
    public static float AmbientVolume { get; set; } = 1;
    public static float VoiceVolume { get; set; } = 1;

    /// <summary>Off silences everything.</summary>
    public static bool IsSoundEnabled { get; set; }
    public static bool IsEffectEnabled { get; set; }
    public static bool IsAmbientEnabled { get; set; }
    public static bool IsVoiceEnabled { get; set; }

    public static AudioSource VoiceAudioSource => voice.Alive() ?? (voice = Speakers.Add<AudioSource>());
    static AudioSource EffectAudioSource => effects.Alive() ?? (effects = Speakers.Add<AudioSource>());
    static AmbientSound Ambient => ambient.Alive() ?? (ambient = Speakers.Add<AmbientSound>());

    static SceneObject Speakers =>
        speakers.Alive() ?? (speakers = new SceneObject("speakers", Main.Root.Rect) { KeepAcrossLoads = true });

    public static bool CanPlaySoundGroup(SoundType type) => IsSoundEnabled && type switch
    {
        SoundType.Effect => IsEffectEnabled,
        SoundType.Ambient => IsAmbientEnabled,
        SoundType.Voice => IsVoiceEnabled,
        _ => false,
    };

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
        if (!CanPlaySoundGroup(type) || volume <= 0 || path == "") return;
        AssetBundleManager.LoadAsset<AudioClip>(path, clip =>
        {
            if (singleInstance) PlaySingleInstance(clip, type, volume, restartExisting, pitch);
            else Play(clip, type, volume, pitch);
        });
    }

    public static void Play(AudioClip? clip, SoundType type = SoundType.Effect, float volume = 1, float pitch = 1) =>
        Play(EffectAudioSource, clip, type, volume, pitch);

    public static void Play(AudioSource? source, AudioClip? clip, SoundType type, float volume = 1, float pitch = 1)
    {
        if (!CanPlaySoundGroup(type)) return;
        if (source == null || clip == null)
        {
            Log.Warning("trying to play NULL AudioClip or to use NULL AudioSource");
            return;
        }
        // A pitch never changes sounds that are under way.
        source.Pitch = source.IsPlaying ? 1 : pitch;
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
        if (!single.TryGetValue(clip, out var source) || source.Destroyed)
        {
            source = single[clip] = new SceneObject($"audioSrc: {clip.Name}", Speakers.Rect).Add<AudioSource>();
            source.Clip = clip;
        }
        source.Pitch = pitch;
        source.Volume = MainVolume * volume * GetVolume(type);
        if (restartExisting || !source.IsPlaying) source.Play();
    }

    public static void Stop(AudioClip clip)
    {
        if (single.TryGetValue(clip, out var source)) source.Stop();
    }

    public static void Stop(string clipName)
    {
        foreach (var (clip, source) in single)
            if (clip.Name == clipName) source.Stop();
    }

    /// <summary>Cuts off every overlapping effect.</summary>
    public static void ForceStopOneShotSounds() => effects?.Stop();

    public static bool CanPlayVoice(float volume) => IsVoiceEnabled && IsSoundEnabled && volume > 0;

    public static bool IsVoicePlaying => IsVoiceEnabled && voice.Alive() is { IsPlaying: true };

    public static void LoadAndPlayVoice(string path, float volume = 1)
    {
        if (CanPlayVoice(volume) && path != "") AssetBundleManager.LoadAsset<AudioClip>(path, clip => PlayVoice(clip, volume));
    }

    /// <summary>Takes the place of the voice before.</summary>
    public static void PlayVoice(AudioClip clip, float volume = 1)
    {
        if (!CanPlayVoice(volume)) return;
        VoiceAudioSource.Clip = clip;
        VoiceAudioSource.Volume = MainVolume * volume * VoiceVolume;
        VoiceAudioSource.Play();
    }

    public static void StopVoice() => voice?.Stop();

    public static void LoadAndPlayAmbient(string path, float volumeFactor = 1) => Ambient.Request(path, volumeFactor);
    public static void StopAmbient() => Ambient.End();

    /// <summary>For a restart.</summary>
    public static void Reset()
    {
        foreach (var source in single.Values) source.Object.Destroy();
        single.Clear();
        ambient?.Silence();
    }

    public static void Forget()
    {
        single.Clear();
        speakers = null;
        effects = voice = null;
        ambient = null;
        MainVolume = EffectVolume = AmbientVolume = VoiceVolume = 1;
        IsSoundEnabled = IsEffectEnabled = IsAmbientEnabled = IsVoiceEnabled = false;
    }
}
