namespace KestroGames.Engine;

public enum SelectionState { Normal, Highlighted, Pressed, Selected, Disabled }

public enum Transition { None, ColorTint, SpriteSwap, Animation }

/// <summary>Tints of a control's states.</summary>
public sealed class ColorBlock
{
    public Color Normal { get; set; } = Color.White;
    public Color Highlighted { get; set; } = new(1.15f, 1.15f, 1.15f);
    public Color Pressed { get; set; } = new(0.8f, 0.8f, 0.8f);
    public Color Selected { get; set; } = Color.White;
    public Color Disabled { get; set; } = new(0.6f, 0.6f, 0.6f, 0.6f);
    public float Multiplier { get; set; } = 1;
    public float FadeSeconds { get; set; } = 0.1f;

    public Color Of(SelectionState state) => state switch
    {
        SelectionState.Highlighted => Highlighted,
        SelectionState.Pressed => Pressed,
        SelectionState.Selected => Selected,
        SelectionState.Disabled => Disabled,
        _ => Normal,
    };
}

/// <summary>Pictures of a control's states; none keeps the normal one.</summary>
public sealed class SpriteBlock
{
    public Sprite? Highlighted { get; set; }
    public Sprite? Pressed { get; set; }
    public Sprite? Selected { get; set; }
    public Sprite? Disabled { get; set; }

    /// <summary>The pictures "NAME/hover", "NAME/pressed" and "NAME/disabled".</summary>
    public static SpriteBlock Named(string picture) => new()
    {
        Highlighted = Sprite.Named(picture + "/hover"),
        Pressed = Sprite.Named(picture + "/pressed"),
        Disabled = Sprite.Named(picture + "/disabled"),
    };

    public Sprite? Of(SelectionState state) => state switch
    {
        SelectionState.Highlighted => Highlighted,
        SelectionState.Pressed => Pressed,
        SelectionState.Selected => Selected,
        SelectionState.Disabled => Disabled,
        _ => null,
    };
}

/// <summary>The base of controls. One that is not interactable still gets every pointer event; only its click is withheld.</summary>
public class Selectable : Component, IHover, IPress, ISelect
{
    bool interactable = true, locked, under, pressed, selected;
    Graphic? targetGraphic;
    Transition transition = Transition.ColorTint;

    public virtual bool Interactable
    {
        get => interactable && !locked;
        set
        {
            if (interactable == value) return;
            interactable = value;
            Refresh(false);
        }
    }

    /// <summary>Not interactable for now, whatever is set there meanwhile: it waits for what its last use began.</summary>
    public bool Locked
    {
        get => locked;
        set
        {
            if (locked == value) return;
            locked = value;
            Refresh(false);
        }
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
