namespace KestroGames.Engine;

/// <summary>Draws the tree, first child first.</summary>
public static class Renderer
{
    /// <summary>Draws all of <see cref="Main.Root"/> on a canvas as large as the window.</summary>
    public static void Draw(SKCanvas canvas)
    {
        canvas.ResetMatrix();
        canvas.Clear(SKColors.Black);
        float height = Device.WindowSize.Y;
        var flip = new Matrix3x2(1, 0, 0, -1, 0, height);
        Visit(Main.Root.Rect, canvas, flip, 1, new SKRect(0, 0, Device.WindowSize.X, height));
        canvas.ResetMatrix();
    }

    static void Visit(RectTransform rect, SKCanvas canvas, in Matrix3x2 flip, float alpha, SKRect clip)
    {
        if (!rect.Object.Active) return;
        var area = rect.Rect;
        var corner = new Matrix3x2(1, 0, 0, -1, area.X, area.Top) * rect.ToPixels * flip;
        var matrix = new SKMatrix(corner.M11, corner.M21, corner.M31, corner.M12, corner.M22, corner.M32, 0, 0, 1);
        var box = matrix.MapRect(new SKRect(0, 0, area.Width, area.Height));
        int restore = 0;
        foreach (var component in rect.Object.Components)
        {
            if (!component.Enabled) continue;
            if (component is CanvasGroup group) alpha = (group.IgnoreParent ? 1 : alpha) * Math.Clamp(group.Alpha, 0, 1);
            if (alpha <= 0) break;
            if (component is Mask mask)
            {
                if (restore == 0) restore = canvas.Save();
                canvas.SetMatrix(matrix);
                mask.Clip(canvas, area.Size);
                if (!mask.Inverted) clip.Intersect(box);
            }
            if (component is Graphic graphic && clip.IntersectsWithInclusive(box))
            {
                canvas.SetMatrix(matrix);
                float scale = MathF.Sqrt(MathF.Abs(corner.GetDeterminant()));
                graphic.Draw(new Drawing(canvas, area.Size, alpha, scale));
            }
        }
        if (alpha > 0)
            for (int i = 0; i < rect.Children.Count; i++)
                Visit(rect.Children[i], canvas, flip, alpha, clip);
        if (restore > 0) canvas.RestoreToCount(restore);
    }
}
