/*
 * Fills the rectangle with a repeating shader of the sprite's pixels, scaled and shifted so that
 * the chosen part fits it exactly, and leaves the unchanged whole picture to the base class.
 */
namespace KestroGames.Engine;

/// <summary>A picture whose part can be moved and repeated.</summary>
public class RawImage : Image
{
    static readonly SKPaint paint = new();

    Area uvRect = new(0, 0, 1, 1);

    /// <summary>Shown part in fractions of the picture, y upwards; beyond 0 to 1 it repeats.</summary>
    public Area UVRect
    {
        get => uvRect;
        set
        {
            if (uvRect == value) return;
            uvRect = value;
            MarkDirty();
        }
    }

    protected internal override void Draw(in Drawing drawing)
    {
        if (uvRect == new Area(0, 0, 1, 1))
        {
            base.Draw(drawing);
            return;
        }
        if (ShownSprite is not { } shown || uvRect.Width == 0 || uvRect.Height == 0) return;
        // The size of one full picture: 200 units showing a width of 2 give tiles of 100.
        var whole = drawing.Size / uvRect.Size;
        if (Pixels.Of(shown, MathF.Min(1, drawing.CanvasScale * MathF.Max(whole.X / shown.Size.X, whole.Y / shown.Size.Y))) is not { } pixels) return;
        var tint = Color * StateTint;
        // The canvas counts y downwards, so the shift starts from the part's top edge: a top of
        // 0.5 moves the picture up by half its height.
        var place = new SKMatrix(whole.X / pixels.Width, 0, -uvRect.X * whole.X, 0, whole.Y / pixels.Height, (uvRect.Top - 1) * whole.Y, 0, 0, 1);
        using var tiles = pixels.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, new SKSamplingOptions(SKFilterMode.Linear), place);
        paint.Shader = tiles;
        paint.Color = SKColors.White.WithAlpha((byte)(Math.Clamp(tint.A * RenderAlpha * drawing.Alpha, 0, 1) * 255));
        paint.ColorFilter = ColorMatrix.Join(DrawnMaterial()?.Colors, ColorMatrix.Tint(tint))?.Filter;
        drawing.Canvas.DrawRect(0, 0, drawing.Size.X, drawing.Size.Y, paint);
        // The paint is shared by all instances and must not keep a shader that is disposed on
        // return.
        paint.Shader = null;
    }
}
