namespace KestroGames.Varnquist.View.Components;

/// <summary>Hands a dropped item to the <see cref="IItemHandler"/> above the slot, and takes it away again when it is dragged out.</summary>
public sealed class StagingSlotDropHandler : SlotDropHandler
{
    IItemHandler? ItemHandler
    {
        get
        {
            field ??= Object.GetAbove<IItemHandler>();
            if (field == null) Log.Error("No item Handler found. Make sure that that a parent of gameObject has a IItemHandler as a component");
            return field;
        }
    }

    public override bool ValidateDrop(DraggedItem draggedItem, Slot slot) => draggedItem.Exists;

    public override SlotDropResult HandleDrop(DraggedItem draggedItem, Slot slot)
    {
        ItemHandler?.StageItem(draggedItem.Source, slot);
        return SlotDropResult.Succeeded;
    }

    public override void HandleEndDrag(DraggedItem draggedItem, PointerEvent release)
    {
        var origin = draggedItem.OriginSlot;
        if (release.Over?.GetAbove<Slot>() == origin) return;
        origin.SetEmpty();
        ItemHandler?.StageItem(null, origin);
    }
}
