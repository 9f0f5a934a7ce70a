namespace KestroGames.Content;

/// <summary>A point of a smooth curve; a sharp one is a corner.</summary>
public readonly record struct Knot(double X, double Y, bool Sharp = false)
{
    public double Length => Math.Sqrt(X * X + Y * Y);

    public static implicit operator Knot((double X, double Y) point) => new(point.X, point.Y);
    public static implicit operator Knot(SKPoint point) => new(point.X, point.Y);
    public static implicit operator SKPoint(Knot knot) => new((float)knot.X, (float)knot.Y);
    public static Knot operator +(Knot a, Knot b) => new(a.X + b.X, a.Y + b.Y, a.Sharp);
    public static Knot operator -(Knot a, Knot b) => new(a.X - b.X, a.Y - b.Y, a.Sharp);
    public static Knot operator *(Knot a, double factor) => new(a.X * factor, a.Y * factor, a.Sharp);
}

/// <summary>A corner of a wobbly polygon: how far the edge behind it bows outward, and its rounding.</summary>
public readonly record struct Corner(double X, double Y, double Bow = 0, double Radius = 7)
{
    public static implicit operator Corner((double X, double Y) point) => new(point.X, point.Y);
    public static implicit operator Corner((double X, double Y, double Bow) point) => new(point.X, point.Y, point.Bow);
    public static implicit operator Corner((double X, double Y, double Bow, double Radius) point) => new(point.X, point.Y, point.Bow, point.Radius);
    public static implicit operator Corner(SKPoint point) => new(point.X, point.Y);
}

/// <summary>A point of a tube with the tube's radius there.</summary>
public readonly record struct Bead(double X, double Y, double Radius)
{
    public static implicit operator Bead((double X, double Y, double Radius) point) => new(point.X, point.Y, point.Radius);
}
