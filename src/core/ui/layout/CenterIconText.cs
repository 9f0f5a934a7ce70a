/*
 * Measures the visible icon and text and places them around the middle of its own rectangle. Setup
 * arranges at once, while enabling and a changed rectangle only mark the layout.
 */
namespace KestroGames.Core.UI;

/// <summary>Centres an icon and a text as one group. The one that comes first among their siblings stands on the left.</summary>
public class CenterIconText : Component, IArranges
{
    [Bound] Image icon = null!;
    [Bound] KestroText text = null!;

    public float Spacing { get; set; } = 5;
    public float Padding { get; set; } = 20;
    public Image Icon => icon;

    public void Setup(Sprite? newIcon, string newText, float spacing, float padding)
    {
        icon.Sprite = newIcon;
        text.Text = newText;
        Spacing = spacing;
        Padding = padding;
        Arrange();
    }

    public void SetColor(Color color)
    {
        SetIconColor(color);
        SetTextColor(color);
    }

    public void SetIconColor(Color color) => icon.Color = color;
    public void SetTextColor(Color color) => text.Color = color;

    public void Arrange()
    {
        if (icon == null || text == null) return;
        float iconWidth = icon.Object.Active ? icon.Rect.Size.X : 0;
        float textWidth = text.Object.Active ? MathF.Ceiling(text.PreferredSize().X) : 0;
        float lead = iconWidth > 0 && textWidth > 0 ? iconWidth + Spacing : iconWidth;
        // The text gives way, not the icon. With a width of 200, padding 20, an icon of 30,
        // spacing 5 and a text of 150, lead is 35 and 125 remain for the text; the group then runs
        // from -80 to 80, the icon at -80 and the text at -45.
        float shown = MathF.Max(0, MathF.Min(textWidth, Rect.Size.X - 2 * Padding - lead));
        float left = -(lead + shown) / 2;
        float right = -left;
        bool iconFirst = icon.Rect.SiblingIndex < text.Rect.SiblingIndex;
        if (iconWidth > 0) Place(icon.Rect, iconFirst ? left : right - iconWidth);
        if (shown <= 0) return;
        text.Rect.SetSize(0, shown);
        Place(text.Rect, iconFirst ? right - shown : left);
    }

    protected override void OnEnabled() => Rect.MarkLayout();
    protected override void OnRectChanged() => Rect.MarkLayout();

    static void Place(RectTransform rect, float x)
    {
        // With both anchors in the middle and the pivot on the left, x is the left edge counted
        // from the centre. Vertical values stay as they are.
        rect.AnchorMin = new(0.5f, rect.AnchorMin.Y);
        rect.AnchorMax = new(0.5f, rect.AnchorMax.Y);
        rect.Pivot = new(0, rect.Pivot.Y);
        rect.AnchoredPosition = new(x, rect.AnchoredPosition.Y);
    }
}
