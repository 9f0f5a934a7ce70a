/*
 * Sends an item that is no fruit from one of the player's own areas to the witch. The result says
 * only that the command went out; a refusal shows up later through the command's error action,
 * which plays the complaint.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Gives the dropped item to the witch, who says so when it was the wrong one.</summary>
public sealed class WitchKettleSlotDropHandler : SlotDropHandler
{
    public override bool ValidateDrop(DraggedItem draggedItem, Slot slot) =>
        draggedItem is { Exists: true, Item.IsFruit: false } && draggedItem.OriginSlot.Area.IsOwnedByPlayer();

    public override SlotDropResult HandleDrop(DraggedItem draggedItem, Slot slot)
    {
        var origin = draggedItem.OriginSlot;
        // HasMoved has already told the player the reason.
        if (ItemActionHelper.HasMoved(origin.Area, origin.SlotNumber, draggedItem.Item)) return SlotDropResult.Failed;
        var complaint = new PlayVoiceAction("witch/status", "ingredient_wrong", variantCount: 0);
        new WitchSpendItemCommand(origin.Area, origin.SlotNumber, ItemActionHelper.CauldronSound, complaint.Execute).Execute();
        return SlotDropResult.Succeeded;
    }
}
