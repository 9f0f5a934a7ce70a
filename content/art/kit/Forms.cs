/*
 * Builds the closed outlines and open curves that the drawing code fills and strokes. There are
 * two main routes: Polygon walks straight edges and pushes points sideways by seeded amounts,
 * while Curve turns knots into cubic segments. Smooth wraps a closed Curve as a Shape, and Blob
 * and Ribbon only compute knots for it. Brush and Strip differ just in the width function and step
 * limits they give Ribbon. Oval, RoundBox and Puff use ready-made ovals and rectangles instead.
 */
namespace KestroGames.Content;

/// <summary>The outlines everything is drawn with. Nothing is ruler-straight: a seed makes each edge wobble the same way every time.</summary>
public static partial class Forms
{
    /// <summary>Length of a polygon's edge that gets one wobble.</summary>
    const double WobbleLength = 42;

    /// <summary>Left and right, for whatever there are two of.</summary>
    public static readonly int[] Sides = [-1, 1];

    /// <summary>A corner of a <see cref="Smooth"/> outline.</summary>
    public static Knot Sharp(double x, double y) => new(x, y, true);

    /// <summary>A polygon with uneven edges and rounded corners.</summary>
    public static Shape Polygon(int seed, double wobble, params ReadOnlySpan<Corner> corners)
    {
        var path = new SKPathBuilder();
        int count = corners.Length;
        bool started = false;
        // The loop runs one turn past the last corner: that turn only rounds corner 0 back to the
        // first point, then breaks before drawing the edge again.
        for (int i = 0; i <= count; i++)
        {
            var from = corners[i % count];
            var to = corners[(i + 1) % count];
            double x = to.X - from.X;
            double y = to.Y - from.Y;
            double length = Math.Sqrt(x * x + y * y);
            // Corners that coincide have no direction, and the divisions by length below need one,
            // so such an edge is skipped.
            if (length < .01) continue;
            // An edge of 420 gets 10 steps, one of 50 gets the minimum of 2, and long edges stop
            // at 14.
            int steps = Math.Clamp((int)(length / WobbleLength), 2, 14);
            // Rounding may take at most 42% of the edge at each end, so the two corners never
            // meet. Radius 7 on an edge of 100 gives start .07 and end .93.
            double start = Math.Min(.42, from.Radius / length);
            double end = 1 - Math.Min(.42, to.Radius / length);
            var first = Edge(0);
            if (!started) path.MoveTo(first);
            else path.QuadTo(new SKPoint((float)from.X, (float)from.Y), first);
            started = true;
            if (i == count) break;
            var last = first;
            for (int step = 1; step <= steps; step++)
            {
                var next = Edge(step);
                // Inner points serve as control points and the curve passes through the middles
                // between them, which keeps the joints free of kinks; only the last step ends on
                // its own point.
                if (step == steps) path.QuadTo(last, next);
                else if (step == 1) path.LineTo(Middle(last, next));
                else path.QuadTo(last, Middle(last, next));
                last = next;
            }

            SKPoint Edge(int step)
            {
                double t = start + (end - start) * step / steps;
                // The modulo makes the extra turn repeat edge 0 exactly, so the outline meets its
                // start. Both ends of an edge get only 35% of the wobble.
                double push = wobble * Dice.SwingAt(seed + i % count * 131, step) * (step == 0 || step == steps ? .35 : 1);
                // The factor 4t(1 - t) is 0 at the corners and 1 halfway, so Bow is the sideways
                // offset at the middle of the edge. A positive one moves an edge that runs right
                // towards larger y.
                double off = from.Bow * 4 * t * (1 - t) + push;
                return new SKPoint((float)(from.X + x * t - y / length * off), (float)(from.Y + y * t + x / length * off));
            }
        }
        path.Close();
        return new Shape(path.Detach());
    }

    /// <summary>A smooth curve through all points; sharp knots stay corners.</summary>
    public static SKPath Curve(bool closed, params ReadOnlySpan<Knot> knots)
    {
        int count = knots.Length;
        var tangents = count <= 128 ? stackalloc Knot[count] : new Knot[count];
        for (int i = 0; i < count; i++)
        {
            // A sharp knot keeps a zero tangent, so both its handles collapse onto the knot and
            // the segments meet at an angle.
            if (knots[i].Sharp) continue;
            // The tangent is parallel to the line between the two neighbours. A closed curve wraps
            // around for them; an open one uses the end knot itself in place of the missing
            // neighbour.
            var across = closed
                ? knots[(i + 1) % count] - knots[(i + count - 1) % count]
                : knots[Math.Min(i + 1, count - 1)] - knots[Math.Max(i - 1, 0)];
            double length = across.Length;
            if (length > .001) tangents[i] = across * (1 / length);
        }
        var path = new SKPathBuilder();
        path.MoveTo(knots[0]);
        for (int i = 0; i < (closed ? count : count - 1); i++)
        {
            Knot from = knots[i], to = knots[(i + 1) % count];
            // Handles grow with the distance between the knots, so unevenly spaced knots do not
            // overshoot on their short segments.
            double handle = (to - from).Length * .36;
            path.CubicTo(from + tangents[i] * handle, to - tangents[(i + 1) % count] * handle, to);
        }
        if (closed) path.Close();
        return path.Detach();
    }

    public static Shape Smooth(params ReadOnlySpan<Knot> knots) => new(Curve(true, knots));

    /// <summary>A slightly uneven ellipse.</summary>
    public static Shape Blob(double x, double y, double radiusX, double radiusY, int seed = 1, double uneven = .04, int points = 9)
    {
        Span<Knot> ring = stackalloc Knot[points];
        for (int i = 0; i < points; i++)
        {
            double angle = i * Math.Tau / points;
            // One factor scales both radii, so a point moves along the line from the centre and
            // the order around the ring is kept.
            double k = 1 + uneven * Dice.SwingAt(seed, i);
            ring[i] = (x + Math.Cos(angle) * radiusX * k, y + Math.Sin(angle) * radiusY * k);
        }
        return Smooth(ring);
    }

    public static Shape Oval(double x, double y, double radiusX, double radiusY)
    {
        var path = new SKPathBuilder();
        path.AddOval(Box(x, y, radiusX, radiusY));
        return new Shape(path.Detach());
    }

    /// <summary>
    /// Here x and y are the upper left corner, whereas Oval and Blob take the centre.
    /// </summary>
    public static Shape RoundBox(double x, double y, double width, double height, double radius)
    {
        var path = new SKPathBuilder();
        path.AddRoundRect(new SKRoundRect(SKRect.Create((float)x, (float)y, (float)width, (float)height), (float)radius));
        return new Shape(path.Detach());
    }

    /// <summary>Round lobes around an ellipse: leaves, foam, smoke, snow. They need no union, because ink lies behind the fill.</summary>
    public static Shape Puff(double x, double y, double radiusX, double radiusY, int seed, int lobes = 9, double lobe = .42)
    {
        // The lobes overlap each other and the core; an even-odd fill would leave holes there.
        var path = new SKPathBuilder { FillType = SKPathFillType.Winding };
        path.AddOval(Box(x, y, radiusX * .82, radiusY * .82));
        double small = Math.Min(radiusX, radiusY);
        for (int i = 0; i < lobes; i++)
        {
            double angle = (i + .35 * Dice.SwingAt(seed, i)) * Math.Tau / lobes;
            double radius = small * lobe * (1 + .30 * Dice.SwingAt(seed + 7, i));
            // Each centre lies 72% of the lobe's radius inside the ellipse, so a lobe sticks out
            // by the other 28%.
            path.AddOval(Box(x + Math.Cos(angle) * (radiusX - radius * .72), y + Math.Sin(angle) * (radiusY - radius * .72), radius, radius));
        }
        return new Shape(path.Detach());
    }

    /// <summary>A stroke that is thin, thick, thin: grain, grass marks, speed lines.</summary>
    public static Shape Brush(double width, params ReadOnlySpan<Knot> points) =>
        Ribbon(points, t => width * .5 * Math.Sin(Math.PI * Math.Clamp(t * .92 + .04, 0, 1)), 9, 60);

    /// <summary>A strip along a curve whose width runs from one value to another: branches, beams, ropes.</summary>
    public static Shape Strip(double firstWidth, double lastWidth, params ReadOnlySpan<Knot> points) =>
        Ribbon(points, t => (firstWidth + (lastWidth - firstWidth) * t) * .5, 14, 40);

    static Shape Ribbon(ReadOnlySpan<Knot> points, Func<double, double> halfWidth, double stepLength, int mostSteps)
    {
        using var line = Curve(false, points);
        using var walk = new SKPathMeasure(line, false);
        // With a step length of 14, a curve 100 long gets 7 steps and thus 16 knots.
        int steps = Math.Clamp((int)(walk.Length / stepLength), 4, mostSteps);
        Span<Knot> edge = stackalloc Knot[steps * 2 + 2];
        for (int i = 0; i <= steps; i++)
        {
            walk.GetPositionAndTangent(walk.Length * i / steps, out var point, out var tangent);
            double half = halfWidth(i / (double)steps);
            bool end = i == 0 || i == steps;
            // One side fills the span from the front and the other from the back, so the knots run
            // out along the strip and return in one loop. The end knots are sharp, which cuts the
            // strip off square.
            edge[i] = new Knot(point.X - tangent.Y * half, point.Y + tangent.X * half, end);
            edge[^(i + 1)] = new Knot(point.X + tangent.Y * half, point.Y - tangent.X * half, end);
        }
        return Smooth(edge);
    }

    static SKPoint Middle(SKPoint a, SKPoint b) => new((a.X + b.X) / 2, (a.Y + b.Y) / 2);

    static SKRect Box(double x, double y, double radiusX, double radiusY) =>
        new((float)(x - radiusX), (float)(y - radiusY), (float)(x + radiusX), (float)(y + radiusY));
}
