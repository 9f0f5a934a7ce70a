namespace KestroGames.Content;

/// <summary>A parchment tile with the picture's name, so that features never wait for art.</summary>
sealed class MissingArt : Painter
{
    public static readonly MissingArt Painter = new();

    [ThreadStatic] static bool asked;

    /// <summary>Whether somebody draws this picture, found out by drawing it tiny.</summary>
    public static bool IsMissing(string name)
    {
        const float Scale = 1 / 32f;
        var painter = For(new(name));
        asked = painter == Painter;
        if (!asked) painter.Picture(new(name), Scale).Dispose();
        return asked;
    }

    public override SKSizeI Size(ArtName name) => new(256, 256);

    public override void Paint(SKCanvas canvas, ArtName name)
    {
        asked = true;
        const float TextSize = 26, LineHeight = 32;
        var pen = new Pen(canvas);
        pen.Cel(Forms.RoundBox(10, 10, 236, 236, 18), Tone.Parchment);
        using var font = new SKFont(SKTypeface.Default, TextSize);
        using var paint = new SKPaint { Color = Tone.Ink, IsAntialias = true };
        string[] lines = name.Full.Split('/', '_');
        for (var i = 0; i < lines.Length; i++)
            canvas.DrawText(lines[i], 128, 138 + (i - (lines.Length - 1) / 2f) * LineHeight, SKTextAlign.Center, font, paint);
    }
}
