namespace KestroGames.Content;

partial class Pen
{
    /// <summary>A line with ink on both sides: handles, wires, ropes, rails.</summary>
    /// <param name="outer">Width with the ink.</param>
    /// <param name="inner">Width of the coloured part.</param>
    public void Cord(SKPath path, double outer, double inner, SKColor colour)
    {
        Stroke(path, outer, Tone.Ink);
        Stroke(path, inner, colour);
    }

    public void Cord(double outer, double inner, SKColor colour, params ReadOnlySpan<Knot> points)
    {
        using var path = Forms.Curve(false, points);
        Cord(path, outer, inner, colour);
    }

    /// <summary>Scaled and perhaps mirrored around a place, for things that are drawn at their own size.</summary>
    public void Sized(double x, double y, double size, Action draw, bool mirrored = false) => At(x, y, 0, mirrored ? -size : size, size, draw);
}
