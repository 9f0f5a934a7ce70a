namespace KestroGames.Core.UI;

public class ToolTipPlain : AToolTipView
{
    public override ToolTipType Type => ToolTipType.Plain;

    public override void UpdateContentSize(Vector2 maxSizeOverride)
    {
        CalculateMaxSize(maxSizeOverride);
        var size = Vector2.Min(maxSize, Measure(text, maxSize)) + Spacing;
        SetSize(size.X, size.Y);
    }
}
