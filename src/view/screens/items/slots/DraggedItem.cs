namespace KestroGames.Varnquist.View.Components;

/// <summary>The picture that follows the pointer while an item is dragged. There is at most one.</summary>
public sealed class DraggedItem : Component
{
    static DraggedItem? current;

    /// <summary>None while nothing is dragged.</summary>
    public static DraggedItem? Current => current.Alive();

    /// <summary>Where the last drag began or the last menu opened; refusals rise from there. The slot may be gone.</summary>
    public static Slot? LastOriginSlot { get; set; }

    public DraggableItemView View => field ??= Object.GetBelow<DraggableItemView>()!;

    /// <summary>Stays readable after the drag, like the item.</summary>
    public Slot OriginSlot { get; private set; } = null!;
    public Item Item { get; private set; } = null!;

    /// <summary>The drag is still under way.</summary>
    public bool Exists => Current == this;

    /// <summary>The item and where it came from.</summary>
    public ItemInfos Source => new() { Area = OriginSlot.Area, Index = OriginSlot.SlotNumber, Item = Item };

    public void Setup(Slot originSlot, Item item)
    {
        OriginSlot = LastOriginSlot = originSlot;
        Item = item;
        View.UpdateView(item);
        current = this;
    }

    public void SetPosition(Vector2 screenPoint)
    {
        if (Rect.Parent!.ToLocal(screenPoint, out var point)) Rect.LocalPosition = new(point, 0);
    }

    internal void Remove()
    {
        current = null;
        Object.Destroy();
    }

    static void Forget()
    {
        current = null;
        LastOriginSlot = null;
    }
}
