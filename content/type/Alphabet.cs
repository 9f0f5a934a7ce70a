using System.Numerics;

namespace KestroGames.Content;

/// All glyphs of one weight. The letter sheets (Lower, Upper, Greek ...) describe shapes with a few shared
/// measures, so that one description serves every weight:
/// S and C are the stems of small letters and capitals, R and Q their round strokes, T a thin stroke,
/// F the thickness and L the length of a slab serif, N the white inside an n;
/// X, H, A and D are the heights of x, H, b and the depth of p, O how far round letters overshoot.
sealed partial class Alphabet : GlyphPen
{
    const float Margin = 48;
    public const float X = 500, H = 700, A = 745, D = -225, O = 10;

    readonly float S, C, R, Q, T, F, L, N;
    readonly StrokeEnd Slab, Flag;
    static readonly StrokeEnd Plain = default, Soft = new(Round: true);

    public readonly TypeWeight Weight;
    public readonly SortedDictionary<int, Glyph> Glyphs = [];

    /// Outlines before softening, for signs that contain small letters.
    readonly Dictionary<int, SKPath> inks = [];

    public Alphabet(TypeWeight w) : base(w.Slab, w.Slab * .95f)
    {
        Weight = w;
        S = w.Stem;
        C = w.CapStem;
        R = w.Round;
        Q = w.CapRound;
        T = w.Thin;
        F = w.Slab;
        L = w.Serif;
        N = w.Counter;
        Slab = new(L, L);
        Flag = new(L, 0, 16);

        // Stands for all that the face lacks, most of which is as wide as an em.
        Draw('\0', () =>
        {
            Box(0, 0, 800, 50);
            Box(0, H - 50, 800, H);
            Box(0, 0, 50, H);
            Box(750, 0, 800, H);
        }, top: H, width: 1000);
        Lower();
        Upper();
        Figures();
        More();
        Cyrillic();
        Greek();
        Signs();
        Marks();
        Cursive();
    }

    Glyph Draw(int code, Action draw, float left = 0, float right = 0, float top = X, float width = 0, bool sign = false)
    {
        Ink = new();
        Frame = Matrix3x2.Identity;
        draw();
        inks[code] = Ink;
        var g = new Glyph(code) { Shape = GlyphOutline.Finish(Ink, F * .26f, 7), Height = top, Sign = sign };
        GlyphSpacing.Fit(g, sign ? Margin : Weight.Air, left, right);
        if (width > 0) GlyphSpacing.Center(g, width);
        return Glyphs[code] = g;
    }

    /// A glyph made of others: the first one gives the width, the rest are moved by x, y.
    Glyph Join(int code, params (int part, float x, float y)[] parts)
    {
        var g = new Glyph(code) { Parts = [.. parts.Select(p => (Glyphs[p.part], p.x, p.y))] };
        var first = g.Parts[0].glyph;
        g.Advance = first.Advance;
        g.Height = first.Height;
        g.Middle = first.Middle;
        g.Foot = first.Foot;
        g.Heel = first.Heel;
        return Glyphs[code] = g;
    }

    /// Adds the ink of a glyph drawn before.
    void Small(int code, float x, float y, float scale = 1)
    {
        var ink = inks[code];
        using var copy = new SKPathBuilder(ink);
        var old = Frame;
        Frame = new Matrix3x2(scale, 0, 0, scale, x, y) * old;
        Add(copy);
        Frame = old;
    }

    void Mirror(float width) => Frame = new(-1, 0, 0, 1, width, 0);
    void Turn(float width, float height) => Frame = new(-1, 0, 0, -1, width, height);
}
