using System.Numerics;

namespace KestroGames.Content;

/// Sets letters so that the white beside them looks equal, whatever their shape.
static class GlyphSpacing
{
    const int Step = 10, Low = -300, Rows = 130;
    const float Deep = 110;

    /// Outermost ink in each row; NaN where there is none.
    public static (float[] left, float[] right) Edges(Glyph g)
    {
        float[] left = Enumerable.Repeat(float.NaN, Rows).ToArray();
        float[] right = left.ToArray();
        foreach (var (shape, dx, dy) in Shapes(g))
            foreach (var contour in shape)
            {
                var p = GlyphOutline.Walk(contour).ToArray();
                for (int i = 0; i < p.Length; i++)
                {
                    var a = p[i];
                    var b = p[(i + 1) % p.Length];
                    if (a.Y > b.Y) (a, b) = (b, a);
                    int from = Math.Max(0, (int)MathF.Ceiling((a.Y + dy - Low) / Step));
                    int to = Math.Min(Rows - 1, (int)MathF.Floor((b.Y + dy - Low) / Step));
                    for (int row = from; row <= to; row++)
                    {
                        float t = b.Y == a.Y ? 0 : (Low + row * Step - dy - a.Y) / (b.Y - a.Y);
                        float x = a.X + (b.X - a.X) * t + dx;
                        left[row] = MathF.Min(x, float.IsNaN(left[row]) ? x : left[row]);
                        right[row] = MathF.Max(x, float.IsNaN(right[row]) ? x : right[row]);
                    }
                }
            }
        return (left, right);
    }

    static IEnumerable<(List<List<OutlinePiece>> shape, float x, float y)> Shapes(Glyph g) =>
        g.Parts.SelectMany(p => Shapes(p.glyph).Select(s => (s.shape, s.x + p.x, s.y + p.y))).Prepend((g.Shape, 0, 0));

    static Range Between(float low, float high) => (int)((low - Low) / Step)..(int)((high - Low) / Step);

    /// Signs have a plain margin; letters get air that counts their whole outline.
    public static void Fit(Glyph g, float air, float moreLeft, float moreRight)
    {
        var (left, right) = Edges(g);
        var body = Between(0, g.Height);
        float l = Side(left[body], 1);
        float r = -Side(right[body], -1);
        if (g.Sign)
        {
            l = left.Where(x => !float.IsNaN(x)).Min();
            r = right.Where(x => !float.IsNaN(x)).Max();
        }
        float shift = air + moreLeft - l;
        g.Advance = MathF.Round(r + shift + air + moreRight);
        Shift(g, shift);

        (left, right) = Edges(g);
        (float min, float max) Reach(float low, float high) =>
            (left[Between(low, high)].Where(x => !float.IsNaN(x)).DefaultIfEmpty().Min(), right[Between(low, high)].Where(x => !float.IsNaN(x)).DefaultIfEmpty().Max());
        // small letters with an ascender carry their accents above it
        if (!float.IsNaN(left[(int)(g.Height + 160 - Low) / Step]))
            g.Height = Alphabet.A;
        var top = Reach(g.Height - 90, g.Height + 20);
        var foot = Reach(-10, 90);
        g.Middle = (top.min + top.max) / 2;
        g.Foot = (foot.min + foot.max) / 2;
        g.Heel = foot.max;
    }

    /// Gives a fixed width and keeps the balance of both sides.
    public static void Center(Glyph g, float width)
    {
        Shift(g, (width - g.Advance) / 2);
        g.Advance = width;
    }

    /// Undoes the fitting of a mark that is drawn around x = 0.
    public static void Rest(Glyph g)
    {
        Shift(g, -g.Start);
        g.Advance = 0;
        g.Start = 0;
    }

    static void Shift(Glyph g, float x)
    {
        var by = new Vector2(x, 0);
        g.Start += x;
        g.Shape = [.. g.Shape.Select(c => c.Select(p => new OutlinePiece(p.A + by, p.B + by, p.C + by)).ToList())];
    }

    /// The place of an imaginary straight edge with the same white before it.
    static float Side(float[] rows, int sign)
    {
        float edge = rows.Where(x => !float.IsNaN(x)).Select(x => x * sign).DefaultIfEmpty().Min();
        return edge + rows.Average(x => float.IsNaN(x) ? Deep : MathF.Min(Deep, x * sign - edge));
    }

    /// How much closer b may stand after a: most of the way to the white between two straight stems.
    public static int Kern(Glyph a, float[] right, Glyph b, float[] left, float air)
    {
        float goal = air * 2;
        float most = goal + Deep * 1.2f;
        float near = float.MaxValue;
        var white = new List<float>();
        int shared = 0;
        var (from, count) = Between(0, MathF.Min(a.Height, b.Height)).GetOffsetAndLength(Rows);
        for (int row = 0; row < Rows; row++)
        {
            float gap = a.Advance - right[row] + left[row];
            if (!float.IsNaN(gap))
            {
                near = MathF.Min(near, gap);
                shared++;
            }
            if (row >= from && row < from + count) white.Add(float.IsNaN(gap) ? most : MathF.Min(gap, most));
        }
        float kern = !a.Sign && !b.Sign ? (goal - white.Average()) * .62f : shared > 5 ? (84 - near) * .7f : 0;
        kern = MathF.Max(kern, 40 - near);
        return MathF.Abs(kern) < 10 ? 0 : (int)MathF.Round(Math.Clamp(kern, -130, 80));
    }
}
