namespace KestroGames.Varnquist.View.Components;

/// <summary>What an empty slot shows: the outline of the item that belongs there.</summary>
public sealed class SlotSprites
{
    public List<SlotDefaultSprites> Slots { get; set; } = [];

    public Sprite GetSlotDefaultSprite(Class charClass, ItemType itemType)
    {
        var equipmentClass = ClassValues.TryGet(charClass, out var values) ? itemType == ItemType.Weapon ? values.WeaponClass : values.ArmorClass : Class.None;
        return GetDefaultSlotDefaultFor(itemType, equipmentClass);
    }

    /// <summary>The first that fits; those without a class fit everybody.</summary>
    public Sprite GetDefaultSlotDefaultFor(ItemType slotType, Class equipmentClass) =>
        Slots.Find(slot => slot.ItemType == slotType && (slot.EquipmentClass == Class.None || slot.EquipmentClass == equipmentClass))?.SlotSprite ?? SpriteProvider.DefaultSprite;

    public sealed class SlotDefaultSprites
    {
        public ItemType ItemType { get; set; }
        public Class EquipmentClass { get; set; }
        public Sprite? SlotSprite { get; set; }
    }
}
