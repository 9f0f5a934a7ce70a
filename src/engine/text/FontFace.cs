/*
 * Wraps a Skia typeface for measuring and drawing. Of hands out one shared instance per typeface
 * and simulated style, and OfSystem searches the machine's fonts for a character. Shape lays out
 * text with HarfBuzz at size 1, while At supplies the Skia font that draws the same glyphs at a
 * real size. The static caches are shared by all callers.
 */
using SkiaSharp.HarfBuzz;
using Shaper = HarfBuzzSharp;

namespace KestroGames.Engine;

/// <summary>One typeface as drawn: with its shaper, its sizes, and made bold or slanted when it is not so by itself.</summary>
sealed class FontFace
{
    const int MostSizes = 100;
    /// <summary>
    /// Skia's y grows downwards, so a negative skew leans to the right: a point 10 above the
    /// baseline moves 2 to the right.
    /// </summary>
    const float Slant = -0.2f;

    static readonly Dictionary<(nint, bool, bool), FontFace> made = [];
    static readonly List<FontFace> system = [];
    /// <summary>
    /// Code points for which the machine offered no font, so that the search is not repeated.
    /// </summary>
    static readonly HashSet<int> nowhere = [];

    /// <summary>
    /// Only At uses these. Shape ignores them, so simulated styles keep the advances of the plain
    /// typeface.
    /// </summary>
    readonly bool thicken, slant;
    readonly Shaper.Font shaper;
    readonly float unitsPerEm;
    readonly Dictionary<float, SKFont> sizes = [];
    readonly SKFont plain;

    FontFace(SKTypeface typeface, bool thicken, bool slant)
    {
        Typeface = typeface;
        this.thicken = thicken;
        this.slant = slant;
        plain = new SKFont(typeface);
        // Shape divides by this, so it must not be zero.
        unitsPerEm = Math.Max(1, typeface.UnitsPerEm);
        using var stream = typeface.OpenStream(out int index);
        using var blob = stream.ToHarfBuzzBlob();
        using var face = new Shaper.Face(blob, index) { UnitsPerEm = (int)unitsPerEm };
        shaper = new Shaper.Font(face);
        // At this scale positions come in the font's own units; dividing by unitsPerEm brings them
        // to size 1.
        shaper.SetScale((int)unitsPerEm, (int)unitsPerEm);
        shaper.SetFunctionsOpenType();
    }

    public SKTypeface Typeface { get; }

    public static FontFace Of(SKTypeface typeface, bool bold, bool italic)
    {
        // A style is simulated only where the typeface lacks it: a bold typeface asked for as bold
        // shares its entry with the plain request.
        var key = (typeface.Handle, bold && !typeface.IsBold, italic && !typeface.IsItalic);
        if (!made.TryGetValue(key, out var face)) made[key] = face = new(typeface, key.Item2, key.Item3);
        return face;
    }

    /// <summary>Looks for a glyph in the machine's fonts, first in those that already helped.</summary>
    public static FontFace? OfSystem(int codePoint, bool bold, bool italic)
    {
        if (nowhere.Contains(codePoint)) return null;
        var found = system.Find(f => f.Has(codePoint));
        if (found == null)
        {
            if (SKFontManager.Default.MatchCharacter(codePoint) is not { } typeface)
            {
                nowhere.Add(codePoint);
                return null;
            }
            // Kept without style, since style does not change which glyphs exist; the wanted one
            // is applied on return.
            system.Add(found = Of(typeface, false, false));
        }
        return Of(found.Typeface, bold, italic);
    }

    public bool Has(int codePoint) => plain.ContainsGlyph(codePoint);

    public SKFont At(float size)
    {
        if (sizes.TryGetValue(size, out var font)) return font;
        // The dropped fonts are not disposed, so one already handed out stays usable.
        if (sizes.Count >= MostSizes) sizes.Clear();
        return sizes[size] = new SKFont(Typeface, size)
        {
            Subpixel = true,
            Hinting = SKFontHinting.None,
            Edging = SKFontEdging.Antialias,
            Embolden = thicken,
            SkewX = slant ? Slant : 0,
        };
    }

    /// <summary>Appends the glyphs of a stretch of text and returns where the next one stands.</summary>
    public float Shape(string text, int from, int to, float x, List<ShapedGlyph> glyphs)
    {
        using var buffer = new Shaper.Buffer();
        buffer.AddUtf16(text.AsSpan(from, to - from));
        buffer.GuessSegmentProperties();
        // Must follow the guess, which would set right-to-left for some scripts; x is meant to
        // grow throughout.
        buffer.Direction = Shaper.Direction.LeftToRight;
        shaper.Shape(buffer);
        var infos = buffer.GetGlyphInfoSpan();
        var places = buffer.GetGlyphPositionSpan();
        for (int i = 0; i < infos.Length; i++)
        {
            // After shaping, Codepoint holds a glyph ID. Clusters count from the start of the
            // stretch, so from is added. HarfBuzz's y points up and Skia's down, hence the minus.
            // An advance of 500 at 1000 units per em becomes 0.5.
            glyphs.Add(new(this, (ushort)infos[i].Codepoint, from + (int)infos[i].Cluster,
                x + places[i].XOffset / unitsPerEm, -places[i].YOffset / unitsPerEm, places[i].XAdvance / unitsPerEm));
            x += places[i].XAdvance / unitsPerEm;
        }
        return x;
    }
}
