namespace KestroGames.Varnquist.View.Components;

/// <summary>What the sheet and the equipment panel do alike with their ten slots.</summary>
static class EquipmentSlots
{
    /// <summary>Empty places show the outline of what the wearer could put there.</summary>
    public static void Fill(IReadOnlyList<Slot> slots, Inventory inventory, Class wearer, ItemEvaluationContext context, bool showPrice)
    {
        var secondary = slots[Inventory.SecondWeaponIndex];
        secondary.ItemType = wearer.GetSecondarySlotType();
        secondary.Object.Active = wearer.HasSecondarySlot();
        for (int i = 0; i < slots.Count; i++)
        {
            var slot = slots[i];
            slot.SlotNumber = i + 1;
            slot.InsertItem(inventory.ItemsEquipped.ElementAtOrDefault(i), context, wearer, showPrice, compare: ScreenManager.IsLandscape);
            if (!slot.HasItem) slot.ShowClassImage(wearer);
        }
    }
}
