namespace KestroGames.Varnquist.Models;

/// <summary>Judges every item slot of the client by what the player is doing.</summary>
public static class ItemSlotHelper
{
    /// <summary>What the player is doing now. A change is announced through the event bus.</summary>
    public static ItemEvaluationContext ItemEvaluationContext { get; set; } // shell

    /// <summary>The item that the action is about, such as the first one of a rune swap.</summary>
    public static Item? ItemEvaluationReferenceItem { get; set; } // shell

    public static SlotState GetItemSlotState(GameModel gameModel, Item? item, Class equipReferenceClass, DragDropArea area, int slotIndex, ItemEvaluationContext evaluationContext) =>
        new(evaluationContext); // shell

    /// <summary>True for an item that has reasons not to take part.</summary>
    public static bool IsValidInCurrentContext(ItemInfos itemInfos) => default; // shell

    public static bool IsCurrentWitchItemType(ItemType itemType, long goldValue, GameModel gameModel) => default; // shell
    public static bool TryAddCannotUseEquippedItemsError(DragDropArea area, SlotState slotState) => default; // shell
    public static bool TryAddNotAnEquippableError(ItemType type, SlotState slotState) => default; // shell

    public static void Forget()
    {
        ItemEvaluationContext = ItemEvaluationContext.None;
        ItemEvaluationReferenceItem = null;
    }
}
