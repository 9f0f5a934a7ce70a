/*
 * Adds an icon in an upper corner to the header layout, with the header optional. SetIcon must run
 * before UpdateContentSize, because it stores the icon's size and the side margins that the
 * measuring and the final layout rely on; ToolTip.UpdateText sees to that.
 */
namespace KestroGames.Core.UI;

public class ToolTipIcon : ToolTipHeader
{
    /// <summary>Between icon and text, and between text and the far side.</summary>
    const float NearGap = 20, FarGap = 10;

    [Bound] Image icon = null!;

    int iconSize;
    bool hasHeader;

    public Vector2 IconSpacingLeft { get; set; } = new(10, -10);
    public Vector2 IconSpacingRight { get; set; } = new(-10, -10);

    public override Vector2 Spacing { get; set; } = new(40);
    public override ToolTipType Type => ToolTipType.Icon;
    protected override IEnumerable<Graphic> Parts => [background, header, text, icon];

    public override void SetHeaderText(string headerTextID, bool useText)
    {
        if (headerTextID == "") return;
        hasHeader = true;
        base.SetHeaderText(headerTextID, useText);
    }

    public override void SetIcon(Sprite? picture, bool isLeft, int size)
    {
        iconSize = size;
        icon.Sprite = picture;
        // Pivot and anchors share one upper corner, so the spacing counts from there: (10, -10)
        // leads inward from the left, (-10, -10) from the right.
        icon.Rect.Pivot = icon.Rect.AnchorMin = icon.Rect.AnchorMax = new(isLeft ? 0 : 1, 1);
        icon.Rect.SizeDelta = new(size);
        icon.Rect.AnchoredPosition = isLeft ? IconSpacingLeft : IconSpacingRight;
        // An icon of 100 on the left gives the texts a left margin of 120 and a right one of 10.
        float left = isLeft ? size + NearGap : FarGap;
        float right = isLeft ? FarGap : size + NearGap;
        Inset(header, left, header.Margins.Y, right);
        Inset(text, left, text.Margins.Y, right);
    }

    public override void UpdateContentSize(Vector2 maxSizeOverride)
    {
        CalculateMaxSize(maxSizeOverride);
        var room = maxSize with { X = maxSize.X - iconSize };
        var head = hasHeader ? Measure(header, room) : Vector2.Zero;
        var body = Measure(text, room with { Y = room.Y - head.Y });
        if (hasHeader) header.Rect.SetSize(1, head.Y);
        Inset(text, text.Margins.X, head.Y + HeaderGap, text.Margins.Z);
        // The icon sets a lower bound: at size 100 the view is at least 110 wide and 120 high.
        SetSize(
            MathF.Max(MathF.Max(head.X, body.X) + Spacing.X + iconSize, IconSpacingLeft.X + iconSize),
            MathF.Max(head.Y + body.Y + Spacing.Y, 2 * IconSpacingLeft.X + iconSize));
    }
}
