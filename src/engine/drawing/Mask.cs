namespace KestroGames.Engine;

/// <summary>Clips its children to its rectangle, turned or not, or to its sprite's shape. Pointer hits obey it.</summary>
public class Mask : Component
{
    static readonly SKPaint layer = new(), keeping = new() { BlendMode = SKBlendMode.DstIn }, cutting = new() { BlendMode = SKBlendMode.DstOut };

    Sprite? shape;
    bool inverted;
    float fade;

    /// <summary>The shape; none means the rectangle.</summary>
    public Sprite? Shape
    {
        get => shape;
        set
        {
            shape = value;
            Main.MarkDirty();
        }
    }

    /// <summary>Cuts a hole instead.</summary>
    public bool Inverted
    {
        get => inverted;
        set
        {
            inverted = value;
            Main.MarkDirty();
        }
    }

    /// <summary>So many units above the lower edge the children fade out. Only without a shape.</summary>
    public float Fade
    {
        get => fade;
        set
        {
            if (fade == value) return;
            fade = value;
            Main.MarkDirty();
        }
    }

    /// <summary>The children are drawn by themselves first, and cut at the <see cref="End"/>.</summary>
    internal bool IsLayered => shape != null || fade > 0;

    /// <summary>Whether the pointer reaches the children there.</summary>
    public virtual bool Lets(Vector2 screenPoint) => IsInside(screenPoint) != inverted;

    /// <summary>Begins the clip; the caller restores the canvas after <see cref="End"/>.</summary>
    internal void Begin(SKCanvas canvas, Vector2 size)
    {
        var place = new SKRect(0, 0, size.X, size.Y);
        if (shape != null && inverted)
        {
            canvas.SaveLayer(layer);
            return;
        }
        if (IsLayered) canvas.SaveLayer(place, layer);
        else canvas.Save();
        // A clip at whole pixels is much faster than one that softens its edges.
        // The shape cuts only pixels that it covers wholly: at the others a line would stay.
        var matrix = canvas.TotalMatrix;
        if (matrix is { SkewX: 0, SkewY: 0 })
        {
            place = matrix.MapRect(place);
            place = shape == null ? SKRectI.Round(place) : SKRectI.Floor(place, inwards: true);
            canvas.ResetMatrix();
        }
        else if (shape != null) place.Inflate(-1 / matrix.MapRadius(1), -1 / matrix.MapRadius(1));
        canvas.ClipRect(place, inverted ? SKClipOperation.Difference : SKClipOperation.Intersect, antialias: matrix.SkewX != 0 && shape == null);
        canvas.SetMatrix(matrix);
    }

    /// <summary>Cuts what was drawn into the shape.</summary>
    internal void End(SKCanvas canvas, Vector2 size, float scale)
    {
        if (shape == null)
        {
            using var shader = SKShader.CreateLinearGradient(new(0, size.Y - fade), new(0, size.Y),
                [SKColors.Black, SKColors.Transparent], SKShaderTileMode.Clamp);
            using var fading = new SKPaint { Shader = shader, BlendMode = SKBlendMode.DstIn };
            canvas.DrawRect(0, 0, size.X, size.Y, fading);
            return;
        }
        if (Pixels.Of(shape, scale * size.X / shape.Size.X) is not { } pixels) return;
        canvas.DrawImage(pixels, new SKRect(0, 0, size.X, size.Y), new SKSamplingOptions(SKFilterMode.Linear), inverted ? cutting : keeping);
    }

    bool IsInside(Vector2 screenPoint)
    {
        if (!Rect.ToLocal(screenPoint, out var point)) return false;
        var area = Rect.Rect;
        if (!area.Contains(point)) return false;
        if (shape == null || Pixels.Of(shape, 0.125f) is not { } pixels) return true;
        using var seen = pixels.PeekPixels();
        int x = (int)((point.X - area.X) / area.Width * (pixels.Width - 1));
        int y = (int)((area.Top - point.Y) / area.Height * (pixels.Height - 1));
        return seen == null || seen.GetPixelColor(x, y).Alpha > 127;
    }
}
