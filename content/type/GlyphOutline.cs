/*
 * Reads the path drawn by a pen into closed contours of lines and quadratics, cleans them, gives
 * them a direction and rounds their corners. The order matters: specks would pass for corners, and
 * Soften tells outer from inner corners by the direction that Finish has set. Walk serves the area
 * and inside tests here and the boxes in FontFile.
 */
using System.Numerics;

namespace KestroGames.Content;

/// Turns the union of strokes into a glyph's contours.
static class GlyphOutline
{
    /// Closed contours with ink on the right, corners softened.
    public static List<List<OutlinePiece>> Finish(SKPath ink, float convex, float concave)
    {
        var contours = Read(ink);
        foreach (var c in contours)
        {
            // A contour within an odd number of others is a hole: the inside of an o lies in one,
            // a dot within that hole in two. One point will do as long as contours don't cross.
            bool hole = contours.Count(o => o != c && Inside(c[0].A, o)) % 2 == 1;
            // With y upward a positive area runs counterclockwise, so outer contours must end up
            // negative and holes positive.
            if (Area(c) > 0 != hole)
                Reverse(c);
        }
        return [.. contours.Select(c => Soften(c, convex, concave))];
    }

    static List<List<OutlinePiece>> Read(SKPath ink)
    {
        var all = new List<List<OutlinePiece>>();
        List<OutlinePiece> now = [];
        var p = new SKPoint[4];
        // Forced closing supplies the last line back to the start, which the wrap-around in later
        // steps depends on.
        using var verbs = ink.CreateIterator(true);
        for (var verb = verbs.Next(p); verb != SKPathVerb.Done; verb = verbs.Next(p))
        {
            if (verb == SKPathVerb.Move)
                all.Add(now = []);
            else if (verb == SKPathVerb.Line)
                now.Add(new(p[0], ((Vector2)p[0] + (Vector2)p[1]) / 2, p[1]));
            else if (verb == SKPathVerb.Quad)
                now.Add(new(p[0], p[1], p[2]));
        }
        foreach (var c in all)
            Tidy(c);
        // A speck of 7 by 7 units goes, one of 8 by 8 stays.
        all.RemoveAll(c => c.Count < 2 || MathF.Abs(Area(c)) < 60);
        return all;
    }

    /// Drops specks left by the union and joins straight pieces in line.
    static void Tidy(List<OutlinePiece> c)
    {
        for (int i = 0; i < c.Count && c.Count > 2; i++)
        {
            int j = (i + 1) % c.Count;
            var a = c[i];
            var b = c[j];
            // The next piece takes over the start of the dropped one, so the contour stays closed.
            if (a.Length < .8f)
                c[j] = b with { A = a.A };
            else if (a.Straight && b.Straight && Vector2.Dot(a.Leave, b.Leave) > .9999f)
                c[j] = new(a.A, (a.A + b.C) / 2, b.C);
            else
                continue;
            c.RemoveAt(i);
            // Steps back so that the changed piece is compared with the one before it as well; -1
            // becomes 0 in the loop.
            i = Math.Max(-1, i - 2);
        }
    }

    static List<OutlinePiece> Soften(List<OutlinePiece> c, float convex, float concave)
    {
        // True if the contour turns by more than about 18 degrees where piece i starts.
        bool Corner(int i) => Vector2.Dot(c[(i + c.Count - 1) % c.Count].Arrive, c[i].Leave) < .95f;
        // Starting at a corner keeps an edge from being split across the end of the list, and
        // ensures that edges has an entry before the first Add. Without corners, as in an o,
        // nothing changes.
        int first = Enumerable.Range(0, c.Count).FirstOrDefault(Corner, -1);
        if (first < 0) return c;

        var edges = new List<List<OutlinePiece>>();
        for (int k = 0; k < c.Count; k++)
        {
            int i = (first + k) % c.Count;
            if (Corner(i)) edges.Add([]);
            edges[^1].Add(c[i]);
        }
        // Both ends of an edge may be cut, so each gets less than half: at most 4.6 of a length of
        // 10.
        float[] room = edges.Select(e => e.Sum(p => p.Length) * .46f).ToArray();
        var soft = new List<OutlinePiece>();
        float[] trims = new float[edges.Count];
        for (int i = 0; i < edges.Count; i++)
        {
            int before = (i + edges.Count - 1) % edges.Count;
            // With ink on the right, a right turn, which is negative, is an outer corner.
            float turn = Vector2.Cross(edges[before][^1].Arrive, edges[i][0].Leave);
            trims[i] = Math.Min(turn < 0 ? convex : concave, Math.Min(room[before], room[i]));
        }
        // Kept before trimming moves the ends, as the old corners become the control points of the
        // rounding curves.
        var corners = edges.Select(e => e[0].A).ToArray();
        for (int i = 0; i < edges.Count; i++)
        {
            Trim(edges[i], trims[i], true);
            Trim(edges[i], trims[(i + 1) % edges.Count], false);
        }
        for (int i = 0; i < edges.Count; i++)
        {
            var next = edges[(i + 1) % edges.Count];
            soft.AddRange(edges[i]);
            soft.Add(new(edges[i][^1].C, corners[(i + 1) % edges.Count], next[0].A));
        }
        return soft;
    }

    static void Trim(List<OutlinePiece> edge, float length, bool start)
    {
        // Cutting 7 from pieces of 5 and 20 drops the first and takes 2 from the second, so t is
        // .1. The last piece is never dropped, and the clamp leaves some of it.
        while (edge.Count > 1 && (start ? edge[0] : edge[^1]).Length <= length)
        {
            length -= (start ? edge[0] : edge[^1]).Length;
            edge.RemoveAt(start ? 0 : edge.Count - 1);
        }
        var p = start ? edge[0] : edge[^1];
        float t = Math.Clamp(length / p.Length, .001f, .999f);
        if (start) edge[0] = p.Split(t).Item2;
        else edge[^1] = p.Split(1 - t).Item1;
    }

    static void Reverse(List<OutlinePiece> c)
    {
        // The pieces must be turned as well as their order, or they would no longer join.
        c.Reverse();
        for (int i = 0; i < c.Count; i++)
            c[i] = new(c[i].C, c[i].B, c[i].A);
    }

    /// Points along a contour, close enough to a polygon for measuring.
    public static IEnumerable<Vector2> Walk(List<OutlinePiece> c) =>
        c.SelectMany(p => p.Straight ? [p.A] : new[] { p.A, p.Split(.25f).Item1.C, p.Split(.5f).Item1.C, p.Split(.75f).Item1.C });

    static float Area(List<OutlinePiece> c)
    {
        var p = Walk(c).ToArray();
        return p.Select((q, i) => Vector2.Cross(q, p[(i + 1) % p.Length])).Sum() / 2;
    }

    static bool Inside(Vector2 at, List<OutlinePiece> c)
    {
        var p = Walk(c).ToArray();
        bool inside = false;
        // Counts the edges crossed to the right of the point. Comparing both ends with > counts a
        // shared corner once and skips level edges, which would divide by zero.
        for (int i = 0, j = p.Length - 1; i < p.Length; j = i++)
            if (p[i].Y > at.Y != p[j].Y > at.Y && at.X < (p[j].X - p[i].X) * (at.Y - p[i].Y) / (p[j].Y - p[i].Y) + p[i].X)
                inside = !inside;
        return inside;
    }
}
