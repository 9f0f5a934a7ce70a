namespace KestroGames.Content;

/// <summary>A point of a tube with the tube's radius there.</summary>
public readonly record struct Bead(double X, double Y, double Radius)
{
    public static implicit operator Bead((double X, double Y, double Radius) point) => new(point.X, point.Y, point.Radius);
}
