/*
 * Switches between on and off when clicked, shows a mark while on and raises Changed. Clicks and
 * IsOn both go through Set, which writes the state and the mark, then turns to the group, then to
 * the listeners. OnEnabled joins the group and OnDisabled leaves it, so a disabled toggle is not
 * turned off by the others.
 */
namespace KestroGames.Engine;

/// <summary>Can be clicked anywhere in its rectangle, the label included.</summary>
public class Toggle : Selectable, IClick, IHitArea
{
    bool isOn;
    ToggleGroup? group;
    Graphic? mark;

    public bool IsOn { get => isOn; set => Set(value, true); }

    /// <summary>Seen while on.</summary>
    public Graphic? Mark
    {
        get => mark;
        set
        {
            mark = value;
            ShowMark();
        }
    }

    public ToggleGroup? Group
    {
        get => group;
        set
        {
            group?.Leave(this);
            group = value;
            // Until it runs, the toggle only remembers its group; OnEnabled joins it later.
            if (Running) group?.Join(this);
        }
    }

    public UIEvent<bool> Changed { get; set; } = new();

    public bool Hits(Vector2 screenPoint) => Rect.ContainsScreenPoint(screenPoint);

    public virtual void Set(bool value, bool notify)
    {
        if (isOn == value) return;
        isOn = value;
        ShowMark();
        // The state is already written, so listeners of the others see this toggle on, and their
        // Changed comes before its own.
        if (value) group?.TurnOffOthers(this, notify);
        if (notify) Changed.Invoke(value);
    }

    public virtual void OnPointerClick(PointerEvent e)
    {
        if (!Takes(e)) return;
        // Without AllowNone a click cannot turn off the toggle that is on; Set still can.
        if (isOn && group is { AllowNone: false }) return;
        IsOn = !isOn;
    }

    /// <summary>The mark lies over the picture that shows the state, and has to look like it.</summary>
    protected override void DoStateTransition(SelectionState state, bool instant)
    {
        base.DoStateTransition(state, instant);
        if (mark != null && TargetGraphic is { } graphic) mark.StateTint = graphic.StateTint;
    }

    protected internal override void OnEnabled()
    {
        base.OnEnabled();
        group?.Join(this);
        ShowMark();
    }

    protected internal override void OnDisabled()
    {
        base.OnDisabled();
        group?.Leave(this);
    }

    void ShowMark()
    {
        if (mark != null) mark.Enabled = isOn;
    }
}
