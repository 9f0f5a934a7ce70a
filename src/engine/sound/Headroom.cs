namespace KestroGames.Engine;

/// <summary>Turns everything down for the moments in which all sounds together would be more than the device can play.</summary>
sealed class Headroom
{
    const float Full = 0.98f;

    /// <summary>Seconds around now that are looked at: the device is a little behind, and the next frame may be late.</summary>
    const double Behind = 0.1, Ahead = 0.15;

    /// <summary>Seconds from silence back to full volume.</summary>
    const double Recovery = 2;

    float gain = 1;

    /// <summary>The volume of the whole until the next frame.</summary>
    /// <param name="seconds">Since the last frame.</param>
    public float Next(List<Voice> voices, double seconds)
    {
        float highest = 0;
        for (double moment = -Behind; moment < Ahead; moment += SoundData.Stretch) highest = Math.Max(highest, HeightAt(moment, voices));
        return gain = Math.Min(highest > Full ? Full / highest : 1, gain + (float)(seconds / Recovery));
    }

    /// <summary>How high the peaks of all voices would be on top of each other.</summary>
    static float HeightAt(double moment, List<Voice> voices)
    {
        float sum = 0;
        foreach (var voice in voices)
            if (voice is { Ended: false, Paused: false, IsComing: false }) sum += voice.Volume * voice.PeakAt(moment);
        return sum;
    }
}
