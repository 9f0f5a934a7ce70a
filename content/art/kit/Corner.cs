namespace KestroGames.Content;

/// <summary>A corner of a wobbly polygon: how far the edge behind it bows outward, and its rounding.</summary>
public readonly record struct Corner(double X, double Y, double Bow = 0, double Radius = 7)
{
    public static implicit operator Corner((double X, double Y) point) => new(point.X, point.Y);
    public static implicit operator Corner((double X, double Y, double Bow) point) => new(point.X, point.Y, point.Bow);
    public static implicit operator Corner((double X, double Y, double Bow, double Radius) point) => new(point.X, point.Y, point.Bow, point.Radius);
    public static implicit operator Corner(SKPoint point) => new(point.X, point.Y);
}
