namespace KestroGames.Engine;

/// <summary>The picture up to a first value, and fainter up to a second one.</summary>
sealed class Bar : Effect
{
    const float Faint = 0.5f;

    public override void Draw(in Drawing drawing, in Picture picture, Material material)
    {
        float value = material.GetFloat("_Value");
        float second = material.GetFloat("_SecondaryBar") > 0 ? material.GetFloat("_Value2") : 0;
        var seen = picture with { Alpha = picture.Alpha * Math.Clamp(material.GetFloat("_Alpha"), 0, 1) };
        DrawPart(drawing, seen, 0, value);
        DrawPart(drawing, seen with { Alpha = seen.Alpha * Faint }, MathF.Max(0, value), second);
    }
}

/// <summary>Strips of colour from left to right. Each begins at the largest position so far, so one that lies behind another is not seen.</summary>
sealed class Strips : Effect
{
    const int Count = 6;

    public override void Draw(in Drawing drawing, in Picture picture, Material material)
    {
        float start = 0;
        for (int i = 1; i <= Count; i++)
        {
            float end = MathF.Max(start, i + 1 < Count ? material.GetFloat($"_Pos{i + 1}") : 1);
            DrawPart(drawing, picture.Tinted(material.GetColor($"_Color{i}")), start, MathF.Min(1, end));
            start = end;
        }
    }
}

/// <summary>A number of two digits over the picture.</summary>
sealed class Digits : Effect
{
    const float Height = 0.62f, Baseline = 0.72f;

    static readonly SKPaint paint = new() { IsAntialias = true };

    public override void Draw(in Drawing drawing, in Picture picture, Material material)
    {
        SpritePainter.Draw(drawing, picture);
        int value = Math.Max(0, (int)material.GetFloat("_Value"));
        using var font = new SKFont(Font.Bold.Face.Typeface, drawing.Size.Y * Height) { Subpixel = true };
        paint.Color = material.GetColor("_Color").ToSkia(picture.Alpha);
        drawing.Canvas.DrawText($"{value:00}", drawing.Size.X / 2, drawing.Size.Y * Baseline, SKTextAlign.Center, font, paint);
    }
}
