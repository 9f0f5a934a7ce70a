/*
 * Narrows the canvas clip to the filled share of an image, by a rectangle for straight directions
 * and by a wedge for turning ones. The caller must save and restore the canvas, as the clip stays
 * on it.
 */
namespace KestroGames.Engine;

/// <summary>The part of an image that is seen while it fills.</summary>
static class FillShape
{
    public static void Clip(SKCanvas canvas, Image image, Vector2 size)
    {
        float share = Math.Clamp(image.FillAmount, 0, 1);
        switch (image.Fill)
        {
            // Only the moving edge cuts at the share; the other sides lie a full size outside the
            // image.
            case FillDirection.LeftToRight: canvas.ClipRect(new(-size.X, -size.Y, size.X * share, size.Y * 2)); break;
            case FillDirection.RightToLeft: canvas.ClipRect(new(size.X * (1 - share), -size.Y, size.X * 2, size.Y * 2)); break;
            case FillDirection.BottomToTop: canvas.ClipRect(new(-size.X, size.Y * (1 - share), size.X * 2, size.Y * 2)); break;
            case FillDirection.TopToBottom: canvas.ClipRect(new(-size.X, -size.Y, size.X * 2, size.Y * share)); break;
            default:
                using (var wedge = Wedge(size, image.Fill == FillDirection.Clockwise ? share : -share)) canvas.ClipPath(wedge, antialias: true);
                break;
        }
    }

    /// <summary>From the top around the middle, wide enough to cover the corners.</summary>
    static SKPath Wedge(Vector2 size, float turn)
    {
        float reach = size.Length();
        using var path = new SKPathBuilder();
        path.MoveTo(size.X / 2, size.Y / 2);
        // Starts at the top, and a negative turn runs counterclockwise. Skia takes sweeps modulo
        // 360, so a full share stops at 359.9 rather than collapsing to nothing.
        path.ArcTo(new SKRect(size.X / 2 - reach, size.Y / 2 - reach, size.X / 2 + reach, size.Y / 2 + reach), -90, turn * 359.9f, false);
        path.Close();
        return path.Detach();
    }
}
