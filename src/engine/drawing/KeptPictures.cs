using System.Diagnostics;

namespace KestroGames.Engine;

/// <summary>Pictures as they were last seen: scaled, stretched and recoloured once, then copied to whole pixels. One is made when the same look
/// is asked for in a second frame, so what is just changing its size costs no memory.</summary>
static class KeptPictures
{
    /// <summary>Frames after which a look that was seen only once is forgotten.</summary>
    const int Patience = 100;
    /// <summary>A large look must stay one frame longer for so many pixels, or a mere flash would push everything else out.</summary>
    const int PixelsPerFrame = 1 << 20;

    /// <param name="Unit">Pixels per unit of nine-slices and tiles, in 64ths.</param>
    public readonly record struct Look(Sprite Sprite, int Width, int Height, int Unit, ImageType Type, bool MirrorX, bool MirrorY, ColorMatrix? Colors);

    sealed class Kept
    {
        public SKImage? Image;
        /// <summary>Only its number, or pixels that have made room would live on here.</summary>
        public uint? MadeFrom;
        public int FirstSeen, LastUsed;
    }

    static readonly Dictionary<Look, Kept> kept = [];
    static long bytes;
    static TimeSpan allowed, spent;

    /// <summary>How long this frame may spend on making pictures; the others are made in the next.</summary>
    public static void Allow(TimeSpan time) => (allowed, spent) = (time == Timeout.InfiniteTimeSpan ? TimeSpan.MaxValue : time, TimeSpan.Zero);

    /// <summary>The finished picture, or null when it is not worth keeping yet.</summary>
    /// <param name="source">Pixels that it is made from; newer ones replace it.</param>
    public static SKImage? Find(in Look look, SKImage source, Func<Look, SKImage, SKImage> make)
    {
        if (!kept.TryGetValue(look, out var found)) kept[look] = found = new() { FirstSeen = Renderer.Turn };
        int wait = look.Width * look.Height / PixelsPerFrame;
        if (wait > 0 && found.LastUsed < Renderer.Turn - 1) found.FirstSeen = Renderer.Turn;
        found.LastUsed = Renderer.Turn;
        if (found.MadeFrom == source.UniqueId) return found.Image;
        // While pictures are lacking this frame is not shown, and all other cores are busy.
        if (Renderer.Turn - found.FirstSeen <= wait || Pixels.AreLacking) return null;
        if (spent > allowed)
        {
            Renderer.GoOn();
            return null;
        }
        long start = Stopwatch.GetTimestamp();
        Drop(found);
        found.Image = make(look, source);
        spent += Stopwatch.GetElapsedTime(start);
        found.MadeFrom = source.UniqueId;
        bytes += found.Image.Info.BytesSize64;
        return found.Image;
    }

    public static void Trim(long budget)
    {
        if (Renderer.Turn % Patience != 0 && bytes <= budget) return;
        foreach (var (look, old) in kept.Where(k => k.Value.LastUsed < Renderer.Turn).OrderBy(k => k.Value.LastUsed).ToArray())
        {
            bool stale = old.Image == null && old.LastUsed < Renderer.Turn - Patience;
            if (!stale && bytes <= budget * 3 / 4) continue;
            Drop(old);
            kept.Remove(look);
        }
    }

    public static void Drop()
    {
        foreach (var old in kept.Values) Drop(old);
        kept.Clear();
    }

    public static void Forget() => Drop();

    static void Drop(Kept old)
    {
        if (old.Image != null) bytes -= old.Image.Info.BytesSize64;
        old.Image?.Dispose();
        old.Image = null;
        old.MadeFrom = null;
    }
}
