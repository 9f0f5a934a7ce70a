namespace KestroGames.Core.UI;

public class ToolTipPlain : AToolTipView
{
    public override ToolTipType Type => ToolTipType.Plain;

    public override void UpdateContentSize(Vector2 maxSizeOverride)
    {
        CalculateMaxSize(maxSizeOverride);
        // Upright, the widest text would push the edge beyond the frame.
        if (Rect.Parent is { } frame) maxSize.X = MathF.Min(maxSize.X, frame.Size.X - Spacing.X);
        var size = Vector2.Min(maxSize, Measure(text, maxSize)) + Spacing;
        SetSize(size.X, size.Y);
    }
}
