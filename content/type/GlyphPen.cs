using System.Numerics;

namespace KestroGames.Content;

/// How a stroke ends. L and R are the lengths of the slab serif to the left and right,
/// Drop lets the left serif hang lower (sloped heads of n, h, l), Round makes a soft end,
/// Beak is the length of the upright serif on a Lip (C, S).
readonly record struct StrokeEnd(float L = 0, float R = 0, float Drop = 0, bool Round = false, float Beak = 0);

/// A cross-section of a stroke: two edge points and the direction of travel.
/// Axis: only the axis is known, the neighbours decide which way along it.
/// A zero direction means straight on (diagonals).
readonly record struct CrossSection(Vector2 A, Vector2 B, Vector2 Way, bool Axis = false);

/// Draws a glyph as a union of strokes. Units are thousandths of the em, y grows upward.
abstract class GlyphPen(float slab, float bracket)
{
    readonly float bracket = bracket;

    protected SKPath Ink = new();

    /// Applied to each part as it is added, so that a part can be mirrored or turned.
    protected Matrix3x2 Frame = Matrix3x2.Identity;

    /// 1 gives circular arcs; more makes bowls squarer and counters roomier.
    const float Tension = 1.06f;

    // Extremes: x, y lie on the outer edge, w is the thickness there, lean shifts the inner edge.
    protected static CrossSection Top(float x, float y, float w, float lean = 0) => new(new(x, y), new(x + lean, y - w), Vector2.UnitX, true);
    protected static CrossSection Bot(float x, float y, float w, float lean = 0) => new(new(x, y), new(x + lean, y + w), Vector2.UnitX, true);
    protected static CrossSection Lft(float x, float y, float w, float lean = 0) => new(new(x, y), new(x + w, y + lean), Vector2.UnitY, true);
    protected static CrossSection Rgt(float x, float y, float w, float lean = 0) => new(new(x, y), new(x - w, y + lean), Vector2.UnitY, true);

    /// Centre, direction in degrees, thickness.
    protected static CrossSection At(float x, float y, float degrees, float w)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        var half = new Vector2(-sin, cos) * (w / 2);
        return new(new Vector2(x, y) + half, new Vector2(x, y) - half, new(cos, sin));
    }

    /// StrokeEnd of a round stroke that carries a beak: x, y is its outer corner, the inner edge stops short of it by back.
    /// The stroke thins a little on the way, or its inner edge would wave.
    protected static CrossSection Lip(float x, float y, float back, float w) => new(new(x, y), new(x - back, y - w + MathF.Sign(w) * 10), Vector2.Normalize(new(1, -.13f)), true);

    /// StrokeEnd of a straight stroke, cut level; w is measured along the cut.
    protected static CrossSection Cut(float x, float y, float w) => new(new(x - w / 2, y), new(x + w / 2, y), Vector2.Zero);

    /// StrokeEnd of a straight stroke that runs from a level cut along way and stops at the line through p and q.
    protected static CrossSection Onto(CrossSection from, Vector2 way, Vector2 p, Vector2 q)
    {
        Vector2 Hit(Vector2 edge) => edge + way * (Vector2.Cross(p - edge, q - p) / Vector2.Cross(way, q - p));
        return new(Hit(from.A), Hit(from.B), Vector2.Zero);
    }

    protected void Add(SKPathBuilder part, SKPathOp op = SKPathOp.Union)
    {
        using var path = part.Detach();
        path.Transform(new SKMatrix(Frame.M11, Frame.M21, Frame.M31, Frame.M12, Frame.M22, Frame.M32, 0, 0, 1));
        Ink = Ink.Op(path, op);
    }

    protected void Poly(params (float x, float y)[] points)
    {
        using var path = new SKPathBuilder();
        path.AddPoly([.. points.Select(p => new SKPoint(p.x, p.y))], true);
        Add(path);
    }

    protected void Box(float x0, float y0, float x1, float y1) => Poly((x0, y0), (x1, y0), (x1, y1), (x0, y1));

    /// A closed stroke.
    protected void Ring(params CrossSection[] nodes)
    {
        var (left, right, way) = Sides(nodes, closed: true);
        bool leftOut = Area(left) > Area(right);
        Fill(leftOut ? left : right, SKPathOp.Union);
        Fill(leftOut ? right : left, SKPathOp.Difference);

        void Fill(Vector2[] side, SKPathOp op)
        {
            using var path = new SKPathBuilder();
            path.MoveTo(side[0]);
            for (int i = 0, j = 1; i < side.Length; i++, j = (i + 1) % side.Length)
                Arc(path, side[i], way[i], side[j], way[j]);
            path.Close();
            Add(path, op);
        }
    }

    protected void Dot(float x, float y, float r) => Ring(Top(x, y + r, r), Lft(x - r, y, r), Bot(x, y - r, r), Rgt(x + r, y, r));

    /// A level bar with outer edge y that ends at x1 in a wedge reaching to y + wedge.
    protected void Arm(float x0, float x1, float y, float wedge, float thick)
    {
        float side = MathF.Sign(x1 - x0);
        float t = MathF.Sign(wedge) * thick;
        float tip = thick * .62f;
        using var path = new SKPathBuilder();
        path.MoveTo(x0, y);
        path.LineTo(x1, y);
        path.LineTo(x1 + side * 8, y + wedge);
        path.LineTo(x1 - side * (tip - 8), y + wedge);
        path.QuadTo(x1 - side * (tip + 4), y + t, x1 - side * (tip + MathF.Abs(wedge) * .55f), y + t);
        path.LineTo(x0, y + t);
        path.Close();
        Add(path);
    }

    /// An open stroke through the nodes. Slab serifs need a level Cut, Lft or Rgt as their node.
    protected void Stroke(StrokeEnd start, StrokeEnd end, params CrossSection[] nodes)
    {
        var (left, right, way) = Sides(nodes, closed: false);
        int last = nodes.Length - 1;
        var l0 = Serif(left[0], left[1], right[0], start);
        var r0 = Serif(right[0], right[1], left[0], start);
        var l1 = Serif(left[last], left[last - 1], right[last], end);
        var r1 = Serif(right[last], right[last - 1], left[last], end);

        using var path = new SKPathBuilder();
        path.MoveTo(l0[^1]);
        Leave(l0);
        for (int i = 0; i < last; i++)
            Arc(path, i == 0 ? l0[0] : left[i], way[i], i == last - 1 ? l1[0] : left[i + 1], way[i + 1]);
        Enter(l1);
        if (end.Round)
            Nose(left[last], right[last], way[last]);
        if (end.Beak > 0)
            Beak(left[last], right[last], way[last], end.Beak);
        path.LineTo(r1[^1]);
        Leave(r1);
        for (int i = last; i > 0; i--)
            Arc(path, i == last ? r1[0] : right[i], -way[i], i == 1 ? r0[0] : right[i - 1], -way[i - 1]);
        Enter(r0);
        if (start.Round)
            Nose(right[0], left[0], -way[0]);
        if (start.Beak > 0)
            Beak(right[0], left[0], -way[0], start.Beak);
        path.Close();
        Add(path);

        void Enter(Vector2[] s)
        {
            if (s.Length == 1) return;
            path.QuadTo(s[1], s[2]);
            path.LineTo(s[3]);
            path.LineTo(s[4]);
        }
        void Leave(Vector2[] s)
        {
            if (s.Length == 1) return;
            path.LineTo(s[3]);
            path.LineTo(s[2]);
            path.QuadTo(s[1], s[0]);
        }
        // down from the corner, then back to the inner edge in a curve; the other way round if we come from inside
        void Beak(Vector2 from, Vector2 to, Vector2 ahead, float length)
        {
            bool outer = Vector2.Dot(from - to, ahead) > 0;
            var (corner, inner) = outer ? (from, to) : (to, from);
            float side = MathF.Sign(ahead.X);
            float hang = MathF.Sign(inner.Y - corner.Y);
            float thick = slab * .72f;
            var tip = corner + new Vector2(side * 6, hang * length);
            var back = tip - new Vector2(side * thick, 0);
            var turn = new Vector2(back.X - side * 4, inner.Y + (back.X - inner.X) * ahead.Y / ahead.X);
            if (outer)
            {
                path.LineTo(tip);
                path.LineTo(back);
                path.QuadTo(turn, inner);
            }
            else
            {
                path.QuadTo(turn, back);
                path.LineTo(tip);
            }
        }
        void Nose(Vector2 from, Vector2 to, Vector2 ahead)
        {
            var across = to - from;
            var tip = from + across / 2 + ahead * (across.Length() / 2);
            Arc(path, from, ahead, tip, Vector2.Normalize(across));
            Arc(path, tip, Vector2.Normalize(across), to, -ahead);
        }
    }

    /// One half of a slab serif, from the stem outward: start of the bracket, its control point, three corners.
    Vector2[] Serif(Vector2 foot, Vector2 along, Vector2 opposite, StrokeEnd end)
    {
        bool left = foot.X < opposite.X;
        float length = left ? -end.L : end.R;
        if (length == 0) return [foot];
        var rise = (along - foot) / MathF.Abs(along.Y - foot.Y);
        var down = new Vector2(0, left ? -end.Drop : 0);
        float up = MathF.Sign(rise.Y);
        float bracket = this.bracket;
        // a stem that leans over its serif hides part of it
        float lean = rise.X * MathF.Sign(length);
        if (lean > .05f)
        {
            length += MathF.Sign(length) * lean * slab;
            bracket *= .3f;
        }
        return
        [
            foot + down + rise * (slab + bracket),
            foot + down + rise * slab * .98f + new Vector2(length * .08f, 0),
            foot + down + new Vector2(length * .9f, up * slab * .86f),
            foot + down + new Vector2(length, up * slab * .84f),
            foot + down + new Vector2(length, 0),
        ];
    }

    static (Vector2[] left, Vector2[] right, Vector2[] way) Sides(CrossSection[] n, bool closed)
    {
        int count = n.Length;
        var left = new Vector2[count];
        var right = new Vector2[count];
        var way = new Vector2[count];
        for (int i = 0; i < count; i++)
        {
            var next = n[closed ? (i + 1) % count : Math.Min(i + 1, count - 1)];
            var back = n[closed ? (i + count - 1) % count : Math.Max(i - 1, 0)];
            var travel = next.A + next.B - back.A - back.B;
            var w = n[i].Way;
            if (w == Vector2.Zero) w = Vector2.Normalize(travel);
            if (n[i].Axis && Vector2.Dot(w, travel) < 0) w = -w;
            way[i] = w;
            bool aLeft = Vector2.Cross(w, n[i].A - n[i].B) > 0;
            left[i] = aLeft ? n[i].A : n[i].B;
            right[i] = aLeft ? n[i].B : n[i].A;
        }
        return (left, right, way);
    }

    /// A smooth curve with given end directions, as quadratics.
    void Arc(SKPathBuilder path, Vector2 a, Vector2 wayA, Vector2 b, Vector2 wayB)
    {
        var ab = b - a;
        float length = ab.Length();
        if (length < .01f) return;
        if (MathF.Abs(Vector2.Cross(wayA, ab)) < .002f * length && MathF.Abs(Vector2.Cross(wayB, ab)) < .002f * length)
        {
            path.LineTo(b);
            return;
        }
        float sin = Vector2.Cross(wayA, wayB);
        float reachA = Vector2.Cross(ab, wayB) / sin;
        float reachB = Vector2.Cross(wayA, ab) / sin;
        if (MathF.Abs(sin) > .05f && reachA > 0 && reachB > 0)
        {
            float turn = MathF.Acos(Math.Clamp(Vector2.Dot(wayA, wayB), -1, 1));
            float handle = Math.Min(.95f, Tension * 4 / 3 * MathF.Tan(turn / 4) / MathF.Tan(turn / 2));
            reachA *= handle;
            reachB *= handle;
        }
        else // an S-bend: the directions never meet
            reachA = reachB = length * .38f;

        var c1 = a + wayA * reachA;
        var c2 = b - wayB * reachB;
        var from = a;
        var wayFrom = wayA;
        const int Pieces = 3;
        for (int i = 1; i <= Pieces; i++)
        {
            float t = i / (float)Pieces;
            float u = 1 - t;
            var to = a * (u * u * u) + c1 * (3 * u * u * t) + c2 * (3 * u * t * t) + b * (t * t * t);
            var wayTo = Vector2.Normalize((c1 - a) * (u * u) + (c2 - c1) * (2 * u * t) + (b - c2) * (t * t));
            float bend = Vector2.Cross(wayFrom, wayTo);
            float reach = Vector2.Cross(to - from, wayTo) / bend;
            bool even = MathF.Abs(bend) > .01f && reach > 0 && reach < 2 * (to - from).Length();
            path.QuadTo(even ? from + wayFrom * reach : (from + to) / 2, to);
            from = to;
            wayFrom = wayTo;
        }
    }

    static float Area(Vector2[] p) => MathF.Abs(p.Select((q, i) => Vector2.Cross(q, p[(i + 1) % p.Length])).Sum());
}
