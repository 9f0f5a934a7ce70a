/*
 * Carries curve points in double precision and converts them to and from SKPoint, so that outline
 * arithmetic stays short.
 */
namespace KestroGames.Content;

/// <summary>A point of a smooth curve; a sharp one is a corner.</summary>
public readonly record struct Knot(double X, double Y, bool Sharp = false)
{
    public double Length => Math.Sqrt(X * X + Y * Y);

    public static implicit operator Knot((double X, double Y) point) => new(point.X, point.Y);
    public static implicit operator Knot(SKPoint point) => new(point.X, point.Y);
    public static implicit operator SKPoint(Knot knot) => new((float)knot.X, (float)knot.Y);
    /// <summary>
    /// The result takes Sharp from the left operand only, so a sharp knot stays sharp when an
    /// offset is added.
    /// </summary>
    public static Knot operator +(Knot a, Knot b) => new(a.X + b.X, a.Y + b.Y, a.Sharp);
    public static Knot operator -(Knot a, Knot b) => new(a.X - b.X, a.Y - b.Y, a.Sharp);
    public static Knot operator *(Knot a, double factor) => new(a.X * factor, a.Y * factor, a.Sharp);
}
