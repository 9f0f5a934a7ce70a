using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;

namespace KestroGames.Engine;

/// <summary>
/// Turns everything down for the moments in which all sounds together are more than the device can play. It works on what the device has mixed,
/// and on the device's own thread.
/// </summary>
static unsafe class Headroom
{
    public const float Full = 0.98f;

    /// <summary>So much quieter the device has to mix, which cuts off what is higher than it can play.</summary>
    public const float Reserve = 8;

    /// <summary>Seconds from full volume to silence, before a sample that is too high; and from silence back.</summary>
    const float Descent = 0.005f, Recovery = 2;

    static volatile float gain = 1;

    /// <summary>The most for each sample of a piece.</summary>
    static float[] most = [];

    /// <summary>Some of it is still turned down.</summary>
    public static bool IsNeeded => gain < 1;

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    public static void Keep(nint _, SDL_AudioSpec* spec, float* mixed, int bytes)
    {
        var samples = new Span<float>(mixed, bytes / sizeof(float));
        if (most.Length < samples.Length) most = new float[samples.Length];
        float second = spec->freq * spec->channels, now = 1;
        for (int i = samples.Length - 1; i >= 0; i--)
            most[i] = now = Math.Min(Math.Min(1, now + 1 / (Descent * second)), Full / Math.Abs(samples[i] *= Reserve));
        now = gain;
        for (int i = 0; i < samples.Length; i++) samples[i] *= now = Math.Min(most[i], now + 1 / (Recovery * second));
        gain = now;
    }
}
