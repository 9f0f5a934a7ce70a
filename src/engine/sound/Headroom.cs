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

    /// <summary>Some of it is still turned down.</summary>
    public static bool IsNeeded => gain < 1;

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    public static void Keep(nint _, SDL_AudioSpec* spec, float* mixed, int bytes)
    {
        var samples = new Span<float>(mixed, bytes / sizeof(float));
        // The most for each of them. On the stack, as this thread must not wait for memory.
        Span<float> most = stackalloc float[samples.Length];
        float second = spec->freq * spec->channels;
        float fall = 1 / (Descent * second);
        float now = gain;
        // What is too high soon after the beginning, and could not be seen before, is reached in time by falling faster.
        for (int i = 0; i < samples.Length; i++) fall = Math.Max(fall, (now - Full / Math.Abs(samples[i] *= Reserve)) / (i + 1));
        now = 1;
        for (int i = samples.Length - 1; i >= 0; i--) most[i] = now = Math.Min(Math.Min(1, now + fall), Full / Math.Abs(samples[i]));
        now = gain;
        for (int i = 0; i < samples.Length; i++) samples[i] *= now = Math.Min(most[i], now + 1 / (Recovery * second));
        gain = now;
    }

    static void Forget() => gain = 1;
}
