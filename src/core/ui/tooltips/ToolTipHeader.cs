/*
 * Stacks a header above the main text by measuring both and pushing the text down through its top
 * margin. The texts must be set before UpdateContentSize, as ToolTip does.
 */
namespace KestroGames.Core.UI;

public class ToolTipHeader : AToolTipView
{
    protected const float HeaderGap = 15;

    [Bound] protected LocaText header = null!;

    public override Vector2 Spacing { get; set; } = new(20, 25);
    public override ToolTipType Type => ToolTipType.Header;
    protected override IEnumerable<Graphic> Parts => [background, header, text];

    public override void SetHeaderText(string headerTextID, bool useText)
    {
        if (!useText)
        {
            header.TextID = headerTextID;
            return;
        }
        header.TextID = "";
        header.Text = headerTextID;
    }

    public override void UpdateContentSize(Vector2 maxSizeOverride)
    {
        CalculateMaxSize(maxSizeOverride);
        var head = Measure(header, maxSize);
        // The body may use only the height the header leaves: 960 of 1000 under a header of 40.
        var body = Measure(text, maxSize with { Y = maxSize.Y - head.Y });
        header.Rect.SetSize(1, head.Y);
        Inset(text, 0, head.Y + HeaderGap, 0);
        // The gap is not added separately, so Spacing.Y must cover it: 25 leaves 10 beyond the gap
        // of 15.
        SetSize(MathF.Min(maxSize.X, MathF.Max(head.X, body.X) + Spacing.X), MathF.Min(maxSize.Y, head.Y + body.Y + Spacing.Y));
    }

    public override void SetFontSizes()
    {
        base.SetFontSizes();
        SetFontSize(header, ScreenManager.IsLandscape ? 35 : 55);
    }

    public override void OnHide()
    {
        base.OnHide();
        header.TextID = "";
        // ToolTipPool sets the sizes only when it makes a view; this fits a reused one to the
        // current orientation.
        SetFontSizes();
    }
}
