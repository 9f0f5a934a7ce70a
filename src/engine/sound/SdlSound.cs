using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace KestroGames.Engine;

/// <summary>The machine's sound device. Each voice is a stream of its own; the device mixes them.</summary>
sealed unsafe class SdlSound : IDisposable
{
    /// <summary>Of a loop so much is always ready, since a frame may take long.</summary>
    const double SecondsAhead = 2;

    readonly SDL_AudioDeviceID device;

    SdlSound(SDL_AudioDeviceID device) => this.device = device;

    /// <summary>Null on a machine without sound.</summary>
    public static SdlSound? Open()
    {
        if (!Log.On) SilenceLibraries();
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_AUDIO))
        {
            Log.Info($"no sound: {SDL_GetError()}");
            return null;
        }
        var device = SDL_OpenAudioDevice(SDL_AUDIO_DEVICE_DEFAULT_PLAYBACK, null);
        if (device != 0) return new SdlSound(device);
        Log.Info($"no sound: {SDL_GetError()}");
        return null;
    }

    /// <summary>All sounds together may be too loud. Else nothing of ours runs on the device's thread, so that no pause of ours is heard.</summary>
    public bool KeepsHeadroom
    {
        get;
        set
        {
            if (value == field) return;
            field = value;
            // What is mixed between the two calls is too quiet, never too loud.
            if (value) SDL_SetAudioDeviceGain(device, 1 / Headroom.Reserve);
            SDL_SetAudioPostmixCallback(device, value ? &Headroom.Keep : null, 0);
            if (!value) SDL_SetAudioDeviceGain(device, 1);
        }
    }

    /// <summary>Starts a voice, or follows its volume, pitch, pause and jumps.</summary>
    public void Follow(Voice voice)
    {
        var stream = (SDL_AudioStream*)voice.Handle;
        if (stream == null)
        {
            if (voice.Paused) return;
            var spec = new SDL_AudioSpec { format = SDL_AUDIO_F32, channels = 1, freq = voice.Clip.Data.Rate };
            stream = SDL_CreateAudioStream(&spec, null);
            if (stream == null) return;
            voice.Handle = (nint)stream;
            Tune(stream, voice);
            // What ends before the stream knows its device is never heard.
            SDL_BindAudioStream(device, stream);
            FeedFromPosition(stream, voice);
            return;
        }
        if (voice.Paused) SDL_UnbindAudioStream(stream);
        else if (SDL_GetAudioStreamDevice(stream) == 0) SDL_BindAudioStream(device, stream);
        Tune(stream, voice);
        if (voice.Jumped)
        {
            SDL_ClearAudioStream(stream);
            FeedFromPosition(stream, voice);
        }
        if (!voice.Loop || voice.Clip.Seconds <= 0) return;
        while (SDL_GetAudioStreamQueued(stream) is >= 0 and var queued && queued < SecondsAhead * voice.Clip.Data.Rate * sizeof(float))
            if (!Feed(stream, voice, 0)) break;
    }

    /// <summary>The device is behind the frames, and after a long one far behind: it has not yet played all of a voice.</summary>
    public static bool HasMore(Voice voice) => voice.Handle != 0 && SDL_GetAudioStreamAvailable((SDL_AudioStream*)voice.Handle) > 0;

    public void Release(Voice voice)
    {
        if (voice.Handle != 0) SDL_DestroyAudioStream((SDL_AudioStream*)voice.Handle);
        voice.Handle = 0;
    }

    public void Dispose() => SDL_CloseAudioDevice(device);

    /// <summary>The sound libraries of Linux would print a page of complaints on a machine without a sound card or without their configuration.</summary>
    static void SilenceLibraries()
    {
        SDL_setenv_unsafe("PIPEWIRE_DEBUG", "0", overwrite: 0);
        if (NativeLibrary.TryLoad("libasound.so.2", out nint alsa) && NativeLibrary.TryGetExport(alsa, "snd_lib_error_set_handler", out nint setHandler))
            ((delegate* unmanaged<delegate* unmanaged<void>, int>)setHandler)(&Ignore);

        [UnmanagedCallersOnly]
        static void Ignore()
        { }
    }

    static void Tune(SDL_AudioStream* stream, Voice voice)
    {
        SDL_SetAudioStreamGain(stream, Math.Max(0, voice.Volume));
        SDL_SetAudioStreamFrequencyRatio(stream, Math.Clamp(voice.Pitch, 0.01f, 100));
    }

    static void FeedFromPosition(SDL_AudioStream* stream, Voice voice)
    {
        voice.Jumped = false;
        Feed(stream, voice, (int)(voice.Position * voice.Clip.Data.Rate));
    }

    static bool Feed(SDL_AudioStream* stream, Voice voice, int from)
    {
        bool taken;
        var samples = voice.Clip.Data.Samples.AsSpan(Math.Clamp(from, 0, voice.Clip.Data.Samples.Length));
        fixed (float* data = samples)
            taken = SDL_PutAudioStreamData(stream, (nint)data, samples.Length * sizeof(float));
        if (!voice.Loop) SDL_FlushAudioStream(stream);
        return taken;
    }
}
