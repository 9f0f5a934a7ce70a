namespace KestroGames.Content;

/// <summary>A short film, painted picture by picture. A new one is a class, and a line in <see cref="Named"/>.</summary>
public abstract class Film
{
    protected const int Width = 1280, Height = 720;

    const int FramesPerSecond = 25, Quality = 82;

    protected abstract double Seconds { get; }

    /// <summary>The moment that is shown before it starts.</summary>
    protected abstract double Poster { get; }

    /// <summary>When which sound begins.</summary>
    protected abstract IEnumerable<(double At, Synth Sound)> Sounds { get; }

    /// <param name="language">In which it is written, if anything is.</param>
    /// <returns>Null for a name that no film has.</returns>
    public static Film? Named(string name, string language) => name switch
    {
        "holiday" => new HolidaySlides(),
        Commercial.Stable => new StableCommercial(language),
        Commercial.Gambler => new GamblerCommercial(language),
        Commercial.Toilet => new ToiletCommercial(language),
        _ => null,
    };

    /// <summary>Called from several threads at once.</summary>
    protected abstract void Paint(SKCanvas canvas, double seconds);

    /// <summary>Whether the picture is the same at both moments, so that it need not be painted again.</summary>
    protected virtual bool IsStill(double from, double to) => false;

    /// <summary>As a JPEG file.</summary>
    public byte[] Still() => Picture(Poster);

    /// <summary>As an AVI file. It takes seconds, and leaves half of the processors to the game.</summary>
    public byte[] Shoot()
    {
        var frames = new ReadOnlyMemory<byte>[(int)(Seconds * FramesPerSecond)];
        Parallel.For(0, frames.Length, new() { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) }, frame =>
        {
            if (frame == 0 || !IsStill(TimeOf(frame - 1), TimeOf(frame))) frames[frame] = Picture(TimeOf(frame));
        });
        return AviWriter.Write(new(Width, Height, FramesPerSecond, frames, new(Track())));

        static double TimeOf(int frame) => frame / (double)FramesPerSecond;
    }

    byte[] Picture(double seconds)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        Paint(surface.Canvas, seconds);
        using var image = surface.Snapshot();
        using var bytes = image.Encode(SKEncodedImageFormat.Jpeg, Quality);
        return bytes.ToArray();
    }

    float[] Track()
    {
        float[] track = new float[(int)(Seconds * Synth.Rate)];
        foreach (var (at, sound) in Sounds)
        {
            int start = (int)(at * Synth.Rate);
            float[] samples = sound.Play(new Dice(start));
            for (int i = 0; i < samples.Length && start + i < track.Length; i++) track[start + i] += samples[i];
        }
        return track;
    }
}
