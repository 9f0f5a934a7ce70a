namespace KestroGames.Content;

/// <summary>Outlines of the land.</summary>
partial class Forms
{
    /// <summary>Part of the way from one point to another.</summary>
    public static SKPoint Toward(this SKPoint from, SKPoint to, double share) =>
        new((float)(from.X + (to.X - from.X) * share), (float)(from.Y + (to.Y - from.Y) * share));

    /// <summary>A road or river: a strip whose width at each point is given, and whose edges are uneven and flattened by perspective.</summary>
    public static Shape Track(int seed, double uneven, params ReadOnlySpan<(double X, double Y, double Width)> points)
    {
        const double StepLength = 60, Flatness = .62;
        Span<Knot> knots = stackalloc Knot[points.Length];
        for (int i = 0; i < points.Length; i++) knots[i] = (points[i].X, points[i].Y);
        using var line = Curve(false, knots);
        using var walk = new SKPathMeasure(line, false);
        int steps = Math.Clamp((int)(walk.Length / StepLength), 6, 60);
        var edge = new Knot[steps * 2 + 2];
        for (int i = 0; i <= steps; i++)
        {
            double t = i / (double)steps;
            double place = t * (points.Length - 1);
            walk.GetPositionAndTangent((float)(walk.Length * t), out var point, out var tangent);
            int from = Math.Min((int)place, points.Length - 2);
            double half = double.Lerp(points[from].Width, points[from + 1].Width, place - from) / 2;
            double left = half + uneven * Dice.SwingAt(seed, i);
            double right = half + uneven * Dice.SwingAt(seed + 3, i);
            edge[i] = (point.X - tangent.Y * left, point.Y + tangent.X * left * Flatness);
            edge[^(i + 1)] = (point.X + tangent.Y * right, point.Y - tangent.X * right * Flatness);
        }
        return Smooth(edge);
    }

    /// <summary>Height of a rolling ridge at a place, from -1 to 1.</summary>
    public static double Roll(int seed, double x, double length) => Dice.Noise(seed, x / length) * .7 + Dice.Noise(seed + 5, x / length * 2.7) * .3;

    /// <summary>Everything below a rolling line across the whole picture.</summary>
    /// <param name="from">Where it begins. The line stays the same if this is a multiple of a quarter of its length.</param>
    public static Shape Ridge(double width, double y, double height, int seed, double length, double bottom, double from = 0)
    {
        const double Margin = 60;
        var path = new SKPathBuilder();
        double start = from - Margin;
        path.MoveTo(new Knot(start, bottom));
        SKPoint last = default;
        double end = width + Margin + length * .5;
        for (double x = start; x <= end; x += length * .25)
        {
            SKPoint next = new Knot(x, y - Roll(seed, x, length) * height);
            if (x == start) path.LineTo(next);
            else path.QuadTo(last, last.Toward(next, .5));
            last = next;
        }
        path.LineTo(new Knot(end, bottom));
        path.Close();
        return new Shape(path.Detach());
    }
}
