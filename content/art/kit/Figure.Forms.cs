/*
 * Builds the basic outlines that figures are drawn from, given as points in design units. Most
 * pass their corners through one shaking step that uses the figure's dice stream and Wobble, then
 * hand them to the path builder or to the shared curve code. Tubes and stars are not shaken and
 * come out exact. As the stream moves on with every throw, the order in which shapes are made
 * decides how each one wobbles.
 */
namespace KestroGames.Content;

/// <summary>Outlines that wobble with the figure's own dice.</summary>
partial class Figure
{
    /// <summary>1 is hand-drawn; 0 is exact.</summary>
    public double Wobble { get; set; } = 1;

    /// <summary>A corner of a <see cref="Smooth"/> outline.</summary>
    public static Knot Sharp(double x, double y) => new(x, y, true);

    /// <summary>
    /// Y grows downward, so 90 degrees points down and -90 up.
    /// </summary>
    public static double Sin(double degrees) => Math.Sin(degrees * Math.PI / 180);
    public static double Cos(double degrees) => Math.Cos(degrees * Math.PI / 180);

    public Shape Smooth(params ReadOnlySpan<Knot> knots) => Forms.Smooth(Shake(knots, 1.6));

    public SKPath Curve(params ReadOnlySpan<Knot> knots) => Forms.Curve(false, Shake(knots, 1.6));

    public Shape Oval(double x, double y, double radiusX, double radiusY = 0, double turn = 0)
    {
        const int Points = 8;
        // A second radius of 0 means a circle.
        if (radiusY == 0) radiusY = radiusX;
        // The ring of eight points starts at a random angle up to 20 degrees, so the bumps of two
        // ovals do not line up. This throw happens even when Wobble is 0.
        double start = Dice.Next() * 20;
        Span<Knot> ring = stackalloc Knot[Points];
        for (int i = 0; i < Points; i++)
        {
            double angle = i * 360.0 / Points + start;
            // One factor for both directions moves the point along its ray, by at most 1.2 % at
            // full wobble.
            double uneven = 1 + Dice.Swing(.012 * Wobble);
            double across = Cos(angle) * radiusX * uneven;
            double down = Sin(angle) * radiusY * uneven;
            ring[i] = (x + across * Cos(turn) - down * Sin(turn), y + across * Sin(turn) + down * Cos(turn));
        }
        return Forms.Smooth(ring);
    }

    public Shape Polygon(params ReadOnlySpan<Knot> knots)
    {
        var corners = Shake(knots, 1.5);
        Span<SKPoint> points = stackalloc SKPoint[corners.Length];
        for (int i = 0; i < corners.Length; i++) points[i] = corners[i];
        var path = new SKPathBuilder();
        path.AddPoly(points, true);
        return new Shape(path.Detach());
    }

    /// <summary>A polygon with corners rounded by up to the radius and slightly bowed edges.</summary>
    public Shape Slab(double radius, params ReadOnlySpan<Knot> knots)
    {
        var corners = Shake(knots, 2);
        int count = corners.Length;
        var path = new SKPathBuilder();
        Knot last = default, first = default;
        for (int i = 0; i < count; i++)
        {
            var corner = corners[i];
            var back = corners[(i + count - 1) % count] - corner;
            var ahead = corners[(i + 1) % count] - corner;
            // Rounding starts at the radius from the corner, but at most 45 % along the edge, so
            // the two roundings of one edge cannot meet: with radius 5 an edge of 8 gives 3.6. The
            // length is a divisor, so neighbouring corners must differ.
            var arrival = corner + back * (Math.Min(radius, back.Length * .45) / back.Length);
            var departure = corner + ahead * (Math.Min(radius, ahead.Length * .45) / ahead.Length);
            // The first arrival is remembered because the last edge has to lead back to it.
            if (i == 0) path.MoveTo(first = arrival);
            else Bowed(last, arrival);
            path.QuadTo(corner, departure);
            last = departure;
        }
        Bowed(last, first);
        path.Close();
        return new Shape(path.Detach());

        void Bowed(Knot from, Knot to)
        {
            Knot way = to - from, middle = (from + to) * .5;
            // Moves the control point sideways by up to 1.8 % of the edge. The curve goes half as
            // far, so an edge of 100 bows by at most .9.
            path.QuadTo(middle + new Knot(-way.Y, way.X) * Dice.Swing(.018 * Wobble), to);
        }
    }

    public Shape Tube(params ReadOnlySpan<Bead> beads) => Forms.Tube(beads);

    public Shape Star(double x, double y, double radius, int points = 5, double inner = .45, double turn = -90)
    {
        Span<SKPoint> corners = stackalloc SKPoint[points * 2];
        for (int i = 0; i < corners.Length; i++)
        {
            // Tips and notches take turns, beginning with a tip at "turn". Five points make ten
            // corners, 36 degrees apart; radius 62 with inner .5 puts the notches at 31.
            double length = i % 2 == 0 ? radius : radius * inner;
            double angle = turn + i * 180.0 / points;
            corners[i] = new Knot(x + length * Cos(angle), y + length * Sin(angle));
        }
        var path = new SKPathBuilder();
        path.AddPoly(corners, true);
        return new Shape(path.Detach());
    }

    Knot[] Shake(ReadOnlySpan<Knot> knots, double most)
    {
        // Works on a copy, so the caller's points stay as they are. Sharp is carried over; with
        // Wobble 0 no dice are thrown.
        var shaken = knots.ToArray();
        if (Wobble > 0)
            foreach (ref var knot in shaken.AsSpan()) knot = new Knot(knot.X + Dice.Swing(Wobble * most), knot.Y + Dice.Swing(Wobble * most), knot.Sharp);
        return shaken;
    }
}
