using System.Reflection;
using System.Text.RegularExpressions;

namespace KestroGames.Content;

/// <summary>
/// A painter whose constructor lists its pictures, each once, with size and drawing. A name that is not listed is a missing picture, and
/// the list is the contact sheet. Names are written without the painter's word, unless it has several. The pen's dice belong to the name.
/// </summary>
abstract partial class ListedPainter : Painter
{
    /// <summary>A screen inside the game's frame, half of it, and an upright one.</summary>
    protected static readonly SKSizeI Wide = new(2276, 1328), Half = new(1138, 1328), Tall = new(1242, 1822);

    /// <summary>The pivot of whatever stands on the ground.</summary>
    protected static readonly SKPoint OnGround = new(.5f, 0);

    readonly Dictionary<string, Painting> paintings = [];
    readonly Dictionary<string, Func<ArtName, Painting>> families = [];
    readonly List<string> examples = [];
    readonly IReadOnlyList<string> words;

    protected ListedPainter() => words = GetType().GetCustomAttribute<DrawsAttribute>()!.Words;

    public sealed override IEnumerable<string> Examples => examples;

    public sealed override SKSizeI Size(ArtName name) => Find(name)?.Size ?? MissingArt.Painter.Size(name);

    public sealed override SKPoint Pivot(ArtName name) => Find(name)?.Pivot ?? base.Pivot(name);

    public sealed override SKRect Border(ArtName name) => Find(name)?.Border ?? SKRect.Empty;

    public sealed override SKRect Overflow(ArtName name) => Find(name)?.Overflow ?? SKRect.Empty;

    public sealed override void Paint(SKCanvas canvas, ArtName name)
    {
        if (Find(name) is { } painting) painting.Draw(new Pen(canvas, name.Dice()));
        else MissingArt.Painter.Paint(canvas, name);
    }

    /// <summary>One picture. Siblings such as "slip/open" and "slip/done" are added in a loop over what tells them apart.</summary>
    protected void Add(string name, SKSizeI size, Action<Pen> draw, SKRect border = default, SKRect overflow = default, SKPoint? pivot = null)
    {
        string full = FullName(name);
        if (!paintings.TryAdd(full, new(size, draw, border, overflow, pivot))) throw new InvalidOperationException($"\"{full}\" is listed twice");
        examples.Add(full);
    }

    /// <summary>One picture whose drawing is told its size.</summary>
    protected void Add(string name, SKSizeI size, Action<Pen, SKSizeI> draw, SKRect border = default, SKRect overflow = default, SKPoint? pivot = null) =>
        Add(name, size, pen => draw(pen, size), border, overflow, pivot);

    /// <summary>A figure with its feet at a fixed point, so that the poses of one figure can replace each other.</summary>
    protected void AddFigure(string name, SKSizeI size, Knot feet, Action<Figure> draw, bool mirrored = false) =>
        Add(name, size, pen => pen.Stand(feet.X, feet.Y, 1, draw, mirrored));

    /// <summary>The pictures "name/1" to "name/count": frames of a motion, or numbered siblings. The drawing is told the number.</summary>
    protected void AddFrames(string name, int count, SKSizeI size, Action<Pen, int> draw, SKRect overflow = default, SKPoint? pivot = null)
    {
        foreach (int number in Enumerable.Range(1, count)) Add($"{name}/{number}", size, pen => draw(pen, number), overflow: overflow, pivot: pivot);
    }

    /// <summary>Pictures for any numbers: "glass/#/#" serves "glass/560/660", and reads the numbers from the name.</summary>
    /// <param name="example">The numbers of the one on the contact sheet.</param>
    protected void AddFamily(string pattern, int[] example, Func<ArtName, Painting> describe)
    {
        string full = FullName(pattern);
        families.Add(full, describe);
        var numbers = new Queue<int>(example);
        examples.Add(string.Join('/', full.Split('/').Select(part => part == "#" ? $"{numbers.Dequeue()}" : part)));
    }

    /// <summary>The same border or overflow on all sides.</summary>
    protected static SKRect AllRound(float width) => new(width, width, width, width);

    Painting? Find(ArtName name) => paintings.GetValueOrDefault(name.Full) ?? families.GetValueOrDefault(Numbers.Replace(name.Full, "#"))?.Invoke(name);

    string FullName(string name)
    {
        var full = new ArtName(words.Count == 1 ? $"{words[0]}/{name}" : name);
        return words.Contains(full.Word) ? full.Full : throw new InvalidOperationException($"\"{name}\" begins with no word of {GetType().Name}");
    }

    [GeneratedRegex("(?<=/)[0-9]+(?=/|$)")]
    private static partial Regex Numbers { get; }
}
