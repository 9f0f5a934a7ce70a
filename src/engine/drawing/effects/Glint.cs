namespace KestroGames.Engine;

/// <summary>A slanted band of light that crosses the picture, in its shape. It rests beyond 1.25.</summary>
/// <param name="metal">What the picture is turned into first.</param>
sealed class Glint(ColorMatrix? metal = null) : Effect
{
    /// <summary>How far the band leans, as part of the height, and how it fades out to its sides.</summary>
    const float Slant = 0.35f;
    static readonly (float Width, float Alpha)[] layers = [(1, 0.25f), (0.6f, 0.3f), (0.25f, 0.35f)];
    static readonly ColorMatrix light = ColorMatrix.Flat(new(1, 0.97f, 0.85f));

    public override void Draw(in Drawing drawing, in Picture picture, Material material)
    {
        SpritePainter.Draw(drawing, metal == null ? picture : picture with { Colors = ColorMatrix.Join(metal, picture.Colors) });
        float place = material.GetFloat("_ShineLocation");
        float half = material.GetFloat("_ShineWidth") / 2;
        if (place + half + Slant < 0 || place - half - Slant > 1) return;
        foreach (var (width, alpha) in layers)
        {
            drawing.Canvas.Save();
            using (var band = Band(drawing.Size, place, half * width)) drawing.Canvas.ClipPath(band, antialias: true);
            SpritePainter.Draw(drawing, picture with { Colors = light, Alpha = picture.Alpha * alpha });
            drawing.Canvas.Restore();
        }
    }

    static SKPath Band(Vector2 size, float place, float half)
    {
        float lean = size.Y * Slant / 2;
        float left = (place - half) * size.X;
        float right = (place + half) * size.X;
        using var path = new SKPathBuilder();
        path.MoveTo(left + lean, 0);
        path.LineTo(right + lean, 0);
        path.LineTo(right - lean, size.Y);
        path.LineTo(left - lean, size.Y);
        path.Close();
        return path.Detach();
    }
}
