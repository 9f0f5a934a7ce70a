/*
 * Turns away an item that comes from an equipment slot, with a floating error at the item itself,
 * and otherwise runs the throw through Attempt, addressed by the slot the item was dragged from.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Sacrifices the dropped item, unless it is worn.</summary>
public sealed class ToiletThrowSlotDropHandler : AToiletSlotDropHandler
{
    public override SlotDropResult HandleDrop(DraggedItem draggedItem, Slot slot)
    {
        var origin = draggedItem.OriginSlot;
        if (!origin.Area.IsEquipment()) return Attempt(done => ItemActionHelper.ThrowIntoToilet(origin.Area, origin.SlotNumber, draggedItem.Item, done));
        FloatingError.ShowFloatingError(draggedItem.Rect, "floating_error_drop_item_first");
        return SlotDropResult.Failed;
    }
}
