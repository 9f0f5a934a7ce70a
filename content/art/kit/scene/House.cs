namespace KestroGames.Content;

/// <summary>
/// A box seen slightly from above: x runs along the front, y up, z into the picture. The origin is the front left corner on the ground.
/// Walls and roofs come as surfaces, so that every material fits them.
/// </summary>
public sealed record House(int Seed)
{
    const double DepthRight = .46, DepthUp = .26, EavesDrop = .16;

    public double Width { get; init; } = 300;
    public double Depth { get; init; } = 180;
    public double WallHeight { get; init; } = 170;
    public double RoofHeight { get; init; } = 150;
    public double Overhang { get; init; } = 26;

    /// <summary>How much wider the house is at its ridge.</summary>
    public double Flare { get; init; } = .10;
    public double Lean { get; init; }
    public double Sag { get; init; } = 14;
    public double Hollow { get; init; } = 16;

    /// <summary>The gable faces the viewer; else the roof's slope does.</summary>
    public bool IsGabled { get; init; }

    public SKPoint this[double x, double y, double z = 0]
    {
        get
        {
            double right = x + z * DepthRight;
            double up = y + z * DepthUp;
            double height = y / (WallHeight + RoofHeight);
            double middle = Width * .5;
            return new SKPoint((float)(middle + (right - middle) * (1 + Flare * height) + Lean * height * height), (float)-up);
        }
    }

    public Surface Front => new((u, v) => this[u * Width, v * WallHeight], Seed);
    public Surface Side => new((u, v) => this[Width, v * WallHeight, u * Depth], Seed + 3, .74);

    /// <summary>The roof's front slope, or the right one of a gabled house.</summary>
    public Surface Roof => IsGabled
        ? new((u, v) => this[double.Lerp(Width + Overhang, Width * .5, v), RoofLine(v) - Sag * 4 * u * (1 - u) * v, double.Lerp(-Overhang, Depth + Overhang * .5, u)], Seed + 5, .86)
        : new((u, v) => this[double.Lerp(-Overhang, Width + Overhang, u), RoofLine(v) - Sag * 4 * u * (1 - u) * v, double.Lerp(-Overhang, Depth * .5, v)], Seed + 5);

    /// <summary>Height of the hollow roof between eaves (0) and ridge (1).</summary>
    double RoofLine(double v) => double.Lerp(WallHeight - RoofHeight * EavesDrop, WallHeight + RoofHeight, v) - Hollow * 4 * v * (1 - v);

    /// <summary>The triangle between the walls and the roof.</summary>
    public Shape Gable
    {
        get
        {
            if (!IsGabled) return Forms.Polygon(Seed, 1, this[Width, WallHeight - 6], this[Width, WallHeight - 6, Depth], this[Width, WallHeight + RoofHeight * .95, Depth * .5]);
            const int Steps = 5;
            var corners = new List<Corner> { this[0, WallHeight - 6], this[Width, WallHeight - 6] };
            for (int i = 0; i <= Steps; i++) corners.Add(Slope(Width, i / (double)Steps));
            for (int i = Steps - 1; i > 0; i--) corners.Add(Slope(0, i / (double)Steps));
            return Forms.Polygon(Seed, 1, [.. corners]);

            Corner Slope(double foot, double v)
            {
                var point = this[double.Lerp(foot, Width / 2, v), double.Lerp(WallHeight, WallHeight + RoofHeight * .97, v) - Hollow * 4 * v * (1 - v)];
                return (point.X, point.Y, 0, 30);
            }
        }
    }

    /// <summary>The roof's visible edge from eaves to ridge: side -1 or 1 of a gable, else the right end.</summary>
    public SKPoint RoofEdge(int side, double v) =>
        IsGabled ? this[double.Lerp(side < 0 ? -Overhang : Width + Overhang, Width * .5, v), RoofLine(v), -Overhang] : Roof[1, v];
}
