/*
 * Draws a button's states by two paths. Pointer handlers call DoKestroTransition, which tints the
 * graphic or swaps the sprite at once, and sinks label and icon while pressed. DoStateTransition,
 * overridden from the base button, keeps label colour, icon and disabled sprite in line with
 * IsInteractable. OnPointerClick holds back the first click of a confirmation button and lets the
 * next one through, until ResetConfirmation starts that over. Label and icon are looked up on
 * first use and then kept.
 */
namespace KestroGames.Core.UI;

/// <summary>The button of every screen: shows its states at once, colours its label, can ask for a second click, and sounds.</summary>
public class KestroButton : Button
{
    protected const float NonInteractableIconAlpha = 0.3f;
    const float ReleaseVolume = 0.45f;
    /// <summary>A pressed face lies deeper, and takes label and icon along.</summary>
    const float PressedDepth = 5;

    /// <summary>Shared by all; the start-up fills them.</summary>
    public static AudioClip? ClickSound { get; set; }
    public static Color StandardColor { get; set; } = FirstStandardColor;
    public static Color DisabledColor { get; set; } = FirstDisabledColor;
    public static Color RedColor { get; set; } = FirstRedColor;

    /// <summary>
    /// Computed on each read instead of stored, so the static initialisers above get real colours
    /// whatever their order, and Forget can read them again.
    /// </summary>
    static Color FirstStandardColor => new(240 / 255f, 192 / 255f, 66 / 255f);
    static Color FirstDisabledColor => new(64 / 255f, 136 / 255f, 161 / 255f);
    static Color FirstRedColor => new(205 / 255f, 17 / 255f, 22 / 255f);

    LocaText? text;
    Image? icon;
    /// <summary>
    /// The search flags tell "not looked yet" from "looked and found none", so a button without
    /// label or icon is searched only once.
    /// </summary>
    bool textSearched, iconSearched, isSunk;
    KestroSelectableCursorHelper<KestroButton>? cursor;

    /// <summary>The first click only asks for confirmation.</summary>
    public bool IsConfirmationButton { get; set; }
    public bool PlayClickSound { get; set; } = true;
    public bool HandleCursor { get; set; } = true;
    public Sprite? IconEnabledSprite { get; set; }
    public Sprite? IconDisabledSprite { get; set; }
    public UIEvent OnRightClick { get; set; } = new();
    /// <summary>Leaves label and icon as they are while disabled.</summary>
    public bool NoChildDisabledState { get; set; }
    public List<HighlightedImage> HighlightedImages { get; set; } = [];
    public bool CallActionsWhenNotInteractable { get; set; } = true;

    public Action? OnEnterAction { get; set; }
    public Action? OnExitAction { get; set; }

    /// <summary>The next click acts: a confirmation was asked for.</summary>
    public bool ConfirmText { get; set; }

    /// <summary>Called when a first click has asked for confirmation.</summary>
    public Action? OnAskAction { get; set; }

    public RectTransform RectTransform => Rect;

    /// <summary>The first label in the button or below it.</summary>
    public LocaText? Text
    {
        get
        {
            if (textSearched) return text;
            textSearched = true;
            return text = Object.GetBelow<LocaText>(inactiveToo: true);
        }
        set
        {
            text = value;
            // Counts as searched even when null is set, so the getter will not look up a label
            // again.
            textSearched = true;
        }
    }

    /// <summary>The first image below the button.</summary>
    public Image? Icon
    {
        get
        {
            if (iconSearched) return icon;
            iconSearched = true;
            // The search can also return the image on the button's own object, which is its face
            // and not an icon, so that one is skipped.
            return icon = Object.GetAllBelow<Image>(inactiveToo: true).FirstOrDefault(i => i.Object != Object);
        }
    }

    public override bool Interactable
    {
        get => base.Interactable;
        set
        {
            // Images added to the list later learn of the state only when this is next set.
            foreach (var image in HighlightedImages) image.DisableHighlighting = !value;
            base.Interactable = value;
        }
    }

    bool HasBothIcons => IconEnabledSprite != null && IconDisabledSprite != null;

    /// <summary>Gives it the pictures of another role, such as "panel/button/mushrooms".</summary>
    public void SetFace(string picture)
    {
        if (Image is not { } image || image.Picture == picture) return;
        image.Picture = picture;
        Sprites = SpriteBlock.Named(picture);
        ForceStateUpdate();
    }

    /// <summary>After a change of what the button shows.</summary>
    public void ForceStateUpdate()
    {
        // Goes back to the normal look even if the pointer is over the button; the highlight
        // returns with the next pointer event.
        DoKestroTransition(IsInteractable ? SelectionState.Normal : SelectionState.Disabled);
        SetTextColor();
    }

    /// <summary>Takes back the question for a second click, and shows the usual caption again.</summary>
    public void ResetConfirmation(string textID)
    {
        ConfirmText = false;
        Text?.TextID = textID;
        SetTextColor();
    }

    /// <summary>
    /// Disabled overrides whatever state is asked for, so callers need not check first. Selected is
    /// ignored on an interactable button, which leaves the last look standing. With Transition.None
    /// no case matches and nothing changes.
    /// </summary>
    public void DoKestroTransition(SelectionState state)
    {
        if (!IsInteractable) state = SelectionState.Disabled;
        if (state == SelectionState.Selected) return;
        switch (Transition)
        {
            case Transition.ColorTint when TargetGraphic is { } graphic:
                var color = Colors.Of(state);
                // The multiplier scales alpha too, not only the three colours.
                graphic.StateTint = new(color.R * Colors.Multiplier, color.G * Colors.Multiplier, color.B * Colors.Multiplier, color.A * Colors.Multiplier);
                graphic.MarkDirty();
                break;
            case Transition.SpriteSwap when Image is { } image:
                image.OverrideSprite = Sprites.Of(state);
                Sink(state == SelectionState.Pressed);
                break;
        }
    }

    void Sink(bool sunk)
    {
        // The moves are relative, so each sinking must be matched by one rise: -5, then +5 brings
        // the label back to its place. Without this check a repeated Pressed would push it down
        // twice.
        if (isSunk == sunk) return;
        isSunk = sunk;
        var way = new Vector2(0, sunk ? -PressedDepth : PressedDepth);
        if (Text is { } label) label.Rect.AnchoredPosition += way;
        if (Icon is { } image) image.Rect.AnchoredPosition += way;
    }

    public void SetTextColor()
    {
        if (Text is not { } label || Transition != Transition.SpriteSwap || NoChildDisabledState) return;
        // Disabled wins over the red of an open confirmation, and red over the standard colour.
        label.Color = !IsInteractable ? DisabledColor : IsConfirmationButton && ConfirmText ? RedColor : StandardColor;
    }

    /// <summary>
    /// For sprite swaps this only puts on or takes off the disabled sprite; the highlighted and
    /// pressed ones come from the pointer handlers and are left alone here.
    /// </summary>
    protected override void DoStateTransition(SelectionState state, bool instant)
    {
        if (Transition == Transition.None) return;
        SetTextColor();
        ShowIconState(state);
        if (Transition == Transition.ColorTint) DoKestroTransition(state);
        if (Transition != Transition.SpriteSwap || Image is not { } image) return;
        // The null test keeps a button that has no disabled sprite, and no override, from counting
        // as showing it.
        bool showsDisabled = image.OverrideSprite != null && image.OverrideSprite == Sprites.Disabled;
        if (IsInteractable && showsDisabled) image.OverrideSprite = null;
        else if (!IsInteractable && !showsDisabled) image.OverrideSprite = Sprites.Disabled;
    }

    void ShowIconState(SelectionState state)
    {
        if (Icon is not { } image) return;
        // Two icon sprites take precedence over fading. An icon that is itself the target graphic
        // goes through the button's transition instead, and any other fades to 0.3 alpha while
        // disabled.
        if (HasBothIcons && !NoChildDisabledState) image.Sprite = IsInteractable ? IconEnabledSprite : IconDisabledSprite;
        else if (HasBothIcons) return;
        else if (image == TargetGraphic) DoKestroTransition(state);
        else if (!NoChildDisabledState) image.SetAlpha(IsInteractable ? 1 : NonInteractableIconAlpha);
    }

    // ---- pointer

    public override void OnPointerEnter(PointerEvent e)
    {
        foreach (var image in HighlightedImages) image.OnPointerEnter(e);
        if (HandleCursor) cursor?.OnPointerEnter();
        DoKestroTransition(SelectionState.Highlighted);
        base.OnPointerEnter(e);
        // By default these actions also run on a disabled button, for instance to explain it;
        // clear CallActionsWhenNotInteractable to stop that.
        if (IsInteractable || CallActionsWhenNotInteractable) OnEnterAction?.Invoke();
    }

    public override void OnPointerExit(PointerEvent e)
    {
        foreach (var image in HighlightedImages) image.OnPointerExit(e);
        DoKestroTransition(SelectionState.Normal);
        if (HandleCursor) cursor?.OnPointerExit();
        base.OnPointerExit(e);
        if (IsInteractable || CallActionsWhenNotInteractable) OnExitAction?.Invoke();
    }

    public override void OnPointerDown(PointerEvent e)
    {
        DoKestroTransition(SelectionState.Pressed);
        base.OnPointerDown(e);
    }

    public override void OnPointerUp(PointerEvent e)
    {
        // Sounds on the release, ahead of the click handling, so a confirmation button sounds for
        // its question too.
        if (PlayClickSound && IsInteractable) SoundPlayer.Play(ClickSound, SoundType.Effect, ReleaseVolume);
        base.OnPointerUp(e);
        // A release away from the button must not leave it highlighted.
        DoKestroTransition(IsUnderPointer ? SelectionState.Highlighted : SelectionState.Normal);
    }

    public override void OnPointerClick(PointerEvent e)
    {
        foreach (var image in HighlightedImages) image.OnPointerClick(e);
        DoKestroTransition(SelectionState.Highlighted);
        // A right click is used up here only if OnRightClick reports template listeners; otherwise
        // it goes on below like any other click.
        if (e.PointerId == PointerEvent.Right && OnRightClick.HasTemplateListeners)
        {
            OnRightClick.Invoke();
            return;
        }
        // ConfirmText is not cleared after the second click, so later clicks act at once until
        // ResetConfirmation is called. A disabled button never asks, and leaves the click to the
        // base class.
        if (ConfirmText || !IsConfirmationButton || !IsInteractable)
        {
            base.OnPointerClick(e);
            return;
        }
        ConfirmText = true;
        OnAskAction?.Invoke();
        if (Text is not { } label) return;
        // Writes the text directly and leaves TextID alone; ResetConfirmation sets the ID to bring
        // the caption back.
        label.Text = LocaProvider.Localize("button_confirm");
        label.Color = RedColor;
    }

    /// <summary>Keys never lead to or from these buttons.</summary>
    public override Selectable? FindNeighbour(Vector2 direction) => null;

    /// <summary>
    /// Made only at start, hence the null checks on cursor in the pointer handlers.
    /// </summary>
    protected override void OnStart() => cursor = new(this);

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // Raises label and icon again if the button is switched off while pressed, as no release
        // may follow.
        DoKestroTransition(SelectionState.Normal);
    }

    public static void Forget()
    {
        ClickSound = null;
        StandardColor = FirstStandardColor;
        DisabledColor = FirstDisabledColor;
        RedColor = FirstRedColor;
    }
}
