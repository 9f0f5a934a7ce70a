namespace KestroGames.Core.UI;

/// <summary>One view of the <see cref="FloatingTextManager"/>.</summary>
public class FloatingText : Component
{
    const float ImageSize = 180, ProclaimedScale = 1.7f, ProclaimedSeconds = 2.4f, ProclaimedFade = 3;

    /// <summary>Of a ribbon, at both sides of its text.</summary>
    const float RibbonEnds = 84;

    [Bound] LocaText text = null!;
    [Bound] Image image = null!;
    [Bound] Image ribbon = null!;
    [Bound] CanvasGroup canvasGroup = null!;

    /// <summary>Callers may change both after creation.</summary>
    public float MoveSpeedFactor { get; set; } = 1;
    public float FadeSpeedFactor { get; set; } = 1;

    /// <summary>What is left of the time before it begins to fade.</summary>
    public float HoldSeconds { get; set; }

    public LocaText Text => text;
    public Image Image => image;
    public RectTransform RectTransform => Rect;
    public bool HasValidReferences => !Destroyed && canvasGroup.IsAlive();
    public float Alpha { get => canvasGroup.Alpha; set => canvasGroup.Alpha = value; }

    public void Move(Vector2 offset) => Rect.AnchoredPosition += offset;

    /// <summary>For the outcome that a player has waited for: larger, and opaque until it has been read. Upright every text is large already.</summary>
    /// <param name="onRibbon">Upright, where no place is left without a picture.</param>
    public void Proclaim(bool onRibbon = false)
    {
        ribbon.Object.Active = onRibbon && ScreenManager.IsPortrait;
        ribbon.Rect.SetSize(0, text.Rect.Size.X + 2 * RibbonEnds);
        if (!ScreenManager.IsPortrait) Rect.LocalScale = new(ProclaimedScale);
        HoldSeconds = ProclaimedSeconds;
        FadeSpeedFactor = ProclaimedFade;
    }

    public void SetText(string textID, ValuesSelection values)
    {
        ShowText();
        text.Values = values.IsSet ? [values.SelectedValues!] : null;
        text.TextID = textID;
    }

    public void SetText(string readyText)
    {
        ShowText();
        text.TextID = "";
        text.Text = readyText;
    }

    public void SetSprite(Sprite sprite, float scaleFactor, Color color)
    {
        text.Object.Active = ribbon.Object.Active = false;
        image.Object.Active = true;
        image.Sprite = sprite;
        image.Color = color;
        image.Rect.SetSize(new Vector2(ImageSize * scaleFactor));
        Object.Active = true;
    }

    void ShowText()
    {
        ribbon.Object.Active = false;
        text.Color = Color.White;
        text.Object.Active = true;
        image.Object.Active = false;
        Object.Active = true;
    }
}
