namespace KestroGames.Engine;

/// <summary>Shows a sprite.</summary>
public class Image : Graphic, IMeasured
{
    Sprite? sprite, overrideSprite;
    Material? material;

    /// <summary>Counts the writes to <see cref="Sprite"/>: a picture loaded late applies only if the turn is unchanged.</summary>
    public int Turn { get; private set; }

    /// <summary>Announces a picture that comes later. Whatever was announced before is out of date.</summary>
    public int TakeTurn() => ++Turn;

    public Sprite? Sprite
    {
        get => sprite;
        set
        {
            Turn++;
            if (sprite == value) return;
            if (sprite?.Size != value?.Size) Object?.Rect.MarkLayout();
            sprite = value;
            MarkDirty();
        }
    }

    /// <summary>Shown instead until cleared.</summary>
    public Sprite? OverrideSprite
    {
        get => overrideSprite;
        set
        {
            if (overrideSprite == value) return;
            overrideSprite = value;
            MarkDirty();
        }
    }

    /// <summary>Sets the sprite by name.</summary>
    [Names(NameKind.Picture)]
    public string Picture { get => sprite?.Name ?? ""; set => Sprite = value == "" ? null : Sprite.Named(value); }

    public ImageType Type { get; set => Set(ref field, value); } = ImageType.Sliced;
    public FillDirection Fill { get; set => Set(ref field, value); }
    public float FillAmount { get; set => Set(ref field, value); } = 1;
    public float PixelsPerUnitMultiplier { get; set => Set(ref field, value); } = 1;
    public bool FlipX { get; set => Set(ref field, value); }
    public bool FlipY { get; set => Set(ref field, value); }
    /// <summary>Keeps the picture's proportions inside the rectangle.</summary>
    public bool KeepAspect { get; set => Set(ref field, value); }

    public Material? Material
    {
        get => material;
        set
        {
            if (material == value) return;
            material = value;
            MarkDirty();
        }
    }

    protected internal Sprite? ShownSprite => overrideSprite ?? sprite;

    /// <summary>The effect used for the next drawing; asked each time the image is marked.</summary>
    public virtual Material? DrawnMaterial() => material;

    public void SetNativeSize()
    {
        if (ShownSprite is { } shown) Rect.SetSize(shown.Size / PixelsPerUnitMultiplier);
    }

    public virtual Vector2 Measure(Vector2 limit) => ShownSprite?.Size ?? Rect.Size;

    void Set<T>(ref T member, T value)
    {
        if (EqualityComparer<T>.Default.Equals(member, value)) return;
        member = value;
        MarkDirty();
    }

    protected internal override void Draw(in Drawing drawing)
    {
        if (ShownSprite is { } shown) SpritePainter.Draw(this, shown, drawing);
    }
}
