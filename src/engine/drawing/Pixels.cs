namespace KestroGames.Engine;

/// <summary>Pixels of pictures. What a frame lacks is asked from the content source all together, on worker threads, and the frame waits or is left out.
/// Pictures that were not drawn for long make room when there are too many.</summary>
public static class Pixels
{
    /// <summary>Sizes in which pictures are painted; the next larger one is scaled down.</summary>
    static readonly float[] scales = [0.125f, 0.25f, 0.375f, 0.5f, 0.75f, 1];

    static readonly SKSamplingOptions plain = new(SKFilterMode.Linear), shrunk = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    sealed class Source(string name)
    {
        public readonly string Name = name;
        public SKImage? Image;
        public float Scale, Wanted;
        public Task<(SKImage? Image, float Scale)>? Coming;
        public int LastUsed;
        public long Bytes => Image == null ? 0 : Image.Info.BytesSize64;
    }

    static readonly Dictionary<string, Source> sources = [];
    static readonly HashSet<Source> wanted = [], foreseen = [];
    static long bytes;

    static Pixels() => NativeHeap.BeThrifty();

    /// <summary>The sprite's pixels; null when there are none, and while the frame still waits for them. Valid until the frame is drawn.</summary>
    /// <param name="scale">Pixels per unit of the sprite that will be seen.</param>
    public static SKImage? Of(Sprite sprite, float scale)
    {
        if (sprite.Pixels != null || sprite.Picture is not { } name) return sprite.Pixels;
        if (!sources.TryGetValue(name, out var source)) sources[name] = source = new(name);
        source.LastUsed = Renderer.Turn;
        if (source.Scale >= scale || source.Scale == 1) return source.Image;
        source.Wanted = MathF.Max(source.Wanted, Array.Find(scales, s => s >= scale - 0.001f) is > 0 and var found ? found : 1);
        if (source.Wanted > source.Scale) wanted.Add(source);
        return source.Image;
    }

    /// <summary>
    /// How to draw pixels so many times smaller or larger. Between halves and doubles the plain way looks the same and is twenty times faster.
    /// </summary>
    internal static SKSamplingOptions Sampling(float scale) => scale >= 0.5f ? plain : shrunk;

    /// <summary>Something was asked for in vain.</summary>
    internal static bool AreLacking => wanted.Count > 0;

    /// <summary>Gets whatever was asked for in vain; false when it is still on its way after that time.</summary>
    internal static bool Fetch(TimeSpan patience)
    {
        foreach (var source in foreseen.Where(source => source.Coming is { IsCompleted: true })) Take(source);
        foreseen.RemoveWhere(source => source.Coming == null);
        wanted.RemoveWhere(source => source.Wanted <= source.Scale);
        if (!AreLacking) return true;
        foreach (var source in wanted) Order(source);
        if (!Await(Task.WhenAll(wanted.Select(source => source.Coming!)), patience)) return false;
        foreach (var source in wanted) Take(source);
        wanted.RemoveWhere(source => source.Wanted <= source.Scale);
        return true;
    }

    /// <summary>Has painted what a drawing asks for in vain, while no frame waits for it.</summary>
    internal static void Foresee(Action draw)
    {
        Source[] needed = [.. wanted];
        draw();
        foreach (var source in wanted) Order(source);
        foreseen.UnionWith(wanted.Except(needed));
        wanted.IntersectWith(needed);
    }

    /// <summary>Forgets pictures that were not drawn for longest, until the rest fits.</summary>
    internal static void Trim(long budget)
    {
        if (bytes <= budget) return;
        foreach (var source in sources.Values.Where(s => s.Image != null && s.LastUsed < Renderer.Turn).OrderBy(s => s.LastUsed).ToArray())
        {
            if (bytes <= budget * 3 / 4) break;
            Drop(source);
        }
        Collect();
    }

    /// <summary>Under memory pressure. Everything comes back when it is drawn again.</summary>
    public static void Drop()
    {
        foreach (var source in sources.Values) Drop(source);
        KeptPictures.Drop();
        Collect();
    }

    public static void Forget()
    {
        foreach (var source in sources.Values) Drop(source);
        sources.Clear();
        wanted.Clear();
        foreseen.Clear();
    }

    static void Order(Source source)
    {
        var content = ContentSource.Current;
        float scale = source.Wanted;
        source.Coming ??= Task.Run(() => (Paint(content, source.Name, scale), scale));
    }

    static void Take(Source source)
    {
        bytes -= source.Bytes;
        (source.Image, source.Scale) = source.Coming!.Result;
        source.Coming = null;
        bytes += source.Bytes;
    }

    /// <summary>A task's own waiting begins by yielding the processor many times, each time to a painter: that can take a second.</summary>
    static bool Await(Task task, TimeSpan patience)
    {
        var done = new ManualResetEventSlim(false, spinCount: 0);
        task.ContinueWith(_ => done.Set(), TaskContinuationOptions.ExecuteSynchronously);
        return done.Wait(patience);
    }

    static void Drop(Source source)
    {
        bytes -= source.Bytes;
        source.Image = null;
        source.Scale = 0;
        if (!wanted.Contains(source)) source.Wanted = 0;
    }

    /// <summary>Whoever lets go of a picture last frees it; the collector doesn't know how large it is.</summary>
    static void Collect() => Task.Run(() =>
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        GC.WaitForPendingFinalizers();
        NativeHeap.Trim();
    });

    static SKImage? Paint(IContentSource content, string name, float scale)
    {
        try
        {
            return content.Pictures(name, scale) is { } painted ? Prepare(painted) : null;
        }
        catch (Exception e)
        {
            Log.Exception($"picture {name}", e);
            return null;
        }
    }

    /// <summary>In the byte order of the surfaces, and marked as opaque where it is: both draw many times faster.</summary>
    static SKImage Prepare(SKImage image)
    {
        using var pixels = image.PeekPixels();
        bool opaque = pixels?.ComputeIsOpaque() == true;
        var info = new SKImageInfo(image.Width, image.Height, SKColorType.Bgra8888, opaque ? SKAlphaType.Opaque : SKAlphaType.Premul);
        if (pixels != null && pixels.Info.ColorType == info.ColorType && pixels.Info.AlphaType == info.AlphaType) return image;
        var data = SKData.Create(info.BytesSize64);
        image.ReadPixels(info, data.Data, info.RowBytes);
        return SKImage.FromPixels(info, data, info.RowBytes);
    }
}
