using System.Reflection;

namespace KestroGames.Content;

/// <summary>
/// Draws every picture whose name begins with one of its words. A picture depends on its name alone: no clock, no shared mutable state,
/// because painters run on worker threads. Found by reflection; there is nothing to register.
/// </summary>
public abstract class Painter
{
    static readonly Lazy<Dictionary<string, Painter>> ByWord = new(Find);

    /// <summary>Size in pixels of the reference canvas, told without painting.</summary>
    public abstract SKSizeI Size(ArtName name);

    /// <summary>The point that an image's position means, from 0 to 1, growing upward.</summary>
    public virtual SKPoint Pivot(ArtName name) => new(.5f, .5f);

    /// <summary>Nine-slice borders.</summary>
    public virtual SKRect Border(ArtName name) => SKRect.Empty;

    /// <summary>How far shadows and glow reach beyond <see cref="Size"/> on each side; layouts need not know of them.</summary>
    public virtual SKRect Overflow(ArtName name) => SKRect.Empty;

    /// <summary>
    /// How far a ground is painted on at each side, for windows that show more than <see cref="Size"/>. Each side is a picture of its own
    /// (<see cref="Beyond"/>), made when such a window first shows it, so that all others pay nothing for it.
    /// </summary>
    public virtual SKRect Further(ArtName name) => SKRect.Empty;

    /// <summary>Names that show what this painter can do, for its contact sheet.</summary>
    public virtual IEnumerable<string> Examples => [];

    /// <summary>
    /// Paints on a transparent canvas, which may be scaled. The origin is the corner of <see cref="Size"/>, and there is room for <see cref="Overflow"/>.
    /// </summary>
    public abstract void Paint(SKCanvas canvas, ArtName name);

    /// <summary>The painted picture with its overflow, at pixels per unit.</summary>
    public SKImage Picture(ArtName name, float scale)
    {
        var size = Size(name);
        var over = Overflow(name);
        int width = Pixels(size.Width + over.Left + over.Right);
        int height = Pixels(size.Height + over.Top + over.Bottom);
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
        var canvas = surface.Canvas;
        canvas.Scale(scale);
        canvas.Translate(over.Left, over.Top);
        Paint(canvas, name);
        return surface.Snapshot();

        int Pixels(float length) => Math.Max(1, (int)MathF.Ceiling(length * scale));
    }

    /// <summary>Whether a name that begins with one of its words goes on as it should.</summary>
    protected virtual bool Understands(ArtName name) => true;

    /// <summary>The painter for a name; a parchment tile showing the name if nobody understands it.</summary>
    public static Painter For(ArtName name) =>
        ByWord.Value.TryGetValue(name.Word, out var painter) && painter.Understands(name) ? painter : MissingArt.Painter;

    /// <summary>The contact sheet of whoever draws that word.</summary>
    public static IEnumerable<string> ExamplesOf(string word) => ByWord.Value.GetValueOrDefault(word)?.Examples ?? [];

    /// <summary>Another picture as a part of this one: in the middle of a box, and as large as fits.</summary>
    protected static void PaintOther(SKCanvas canvas, string name, SKRect box)
    {
        var other = new ArtName(name);
        var painter = For(other);
        var size = painter.Size(other);
        float scale = Math.Min(box.Width / size.Width, box.Height / size.Height);
        canvas.Save();
        canvas.Translate(box.MidX - size.Width * scale / 2, box.MidY - size.Height * scale / 2);
        canvas.Scale(scale);
        painter.Paint(canvas, other);
        canvas.Restore();
    }

    /// <summary>Whether somebody draws this picture. It is drawn to find out.</summary>
    public static bool Knows(string name) => !MissingArt.IsMissing(name);

    public static IEnumerable<string> Words => ByWord.Value.Keys;

    static Dictionary<string, Painter> Find()
    {
        var painters = new Dictionary<string, Painter>();
        foreach (var type in typeof(Painter).Assembly.GetTypes())
        {
            if (type.GetCustomAttribute<DrawsAttribute>() is not { } draws) continue;
            var painter = (Painter)Activator.CreateInstance(type, true)!;
            foreach (string word in draws.Words)
                if (!painters.TryAdd(word, painter))
                    throw new InvalidOperationException($"{type.Name} and {painters[word].GetType().Name} both draw \"{word}\"");
        }
        return painters;
    }
}
