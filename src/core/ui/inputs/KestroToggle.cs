/*
 * Colours a toggle's label by its state and shows hovering and pressing through the label's
 * opacity and, under a sprite swap, the image. OnWake subscribes OnStateChanged to Changed, and
 * OnDestroyed takes it off again. The pointer handlers end in Show; under a sprite swap, enter, up
 * and down skip the base handlers and the sprite is set here alone. A colour comes from the
 * toggle's own override or else the shared default, and is read only when OnStateChanged runs.
 */
namespace KestroGames.Core.UI;

/// <summary>The on and off switch of every screen. Its resting look under a sprite swap lies in the slot for "disabled".</summary>
public class KestroToggle : Toggle
{
    const float HoveredTextAlpha = 0.7f;

    /// <summary>Shared by all; the start-up fills them.</summary>
    public static Color DefaultToggleOnColor { get; set; } = FirstOnColor;
    public static Color DefaultToggleOffColor { get; set; } = Color.White;

    /// <summary>
    /// Computed at each read, so the initializer above can use it whatever the order of static
    /// members.
    /// </summary>
    static Color FirstOnColor => new(1, 235 / 255f, 4 / 255f);

    KestroText? text;
    /// <summary>
    /// Tells "not searched yet" from "searched and none found", so a toggle without a label
    /// searches only once. A label added after that search is not noticed.
    /// </summary>
    bool textSearched;
    KestroSelectableCursorHelper<KestroToggle>? cursor;

    /// <summary>All four parts at 0 counts as not set.</summary>
    public Color OverrideDefaultToggleOnColor { get; set; }
    public Color OverrideDefaultToggleOffColor { get; set; }

    /// <summary>Never changes the label's colour.</summary>
    public bool KeepTextColor { get; set; }

    /// <summary>A number that the owner keeps here.</summary>
    public float Value { get; set; }

    public RectTransform RectTransform => Rect;

    /// <summary>The first label in the toggle or below it.</summary>
    public KestroText? Text
    {
        get
        {
            if (textSearched) return text;
            textSearched = true;
            return text = Object.GetBelow<KestroText>(inactiveToo: true);
        }
    }

    public Color ToggleTextOnColor
    {
        get => OverrideDefaultToggleOnColor == default ? DefaultToggleOnColor : OverrideDefaultToggleOnColor;
        set
        {
            OverrideDefaultToggleOnColor = value;
            // Applies the new colour at once, without waiting for the next switch.
            OnStateChanged(IsOn);
        }
    }

    public Color ToggleTextOffColor
    {
        get => OverrideDefaultToggleOffColor == default ? DefaultToggleOffColor : OverrideDefaultToggleOffColor;
        set
        {
            OverrideDefaultToggleOffColor = value;
            OnStateChanged(IsOn);
        }
    }

    [Names(NameKind.Text)]
    public string TextID
    {
        set
        {
            // A LocaText receives the ID itself. A plain label receives only the text localized
            // now, and nothing here repeats that after a change of language.
            if (Text is LocaText label) label.TextID = value;
            else if (Text is { } plain) plain.Text = LocaProvider.Localize(value);
        }
    }

    public void OnStateChanged(bool value)
    {
        // The label's own alpha is kept, so switching while hovered changes the colour but leaves
        // the fade at 0.7.
        if (!KeepTextColor && Text is { } label) label.Color = (value ? ToggleTextOnColor : ToggleTextOffColor).WithAlpha(label.Color.A);
    }

    public void SetTextAlpha(float alpha)
    {
        if (Text is { } label) label.SetAlpha(alpha);
    }

    public override void OnPointerEnter(PointerEvent e)
    {
        if (Transition != Transition.SpriteSwap) base.OnPointerEnter(e);
        ShowHovered();
    }

    public override void OnPointerUp(PointerEvent e)
    {
        if (Transition != Transition.SpriteSwap) base.OnPointerUp(e);
        ShowHovered();
    }

    public override void OnPointerDown(PointerEvent e)
    {
        if (Transition != Transition.SpriteSwap) base.OnPointerDown(e);
        cursor?.OnPointerEnter();
        Show(Sprites.Pressed, 1);
    }

    public override void OnPointerExit(PointerEvent e)
    {
        cursor?.OnPointerExit();
        // The base handler runs even under a sprite swap, so the resting sprite is set after it to
        // have the last word.
        base.OnPointerExit(e);
        Show(Sprites.Disabled, 1);
    }

    protected override void OnWake()
    {
        Changed.AddListener(OnStateChanged);
        OnStateChanged(IsOn);
        SetTextAlpha(1);
        cursor = new(this);
        base.OnWake();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Picks up shared default colours that changed since the last call, and the next line
        // brings a label left faded by hovering back to full opacity.
        OnStateChanged(IsOn);
        SetTextAlpha(1);
    }

    protected override void OnDestroyed()
    {
        Changed.RemoveListener(OnStateChanged);
        base.OnDestroyed();
    }

    void ShowHovered()
    {
        cursor?.OnPointerEnter();
        Show(Sprites.Highlighted, HoveredTextAlpha);
    }

    void Show(Sprite? sprite, float textAlpha)
    {
        if (Transition == Transition.SpriteSwap && Image != null) Image.Sprite = sprite;
        // A toggle that can't be used keeps its text opacity, though its sprite still follows the
        // pointer.
        if (IsInteractable) SetTextAlpha(textAlpha);
    }

    /// <summary>
    /// Restores the shared colours only; existing toggles keep their look until OnStateChanged next
    /// runs on them.
    /// </summary>
    static void Forget()
    {
        DefaultToggleOnColor = FirstOnColor;
        DefaultToggleOffColor = Color.White;
    }
}
