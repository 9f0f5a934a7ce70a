namespace KestroGames.Core.Sounds;

/// <summary>Plays effects, one ambient loop and one voice.</summary>
public static class SoundPlayer
{
    public static float MainVolume { get; set; } = 1;
    public static float EffectVolume { get; set; } = 1;
    public static float AmbientVolume { get; set; } = 1;
    public static float VoiceVolume { get; set; } = 1;

    /// <summary>Off silences everything; nothing sounds before the settings switch it on.</summary>
    public static bool IsSoundEnabled { get; set; }

    public static bool IsEffectEnabled { get; set; }
    public static bool IsAmbientEnabled { get; set; }
    public static bool IsVoiceEnabled { get; set; }

    public static void LoadAndPlay(string path, SoundType type = SoundType.Effect, float volume = 1, bool singleInstance = false,
        bool restartExisting = false, float pitch = 1) { }

    public static void Play(AudioClip? clip, SoundType type = SoundType.Effect, float volume = 1, float pitch = 1) { }

    public static void PlaySingleInstance(AudioClip? clip, SoundType type = SoundType.Effect, float volume = 1,
        bool restartExisting = false, float pitch = 1) { }

    public static void LoadAndPlayVoice(string path, float volume = 1) { }
    public static void StopVoice() { }
    public static bool CanPlayVoice(float volume) => false;

    public static void LoadAndPlayAmbient(string path, float volumeFactor = 1) { }
    public static void StopAmbient() { }
}
