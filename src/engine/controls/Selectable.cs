namespace KestroGames.Engine;

/// <summary>The base of controls. One that is not interactable still gets every pointer event; only its click is withheld.</summary>
public class Selectable : Component, IHover, IPress, ISelect
{
    bool interactable = true, under, pressed, selected;
    HashSet<object>? awaited;
    Graphic? targetGraphic;
    Transition transition = Transition.ColorTint;

    public virtual bool Interactable
    {
        get => interactable && !Locked;
        set
        {
            if (interactable == value) return;
            interactable = value;
            Refresh(false);
        }
    }

    /// <summary>What its use is about, for a control that stands for one thing after another: it waits for each apart.</summary>
    public object Subject
    {
        get;
        set
        {
            field = value;
            Refresh(false);
        }
    } = "";

    /// <summary>Not interactable for now, whatever is set there meanwhile: it waits for what its last use began.</summary>
    public bool Locked
    {
        get => awaited?.Contains(Subject) == true;
        set => Lock(Subject, value);
    }

    /// <summary>The same for a subject, whatever it stands for by now.</summary>
    public void Lock(object subject, bool isLocked)
    {
        if (isLocked) (awaited ??= []).Add(subject);
        else awaited?.Remove(subject);
        Refresh(false);
    }

    /// <summary>Interactable itself, and no group above forbids it.</summary>
    public bool IsInteractable
    {
        get
        {
            if (!Interactable) return false;
            for (var rect = Rect; rect != null; rect = rect.Parent)
                if (rect.Object.Get<CanvasGroup>() is { Enabled: true } group)
                {
                    if (!group.Interactable) return false;
                    if (group.IgnoreParent) break;
                }
            return true;
        }
    }

    /// <summary>Leaving a way of showing states takes its marks off the graphic.</summary>
    public Transition Transition
    {
        get => transition;
        set
        {
            if (transition == value) return;
            if (Running) Show(SelectionState.Normal);
            transition = value;
            Refresh(true);
        }
    }

    public ColorBlock Colors { get; set; } = new();
    public SpriteBlock Sprites { get; set; } = new();

    /// <summary>Shows the states; by default the graphic of the same object.</summary>
    public Graphic? TargetGraphic { get => targetGraphic ??= Get<Graphic>(); set => targetGraphic = value; }

    public Image? Image => TargetGraphic as Image;

    public SelectionState State { get; private set; }

    /// <summary>The pointer is over the control.</summary>
    protected bool IsUnderPointer => under;

    /// <summary>Whether the control obeys that pointer now: any but the right button.</summary>
    private protected bool Takes(PointerEvent e) => e.PointerId != PointerEvent.Right && Running && IsInteractable;

    /// <summary>Shows a state; runs on every change, interactability included.</summary>
    protected virtual void DoStateTransition(SelectionState state, bool instant) => Show(state);

    /// <summary>The nearest control in a direction, for keys.</summary>
    public virtual Selectable? FindNeighbour(Vector2 direction)
    {
        var from = Rect.ToScreen(Rect.Rect.Center);
        Selectable? nearest = null;
        float best = 0;
        foreach (var other in Main.Root.GetAllBelow<Selectable>())
        {
            if (other == this || !other.Running || !other.IsInteractable) continue;
            var way = other.Rect.ToScreen(other.Rect.Rect.Center) - from;
            float along = Vector2.Dot(way, direction);
            float score = along <= 0 ? 0 : along / way.LengthSquared();
            if (score <= best) continue;
            best = score;
            nearest = other;
        }
        return nearest;
    }

    /// <summary>An arrow key while the control is selected.</summary>
    public virtual void OnMove(Vector2 direction)
    {
        if (FindNeighbour(direction) is { } neighbour) Input.Selected = neighbour.Object;
    }

    public virtual void OnPointerEnter(PointerEvent e)
    {
        under = true;
        Refresh(false);
    }

    public virtual void OnPointerExit(PointerEvent e)
    {
        under = false;
        Refresh(false);
    }

    public virtual void OnPointerDown(PointerEvent e)
    {
        if (e.PointerId == PointerEvent.Right) return;
        pressed = true;
        if (IsInteractable) Input.Selected = Object;
        Refresh(false);
    }

    public virtual void OnPointerUp(PointerEvent e)
    {
        pressed = false;
        Refresh(false);
    }

    public virtual void OnSelect()
    {
        selected = true;
        Refresh(false);
    }

    public virtual void OnDeselect()
    {
        selected = false;
        Refresh(false);
    }

    protected internal override void OnEnabled()
    {
        under = pressed = selected = false;
        Refresh(true);
    }

    protected internal override void OnDisabled()
    {
        under = pressed = false;
        if (Input.Selected == Object) Input.Selected = null;
    }

    /// <summary>Judges the state anew, for example after a group above changed.</summary>
    internal void Refresh(bool instant)
    {
        State = !IsInteractable ? SelectionState.Disabled
            : pressed ? SelectionState.Pressed
            : under ? SelectionState.Highlighted
            : selected ? SelectionState.Selected
            : SelectionState.Normal;
        if (Running) DoStateTransition(State, instant);
    }

    void Show(SelectionState state)
    {
        if (TargetGraphic is not { } graphic) return;
        switch (transition)
        {
            case Transition.ColorTint:
                graphic.StateTint = Colors.Of(state) * Colors.Multiplier;
                graphic.MarkDirty();
                break;
            case Transition.SpriteSwap when graphic is Image image:
                image.OverrideSprite = Sprites.Of(state);
                break;
            case Transition.Animation:
                Get<Animator>()?.Trigger(state.ToString());
                break;
        }
    }
}
