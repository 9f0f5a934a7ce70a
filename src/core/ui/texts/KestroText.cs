namespace KestroGames.Core.UI;

/// <summary>The text of every screen.</summary>
public class KestroText : RichText
{
    /// <summary>After every change through <see cref="Text"/>.</summary>
    public Action? TextUpdated { get; set; }

    /// <summary>The rectangle takes the size of its text.</summary>
    public bool ResizeToContent { get; set; }

    public string Text
    {
        get => Markup;
        set
        {
            Markup = value;
            UpdateText();
        }
    }

    public void UpdateText()
    {
        if (ResizeToContent) Rect.SetSize(PreferredSize());
        TextUpdated?.Invoke();
    }

    public void TakeStyleOf(KestroText other)
    {
        FontSize = other.FontSize;
        Color = other.Color;
        LowerColor = other.LowerColor;
        OutlineColor = other.OutlineColor;
        OutlineWidth = other.OutlineWidth;
    }

    public void SetFontSizeRange(float minSize, float maxSize)
    {
        MinSize = minSize;
        MaxSize = maxSize;
        AutoSize = true;
    }
}
