/*
 * Turns a gem dropped on worn equipment into a question for the player. ValidateDrop admits only
 * gems over an equippable item, and HandleDrop relies on that when it takes the slot's item as
 * present. It then offers to set the gem, offers socket and gem together, or shows an error. The
 * drop counts as finished at once; a move or request goes out later, from the dialog's callbacks.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Offers to set a dropped gem into the item that is worn here, with a new socket if the blacksmith can make one.</summary>
public sealed class GemSlotDropHandler : SlotDropHandler
{
    public override bool ValidateDrop(DraggedItem draggedItem, Slot slot) =>
        draggedItem.Item.Type == ItemType.Gem && slot.Area.IsEquipment() && slot.Item?.Type.IsEquippable() == true;

    public override SlotDropResult HandleDrop(DraggedItem draggedItem, Slot slot)
    {
        Slot.AnnounceNothingHovered();
        var item = slot.Item!;
        if (item.HasSocket) OfferSetting(draggedItem.Source, item, slot.Position);
        else if (GameModelManager.CurrentGameModel.Blacksmith.CanPerformAction(item, ItemEvaluationContext.BlacksmithAddSocket))
            OfferSocket(draggedItem.Source, item, slot.Position);
        else FloatingError.ShowFloatingError(slot.Rect, "floating_error_item_has_no_socket");
        // Also returned after the error, since the drop has been dealt with and nothing is left to
        // wait for.
        return SlotDropResult.Succeeded;
    }

    static void OfferSetting(ItemInfos gem, Item item, ItemPosition place) => new OpenDialogAction(new()
    {
        TitelTextID = "item_socketing_confirmation_title",
        ContentTextID = "item_socketing_confirmation_text",
        ForceShowCancelButton = true,
        OKAction = () =>
        {
            // The dialog may stay open for a while, so the target is checked again before the gem
            // is sent to the place remembered from the drop.
            if (ItemActionHelper.HasMoved(place.Area, place.Index, item)) return;
            new MoveItemAction(gem.Area, gem.Index, gem.Item, place.Area, place.Index, item).Execute();
        },
    }).Execute();

    /// <summary>
    /// Both buttons send the request and differ only in the paid flag, so cancel is a second way to
    /// pay and not a refusal.
    /// </summary>
    static void OfferSocket(ItemInfos gem, Item item, ItemPosition place)
    {
        new OpenDialogAction<AddSocketAndGemScreenProperties>(ScreenType.BlacksmithAddSocketAndGemDialog, new()
        {
            TitelTextID = "blacksmith_addsocket_confirmation_title",
            ContentTextID = "missing_gem_slot_dialog_text",
            ForceShowCancelButton = true,
            Gem = gem.Item!,
            ItemToSocket = item,
            OKAction = () => AddSocketAndGem(paid: true),
            CancelAction = () => AddSocketAndGem(paid: false),
        }).Execute();

        void AddSocketAndGem(bool paid)
        {
            // The request names only areas and slots, not items, so both the gem and the target
            // must still be where they were, or it would act on whatever lies there now.
            if (ItemActionHelper.HasMoved(place.Area, place.Index, item) || ItemActionHelper.HasMoved(gem.Area, gem.Index, gem.Item!)) return;
            new PlayerSmithAddSocketAndGemRequest(paid, place.Area, place.Index, gem.Area, gem.Index).Execute();
        }
    }
}
