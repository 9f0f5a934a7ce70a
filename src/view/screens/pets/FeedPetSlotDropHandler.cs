namespace KestroGames.Varnquist.View.Components;

/// <summary>Feeds the pet whose number the slot bears, when fruit from a crate is dropped on it.</summary>
public sealed class FeedPetSlotDropHandler : SlotDropHandler
{
    public override bool ValidateDrop(DraggedItem draggedItem, Slot slot) => draggedItem is { Exists: true, Item.Type: ItemType.Egg };

    public override SlotDropResult HandleDrop(DraggedItem draggedItem, Slot slot)
    {
        var origin = draggedItem.OriginSlot;
        if (origin.Area != DragDropArea.None || origin.Get<PetFruitPresenter>() is not { OnlyShowTen: false }) return SlotDropResult.Failed;
        new FeedPetAction(slot.SlotNumber, new OpenCanNotFeedDialog()).Execute();
        return SlotDropResult.Succeeded;
    }
}
