namespace KestroGames.Varnquist.View.Components;

/// <summary>The item in a slot, or wherever else one is shown with its marks.</summary>
public sealed class DraggableItem : Component
{
    const string DraggedTemplate = "DraggedItem";

    /// <summary>No item is shown any more.</summary>
    public event Action? OnItemDisplayReset;

    public Item? Item { get; private set; }
    public bool CanDrag { get; set; } = true;

    /// <summary>Off for a heap, which stays where it is while a part of it is dragged.</summary>
    public bool HideOnDrag { get; set; } = true;

    public DraggableItemView DraggableItemView => field ??= Get<DraggableItemView>()!;

    public void SetItem(Item? item)
    {
        Item = item;
        if (item is { Type: not ItemType.None })
        {
            DraggableItemView.UpdateView(item);
            return;
        }
        DraggableItemView.Clear();
        OnItemDisplayReset?.Invoke();
    }

    /// <summary>Shows again what a drag has hidden.</summary>
    public void ResetItem()
    {
        if (Item is { Type: not ItemType.None }) DraggableItemView.ShowPartsOf(Item);
    }

    /// <summary>Makes the picture that follows the pointer, above screens, panels and tool tips. None while the scene has no such layer.</summary>
    public DraggedItem? CreateDraggedItem(Slot originSlot)
    {
        if (Item == null || ToolTipManager.Instance is not { } layers) return null;
        if (Templates.Open(DraggedTemplate, layers.ToolTipCanvas)?.Get<DraggedItem>() is not { } dragged) return null;
        dragged.Setup(originSlot, Item);
        return dragged;
    }
}
