namespace KestroGames.Engine;

/// <summary>One sounding clip. Its time runs by itself, so that it ends when it should also without a device.</summary>
sealed class Voice(AudioClip clip, bool loop)
{
    public AudioClip Clip { get; } = clip;
    public bool Loop { get; } = loop;
    public float Volume { get; set; } = 1;
    public float Pitch { get; set; } = 1;
    public bool Paused { get; set; }
    public bool Ended { get; private set; }

    /// <summary>Cut off, rather than come to its end.</summary>
    public bool Stopped { get; private set; }

    /// <summary>Seconds since it ended.</summary>
    public double Overtime { get; private set; }

    /// <summary>A loop is long to make, and may be heard a little late.</summary>
    public bool IsComing => Loop && !Clip.PrepareAside();

    /// <summary>Seconds into the clip.</summary>
    public double Position { get; private set; }

    /// <summary>The device still has to follow a jump.</summary>
    public bool Jumped { get; set; }

    /// <summary>What the device keeps of it.</summary>
    public nint Handle { get; set; }

    public void Stop() => Ended = Stopped = true;

    public void JumpTo(double position)
    {
        Position = Math.Clamp(position, 0, Clip.Seconds);
        Jumped = true;
    }

    public void Advance(double seconds)
    {
        if (Ended) Overtime += seconds;
        if (Paused || Ended) return;
        Position += seconds * Pitch;
        if (IsComing || Position < Clip.Seconds) return;
        if (Loop && Clip.Seconds > 0) Position %= Clip.Seconds;
        else Ended = true;
    }
}
