using System.Numerics;

namespace KestroGames.Content;

partial class Alphabet
{
    const int RuneCount = 26;

    /// The twigs that a rune's staff may have, each from a height on the staff to a tip beside it, in shares of its height.
    static readonly (float Root, float X, float Y)[] twigs =
        [(1, .42f, .68f), (.62f, .42f, .3f), (.3f, .42f, .62f), (0, .42f, .3f), (1, -.36f, .72f), (.4f, -.36f, .7f), (.34f, -.36f, 0), (.6f, .42f, 1)];

    /// Replaces the Latin letters by 26 runes, each a staff with another pair of twigs.
    public Alphabet InRunes()
    {
        var pairs = from first in Enumerable.Range(0, twigs.Length) from second in Enumerable.Range(0, first) select new[] { twigs[first], twigs[second] };
        foreach (var (letter, pair) in pairs.Take(RuneCount).Index())
        {
            Carve(Glyphs['A' + letter], pair, H);
            Carve(Glyphs['a' + letter], pair, (X + H) / 2);
        }
        return this;
    }

    /// The letter stays the same glyph, of which accented ones are made.
    void Carve(Glyph letter, (float Root, float X, float Y)[] pair, float height)
    {
        var rune = Draw(letter.Code, () =>
        {
            Notch(Vector2.Zero, new(0, height));
            foreach (var (root, x, y) in pair) Notch(new(0, root * height), new Vector2(x, y) * height);
        }, left: 30, right: 30, top: height, sign: true);
        letter.Shape = rune.Shape;
        letter.Advance = rune.Advance;
        letter.Cursive = null;
        Glyphs[letter.Code] = letter;
    }

    void Notch(Vector2 from, Vector2 to)
    {
        var way = Vector2.Normalize(to - from) * S * .42f;
        var across = new Vector2(-way.Y, way.X);
        Vector2[] corners = [from - way, from + across, to + across, to + way, to - across, from - across];
        Poly([.. corners.Select(corner => (corner.X, corner.Y))]);
    }
}
