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
}

/// <summary>Pictures of a control's states; none keeps the normal one.</summary>
public sealed class SpriteBlock
{
    public Sprite? Highlighted { get; set; }
    public Sprite? Pressed { get; set; }
    public Sprite? Selected { get; set; }
    public Sprite? Disabled { get; set; }
}

/// <summary>The base of controls. One that is not interactable still gets every pointer event; only its click is withheld.</summary>
public class Selectable : Component, IHover, IPress, ISelect
{
    bool interactable = true;

    public virtual bool Interactable
    {
        get => interactable;
        set
        {
            if (interactable == value) return;
            interactable = value;
            Refresh(false);
        }
    }

    /// <summary>Interactable itself, and no group above forbids it.</summary>
    public bool IsInteractable => interactable;

    public Transition Transition { get; set; } = Transition.ColorTint;
    public ColorBlock Colors { get; set; } = new();
    public SpriteBlock Sprites { get; set; } = new();
    public Graphic? TargetGraphic { get; set; }
    public SelectionState State { get; private set; }

    /// <summary>Shows a state; runs on every change, interactability included.</summary>
    protected virtual void DoStateTransition(SelectionState state, bool instant) { }

    /// <summary>The nearest control in a direction, for keys.</summary>
    public virtual Selectable? FindNeighbour(Vector2 direction) => null;

    public virtual void OnPointerEnter(PointerEvent e) { }
    public virtual void OnPointerExit(PointerEvent e) { }
    public virtual void OnPointerDown(PointerEvent e) { }
    public virtual void OnPointerUp(PointerEvent e) { }
    public virtual void OnSelect() { }
    public virtual void OnDeselect() { }

    void Refresh(bool instant) => DoStateTransition(State, instant);
}
