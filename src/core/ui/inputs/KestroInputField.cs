namespace KestroGames.Core.UI;

/// <summary>The text entry of every form. Tab leads from one to the next.</summary>
public class KestroInputField : InputField
{
    static readonly List<KestroInputField> activeInputFields = [];
    static int switchedInFrame;

    /// <summary>Gets ID and text of a link that was released on.</summary>
    public static Action<string, string>? HandleLinkClick { get; set; }

    /// <summary>The field that is being edited.</summary>
    public static KestroInputField? ActiveInputField => activeInputFields.Find(f => f.IsFocused);

    [Bound] Image? backgroundImage;
    [Bound] LocaText? placeholderText;

    float blinkRate;
    bool focusOnEnable;

    public Sprite? NormalSprite { get; set; }
    /// <summary>While it has the focus.</summary>
    public Sprite? HoveredSprite { get; set; }
    public bool ForceShowScrollbar { get; set; }
    public LocaText? PlaceholderText => placeholderText;

    public static void ResetInputfieldList() => activeInputFields.Clear();

    /// <summary>Now, or when it next becomes visible. Never opens an on-screen keyboard.</summary>
    public void Focus()
    {
        if (Device.IsPhone) return;
        if (Object.ActiveInHierarchy) FocusInstantly();
        else focusOnEnable = true;
    }

    public void FocusInstantly()
    {
        if (!Object.ActiveInHierarchy) return;
        Activate();
        MoveCaretToEnd();
    }

    public void TriggerEndEdit() => EndEdited.Invoke(Text);
    public void ResetScrollPosition() => ScrollToStart();

    /// <summary>Moves the text, and the bar with it, to the start.</summary>
    public void ScrollUp()
    {
        if (VerticalBar is not { } bar) return;
        bar.Set(0, notify: false);
        bar.Changed.Invoke(0);
    }

    public override void OnSelect()
    {
        if (blinkRate > 0) CaretBlinkRate = blinkRate;
        if (backgroundImage != null && HoveredSprite != null) backgroundImage.Sprite = HoveredSprite;
        base.OnSelect();
    }

    public override void OnDeselect()
    {
        base.OnDeselect();
        blinkRate = CaretBlinkRate;
        CaretBlinkRate = 0;
        if (backgroundImage != null && NormalSprite != null) backgroundImage.Sprite = NormalSprite;
    }

    public override void OnPointerEnter(PointerEvent e)
    {
        base.OnPointerEnter(e);
        if (IsInteractable) CursorManager.SetText();
    }

    public override void OnPointerExit(PointerEvent e)
    {
        base.OnPointerExit(e);
        CursorManager.SetDefault();
    }

    public override void OnPointerUp(PointerEvent e)
    {
        base.OnPointerUp(e);
        if (TextComponent.LinkAt(e.Position) is { } link) HandleLinkClick?.Invoke(link.Id, link.Text);
    }

    protected override void OnWake()
    {
        base.OnWake();
        Placeholder ??= placeholderText;
        backgroundImage ??= Get<Image>();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        if (!activeInputFields.Contains(this)) activeInputFields.Add(this);
        Run(Settle());
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        if (VerticalBar is { } bar) bar.Object.Active = false;
    }

    /// <summary>Or the list would keep the whole screen that the field was on.</summary>
    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        activeInputFields.Remove(this);
    }

    protected override void OnUpdate()
    {
        if (IsFocused && !MultiLine && Input.WentUp(Key.Tab)) SwitchActiveInput();
    }

    protected override void OnLateUpdate()
    {
        base.OnLateUpdate();
        UpdateVerticalScrollbarVisibility();
    }

    /// <summary>Waits until everything that opens with the field has its place.</summary>
    IEnumerable<Wait> Settle()
    {
        yield return Wait.FrameEnd;
        if (!focusOnEnable) yield break;
        focusOnEnable = false;
        FocusInstantly();
    }

    void UpdateVerticalScrollbarVisibility()
    {
        if (VerticalBar is not { } bar) return;
        bool wanted = ForceShowScrollbar || bar.Size < 1;
        if (bar.Object.Active == wanted) return;
        if (!wanted || ForceShowScrollbar) ScrollUp();
        bar.Object.Active = wanted;
    }

    void SwitchActiveInput()
    {
        // The next field is asked in the same frame, with the same key.
        if (switchedInFrame == Time.Frame) return;
        switchedInFrame = Time.Frame;
        // Below a dialog or the chat lie others.
        var screen = Object.GetAbove<AScreen>();
        var fields = activeInputFields.Where(f => f.Running && !f.ReadOnly && f.Object.GetAbove<AScreen>() == screen).ToList();
        if (fields.Count > 0) fields[(fields.IndexOf(this) + 1) % fields.Count].FocusInstantly();
    }

    static void Forget()
    {
        activeInputFields.Clear();
        switchedInFrame = 0;
        HandleLinkClick = null;
    }
}
