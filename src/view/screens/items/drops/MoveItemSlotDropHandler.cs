namespace KestroGames.Varnquist.View.Components;

/// <summary>Asks the server to move the item here, which may mean to wear, drink, buy or sell it.</summary>
public sealed class MoveItemSlotDropHandler : SlotDropHandler
{
    public override bool ValidateDrop(DraggedItem draggedItem, Slot slot) => true;

    public override SlotDropResult HandleDrop(DraggedItem draggedItem, Slot slot)
    {
        var result = new SlotDropResult();
        var origin = draggedItem.OriginSlot;
        new MoveItemAction(origin.Area, origin.SlotNumber, draggedItem.Item, slot.Area, slot.SlotNumber, slot.Item)
        {
            AfterMoveAction = _ => result.MarkSuccess(),
            FailedAction = result.MarkFailed,
        }.Execute();
        return result;
    }
}
