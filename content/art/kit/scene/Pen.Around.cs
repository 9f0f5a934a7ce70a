namespace KestroGames.Content;

partial class Pen
{
    /// <summary>Where a ground goes on beyond its edges, for wider and taller windows. The picture itself stays as it is, and does not pay for this.</summary>
    public void Around(double width, double height, Action draw)
    {
        var picture = SKRect.Create((float)width, (float)height);
        var view = Canvas.LocalClipBounds;
        // Skia tells a pixel more on each side, and the last one may be covered in part.
        float pixels = 2.5f / Math.Abs(Canvas.TotalMatrix.ScaleX);
        if (SKRect.Inflate(picture, pixels, pixels).Contains(view)) return;
        Canvas.Save();
        Canvas.ClipRect(picture, SKClipOperation.Difference);
        draw();
        Canvas.Restore();
    }

    /// <summary>A long level part of a ground beyond its end, coloured as <see cref="Cel"/> does there: light at the left, dark at the right.</summary>
    public void CelFurther(Shape part, bool atLeft, SKColor colour, double ink, double shade)
    {
        Ink(part, ink);
        Fill(part, atLeft ? colour.Light(.45) : colour.Shade(.35));
        Band(part, 0, -shade * .9, colour.Shade().Fade(.85));
        Band(part, 0, shade * .5, colour.Light().Fade(.75));
    }
}
