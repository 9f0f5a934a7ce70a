/*
 * Holds the background and main text that tool tip views share, with the size limit, the measuring
 * and the fade that subclasses build on. ToolTipPool makes or reuses a view; ToolTip then fills in
 * its texts, calls UpdateContentSize, activates it and calls OnShow. From there UpdateVisibility
 * runs in each late update, on a countdown that the ToolTip owns, until the text is opaque. OnHide
 * empties the text, so the next user of a pooled view starts blank.
 */
namespace KestroGames.Core.UI;

/// <summary>What a tool tip looks like. Sizes itself to its texts within a limit.</summary>
public abstract class AToolTipView : Component
{
    const float FadeSpeed = 10;

    [Bound] protected Image background = null!;
    [Bound] protected LocaText text = null!;

    protected Vector2 maxSize;

    /// <summary>Room around the content.</summary>
    public virtual Vector2 Spacing { get; set; } = new(20);

    public LocaText Text => text;

    public abstract ToolTipType Type { get; }

    protected virtual Vector2 FixedMaxSize => ScreenManager.IsLandscape ? new(1500, 1000) : new(1200, 1200);

    public abstract void UpdateContentSize(Vector2 maxSizeOverride);

    /// <summary>Everything that fades in.</summary>
    protected virtual IEnumerable<Graphic> Parts => [background, text];

    /// <summary>
    /// An override can only narrow the limit: in landscape (2000, 400) gives 1500 by 400.
    /// </summary>
    public void CalculateMaxSize(Vector2 maxSizeOverride)
    {
        maxSize = FixedMaxSize;
        if (maxSizeOverride.X > 0) maxSize.X = MathF.Min(maxSize.X, maxSizeOverride.X);
        if (maxSizeOverride.Y > 0) maxSize.Y = MathF.Min(maxSize.Y, maxSizeOverride.Y);
    }

    public virtual void SetHeaderText(string headerTextID, bool useText) { }
    public virtual void SetIcon(Sprite? icon, bool isLeft, int size) { }

    public void OnShow()
    {
        foreach (var part in Parts)
        {
            part.Enabled = false;
            part.RenderAlpha = 0;
        }
    }

    public virtual void OnHide()
    {
        text.RemoveIndexSelection();
        text.RemoveValues();
        text.TextID = "";
    }

    public virtual void SetFontSizes() => SetFontSize(text, ScreenManager.IsLandscape ? 30 : 50);

    /// <summary>Waits until size and place have settled, then fades in.</summary>
    public void UpdateVisibility(ref int makeVisibleCountdown)
    {
        if (!text.Enabled)
        {
            // From a countdown of 2, the first call lowers it to 1, the second to 0 and enables
            // the parts, and the third begins the fade.
            if (makeVisibleCountdown <= 0) return;
            makeVisibleCountdown--;
            if (makeVisibleCountdown > 0) return;
            foreach (var part in Parts) part.Enabled = true;
            return;
        }
        // The main text can stand for the other parts, as they start at 0 together and take equal
        // steps.
        if (text.RenderAlpha >= 1) return;
        foreach (var part in Parts) part.RenderAlpha = Math.Clamp(part.RenderAlpha + FadeSpeed * Time.Delta, 0, 1);
    }

    protected static void SetFontSize(LocaText text, float size)
    {
        text.FontSize = size;
        if (text.AutoSize) text.MaxSize = size;
    }

    /// <summary>Puts a text below a header and beside an icon.</summary>
    protected static void Inset(LocaText text, float left, float top, float right) => text.Margins = new(left, top, right, text.Margins.W);

    protected static Vector2 Measure(LocaText text, Vector2 limit)
    {
        var margins = text.Margins;
        // Inset keeps the header's height and the icon's width in the margins; left on, the last
        // layout would count into the new size.
        text.Margins = default;
        var size = text.PreferredSize(limit);
        text.Margins = margins;
        return size;
    }

    protected void SetSize(float width, float height) => Rect.SetSize(new Vector2(MathF.Ceiling(width), MathF.Ceiling(height)));
}
