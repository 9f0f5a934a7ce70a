namespace KestroGames.Engine;

/// <summary>Anything that is seen.</summary>
public abstract class Graphic : Component
{
    Color color = Color.White;
    float renderAlpha = 1;
    bool? hitTarget;

    public Color Color
    {
        get => color;
        set
        {
            if (color == value) return;
            color = value;
            MarkDirty();
        }
    }

    /// <summary>A second factor beside the colour's alpha.</summary>
    public float RenderAlpha
    {
        get => renderAlpha;
        set
        {
            if (renderAlpha == value) return;
            renderAlpha = value;
            MarkDirty();
        }
    }

    /// <summary>The state colour of a control. Apart from <see cref="Color"/>, or hovering would erase icon colours.</summary>
    public Color StateTint
    {
        get;
        set
        {
            if (field == value) return;
            field = value;
            MarkDirty();
        }
    } = Color.White;

    /// <summary>Whether the pointer stops here. Unless it is set, only on an object that answers the pointer, such as a button or a tool tip.</summary>
    public bool HitTarget
    {
        get => hitTarget ?? Receivers.Answers(Object);
        set => hitTarget = value;
    }

    /// <summary>Raised whenever the graphic was marked to be drawn anew.</summary>
    public event Action? Changed;

    public virtual void MarkDirty()
    {
        Main.MarkDirty();
        Changed?.Invoke();
    }

    /// <summary>Changes <see cref="RenderAlpha"/> over real time.</summary>
    public void FadeTo(float alpha, float seconds) => Motion.Fade(this, alpha, seconds);

    /// <summary>Also seen when its rectangle is not.</summary>
    internal virtual bool DrawsBeyond => false;

    protected internal abstract void Draw(in Drawing drawing);
}
