/*
 * Finds the outline for an empty slot from the item type and the character's class. The list is
 * built on first use, unless one was set before, and is then kept. A character's class is first
 * turned into the class of its weapon or armour, and the list is searched with that; when nothing
 * fits, the default sprite is returned.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What an empty slot shows: the outline of the item that belongs there.</summary>
public sealed class SlotSprites
{
    static readonly ItemType[] ForEverybody = [ItemType.Shield, ItemType.Necklace, ItemType.Ring, ItemType.Talisman];
    static readonly ItemType[] ByClass = [ItemType.Weapon, ItemType.Armor, ItemType.Shoes, ItemType.Gloves, ItemType.Helmet, ItemType.Belt];

    List<SlotDefaultSprites>? slots;

    public List<SlotDefaultSprites> Slots
    {
        // Makes 4 entries for everybody and 6 types times 3 classes, 22 in all.
        get => slots ??=
        [
            .. ForEverybody.Select(type => Slot(type, Class.None)),
            .. from type in ByClass from equipmentClass in (Class[])[Class.Warrior, Class.Mage, Class.Scout] select Slot(type, equipmentClass),
        ];
        set => slots = value;
    }

    public Sprite GetSlotDefaultSprite(Class charClass, ItemType itemType)
    {
        // Only weapons go by WeaponClass; everything else goes by ArmorClass. A class without
        // values becomes None, which in the built list matches only the entries for everybody, so
        // its weapon slot gets the default sprite.
        var equipmentClass = ClassValues.TryGet(charClass, out var values) ? itemType == ItemType.Weapon ? values.WeaponClass : values.ArmorClass : Class.None;
        return GetDefaultSlotDefaultFor(itemType, equipmentClass);
    }

    /// <summary>The first that fits; those without a class fit everybody.</summary>
    public Sprite GetDefaultSlotDefaultFor(ItemType slotType, Class equipmentClass) =>
        Slots.Find(slot => slot.ItemType == slotType && (slot.EquipmentClass == Class.None || slot.EquipmentClass == equipmentClass))?.SlotSprite
            ?? SpriteProvider.DefaultSprite;

    static SlotDefaultSprites Slot(ItemType type, Class equipmentClass) => new()
    {
        ItemType = type, EquipmentClass = equipmentClass,
        SlotSprite = Sprite.Named($"emptyslot/{type.ToString().ToLowerInvariant()}/{Math.Max(1, (int)equipmentClass)}"),
    };

    public sealed class SlotDefaultSprites
    {
        public ItemType ItemType { get; set; }
        public Class EquipmentClass { get; set; }
        public Sprite? SlotSprite { get; set; }
    }
}
