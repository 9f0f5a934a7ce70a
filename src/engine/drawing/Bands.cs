namespace KestroGames.Engine;

/// <summary>Plays a recorded drawing on all cores, each into rows of its own.</summary>
static class Bands
{
    /// <summary>Few enough rows that all layers of a band stay in the processor's cache.</summary>
    const int Rows = 64;
    /// <summary>Pixels from which sharing the work pays.</summary>
    const int Large = 1 << 17;

    public static SKPicture Record(int width, int height, Action<SKCanvas> draw)
    {
        using var recorder = new SKPictureRecorder();
        draw(recorder.BeginRecording(new SKRect(0, 0, width, height), useRTree: true));
        return recorder.EndRecording();
    }

    public static void Play(SKPicture picture, SKSurface target)
    {
        using var pixels = target.PeekPixels();
        var info = pixels.Info;
        nint address = pixels.GetPixels();
        int pitch = pixels.RowBytes;
        int rows = info.Width * info.Height < Large ? info.Height : Rows;
        int bands = (info.Height + rows - 1) / rows, taken = 0, drawn = 0;
        var done = new ManualResetEventSlim(false, spinCount: 0);
        // Only bands are waited for, not helpers: while pictures are painted, a helper may come a second late and find nothing left.
        for (int i = 1; i < Math.Min(bands, Environment.ProcessorCount); i++) ThreadPool.QueueUserWorkItem(_ => Work());
        Work();
        done.Wait();

        void Work()
        {
            while (Interlocked.Increment(ref taken) - 1 is var next && next < bands)
            {
                using var band = SKSurface.Create(info, address, pitch);
                band.Canvas.ClipRect(SKRect.Create(0, next * rows, info.Width, rows));
                band.Canvas.DrawPicture(picture);
                if (Interlocked.Increment(ref drawn) == bands) done.Set();
            }
        }
    }
}
