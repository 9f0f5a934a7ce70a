namespace KestroGames.Varnquist.View.Components;

/// <summary>The frame behind an item, with the glow that marks it as chosen or as a place to drop on.</summary>
public sealed class SlotView : Component, IClick
{
    /// <summary>The frames are pale already.</summary>
    const float HighlightBrightness = 1.1f;

    bool isClickable;

    public event Action? OnClick;

    public Color ActiveColor { get; set; } = Color.White;
    public Color InactiveColor { get; set; } = new(0.5f, 0.5f, 0.5f, 0.5f);
    public HighlightedImage Image => field ??= Get<HighlightedImage>()!;
    public Highlighted? Highlighted => field ??= Object.GetBelow<Highlighted>(inactiveToo: true);

    /// <summary>Rare items lie on velvet.</summary>
    public static Sprite FrameFor(Item? item) => item switch
    {
        null or { Type: ItemType.None } => SpriteProvider.DefaultItemSlot,
        { IsEpic: true } or { IsLegendary: true } => SpriteProvider.EpicItemSlot,
        _ => SpriteProvider.FilledItemSlot,
    };

    public void SetActive(bool value) => Image.Color = value ? ActiveColor : InactiveColor;

    public void SetClickable(bool value) => isClickable = value;

    /// <summary>The feature on screen works on this item.</summary>
    public void SetSlotFeatureSelected() => Glow(SpriteProvider.ItemSlotHighlight);

    /// <summary>The item that is pointed at would fit here.</summary>
    public void SetSlotDropSelected() => Glow(SpriteProvider.ItemSlotHighlightCanDrop);

    public void RemoveSelectedState(bool instantly)
    {
        Highlighted?.IsHighligthed = false;
        if (instantly) Highlighted?.CanvasGroup?.Alpha = 0;
    }

    protected override void OnWake() => Image.UpdateHighlightMaterial(MaterialProvider.DefaultUI, useImageColor: false, HighlightBrightness);

    void Glow(Sprite sprite)
    {
        Highlighted?.Sprite = sprite;
        Highlighted?.IsHighligthed = true;
    }

    void IClick.OnPointerClick(PointerEvent e)
    {
        if (isClickable && !e.Dragging && e.PointerId != PointerEvent.Right) OnClick?.Invoke();
    }
}
