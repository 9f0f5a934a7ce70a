/*
 * Runs the wash through Attempt on the slot the item was dragged from; the slot it is dropped on
 * is not consulted.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Washes the dropped item, worn or not.</summary>
public sealed class ToiletWashSlotDropHandler : AToiletSlotDropHandler
{
    public override SlotDropResult HandleDrop(DraggedItem draggedItem, Slot slot) =>
        Attempt(done => ItemActionHelper.WashItem(draggedItem.OriginSlot.Area, draggedItem.OriginSlot.SlotNumber, draggedItem.Item, done));
}
