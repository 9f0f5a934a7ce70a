using System.Text.RegularExpressions;

namespace KestroGames.Content;

/// <summary>
/// A painter that reads what to draw from the name, because its pictures are too many to list. Any number draws, but a name with a word
/// that stands neither in its examples nor in <see cref="MoreWords"/> is a missing picture.
/// </summary>
abstract partial class RuledPainter : Painter
{
    readonly Lazy<HashSet<string>> known;

    protected RuledPainter() => known = new(() => [.. Examples.Concat(MoreWords).SelectMany(WordsOf)]);

    /// <summary>What its names may say beside what the examples show.</summary>
    protected virtual IEnumerable<string> MoreWords => [];

    protected override bool Understands(ArtName name) => WordsOf(name.Full).All(known.Value.Contains);

    static IEnumerable<string> WordsOf(string name) => Letters.Matches(name.ToLowerInvariant()).Select(word => word.Value);

    [GeneratedRegex("[a-z_]+")]
    private static partial Regex Letters { get; }
}
