namespace KestroGames.Content;

/// <summary>
/// Maps u and v from 0 to 1 onto the picture, v growing upward. Walls, roofs, round towers and hats are all surfaces,
/// so every material fits each of them.
/// </summary>
public sealed class Surface(Func<double, double, SKPoint> map, int seed = 1, double brightness = 1)
{
    public int Seed => seed;

    /// <summary>1 faces the light; less lies in shade.</summary>
    public double Brightness => brightness;

    public SKPoint this[double u, double v] => map(u, v);

    public SKColor Tint(SKColor colour) =>
        brightness >= 1 ? colour : colour.Times(brightness).Mix(Tone.Cool, (1 - brightness) * .45);

    public double Distance(double u0, double v0, double u1, double v1) => SKPoint.Distance(map(u0, v0), map(u1, v1));

    /// <summary>A wobbly region of the surface; its edges follow the surface's bends.</summary>
    public Shape Region(double u0, double v0, double u1, double v1, double wobble = 1.5, double radius = 4)
    {
        const double EdgeStep = 45;
        int across = Math.Clamp((int)(Distance(u0, v0, u1, v0) / EdgeStep), 1, 12);
        int up = Math.Clamp((int)(Distance(u0, v0, u0, v1) / EdgeStep), 1, 12);
        var corners = new List<Corner>(2 * (across + up));
        Edge(u0, v0, u1, v0, across);
        Edge(u1, v0, u1, v1, up);
        Edge(u1, v1, u0, v1, across);
        Edge(u0, v1, u0, v0, up);
        return Forms.Polygon(seed + (int)(u0 * 977 + v0 * 577), wobble, System.Runtime.InteropServices.CollectionsMarshal.AsSpan(corners));

        void Edge(double fromU, double fromV, double toU, double toV, int steps)
        {
            for (int i = 0; i < steps; i++)
            {
                double t = i / (double)steps;
                var point = map(fromU + (toU - fromU) * t, fromV + (toV - fromV) * t);
                corners.Add(new Corner(point.X, point.Y, 0, i == 0 ? radius : 40));
            }
        }
    }
}
