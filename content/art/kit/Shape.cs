namespace KestroGames.Content;

/// <summary>A closed outline with the thickness that decides how broad its shade bands are.</summary>
public sealed class Shape
{
    /// <summary>Samples that tell in which direction an outline runs.</summary>
    const int WindingSamples = 24;

    public Shape(SKPath path, double thickness = 0)
    {
        Path = path;
        path.GetTightBounds(out var bounds);
        Bounds = bounds;
        Thickness = thickness > 0 ? thickness : Math.Min(bounds.Width, bounds.Height);
    }

    public SKPath Path { get; }
    public SKRect Bounds { get; }
    public double Thickness { get; }
    public double MiddleX => Bounds.MidX;
    public double MiddleY => Bounds.MidY;

    public static implicit operator Shape(SKPath path) => new(path);

    public static Shape operator +(Shape a, Shape b) => Combine(a, b, SKPathOp.Union, Math.Max(a.Thickness, b.Thickness));
    public static Shape operator -(Shape a, Shape b) => Combine(a, b, SKPathOp.Difference, a.Thickness);
    public static Shape operator &(Shape a, Shape b) => Combine(a, b, SKPathOp.Intersect, Math.Min(a.Thickness, b.Thickness));

    static Shape Combine(Shape a, Shape b, SKPathOp way, double thickness) => new(a.Path.Op(b.Path, way) ?? a.Path, thickness);

    public bool Contains(double x, double y) => Path.Contains((float)x, (float)y);

    public Shape Moved(double x, double y, double turn = 0, double scaleX = 1, double? scaleY = null)
    {
        var matrix = SKMatrix.CreateScale((float)scaleX, (float)(scaleY ?? scaleX))
            .PostConcat(SKMatrix.CreateRotationDegrees((float)turn))
            .PostConcat(SKMatrix.CreateTranslation((float)x, (float)y));
        return new Shape(Transformed(matrix), Thickness * Math.Abs(scaleX));
    }

    public SKPath Transformed(in SKMatrix matrix)
    {
        var path = new SKPath();
        Path.Transform(in matrix, path);
        return path;
    }

    /// <summary>A point on the outline and the angle of its outward direction, at a fraction of the way around.</summary>
    public (double X, double Y, double Angle) At(double fraction)
    {
        using var walk = new SKPathMeasure(Path, false);
        walk.GetPositionAndTangent((float)(walk.Length * (fraction - Math.Floor(fraction))), out var point, out var tangent);
        double side = Winding(walk);
        return (point.X, point.Y, Math.Atan2(-tangent.X * side, tangent.Y * side) * 180 / Math.PI);
    }

    /// <summary>1 if outward lies to the right of the walking direction (tangent.Y, -tangent.X), else -1.</summary>
    internal static double Winding(SKPathMeasure walk)
    {
        double area = 0;
        var last = walk.GetPosition(0);
        for (int i = 1; i <= WindingSamples; i++)
        {
            var next = walk.GetPosition(walk.Length * i / WindingSamples);
            area += last.X * next.Y - next.X * last.Y;
            last = next;
        }
        return area > 0 ? 1 : -1;
    }
}
