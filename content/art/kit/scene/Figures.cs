namespace KestroGames.Content;

/// <summary>People and animals in a place.</summary>
static class Figures
{
    /// <summary>A finished figure with its origin at the point.</summary>
    public static void Figure(this Pen pen, Figure figure, double x, double y, double size, bool mirrored = false)
    {
        var matrix = pen.Canvas.TotalMatrix;
        double scale = Math.Sqrt(Math.Abs(matrix.ScaleX * matrix.ScaleY - matrix.SkewX * matrix.SkewY));
        pen.Canvas.Save();
        pen.Canvas.Translate((float)x, (float)y);
        pen.Canvas.Scale((float)(mirrored ? -1 / scale : 1 / scale), (float)(1 / scale)); // a figure is composed at its final size
        figure.Draw(pen.Canvas, (float)(size * scale));
        pen.Canvas.Restore();
    }
}
