/*
 * Turns a dropped fruit into a brewing request and shows what comes of it. ValidateDrop counts the
 * fruits at hand, HandleDrop sends the request and returns a result object, and the answer fills
 * in that same object and, on success, lets the potion rise from the slot.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Has the witch press ten fruits of the dropped kind into a potion.</summary>
public sealed class WitchJuicerSlotDropHandler : SlotDropHandler
{
    public const int FruitsPerPotion = 10;

    public override bool ValidateDrop(DraggedItem draggedItem, Slot slot)
    {
        if (draggedItem is not { Exists: true, Item: { IsFruit: true } fruit }) return false;
        var model = GameModelManager.CurrentGameModel;
        // The pet type is the index into the stored fruits, and an index beyond the list counts as
        // 0. With 7 stored and 3 in the inventory the sum is 10, just enough.
        long stored = model.Ressources.Fruits.ElementAtOrDefault((int)ItemHelper.GetPetType(fruit));
        return stored + model.Players.Own.OwnInventory.CountItemsOfType(fruit.Identifier) >= FruitsPerPotion;
    }

    public override SlotDropResult HandleDrop(DraggedItem draggedItem, Slot slot)
    {
        // OnEnded captures this object, so an answer that comes after the return still reaches the
        // caller through it.
        var result = new SlotDropResult();
        var fruitType = ItemHelper.GetPetType(draggedItem.Item);
        new PlayerWitchBrewPotionRequest(fruitType) { Ended = OnEnded }.Execute();
        return result;

        void OnEnded(Response? response)
        {
            result.IsSuccess = response is { Success: true };
            result.IsCompleted = true;
            if (result.IsSuccess) ShowPotion(fruitType, slot);
        }
    }

    static void ShowPotion(PetType fruitType, Slot slot)
    {
        SoundPlayer.LoadAndPlay(ItemActionHelper.CauldronSound);
        SoundPlayer.LoadAndPlay("sounds/misc/town_crystals");
        ItemSprites.LoadItem(Rise, new ItemIdentifier(ItemType.Potion, PotionOf(fruitType)));

        void Rise(Sprite potion)
        {
            // The sprite may arrive when the slot no longer runs, and then nothing floats up.
            if (slot.Running) FloatingTextManager.Create(slot.Rect, potion);
        }
    }

    static int PotionOf(PetType fruitType) => fruitType switch
    {
        PetType.Water => 11,
        PetType.Light => 12,
        PetType.Earth => 13,
        PetType.Shadow => 14,
        PetType.Fire => 15,
        _ => 0,
    };
}
