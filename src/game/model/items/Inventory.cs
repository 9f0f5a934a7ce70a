namespace KestroGames.Varnquist.Models;

/// <summary>The items that a character wears.</summary>
public class Inventory(GameModel root) : AModel<GameModel>(root)
{
    public const int BeltIndex = 5;
    public const int WeaponIndex = 8;

    /// <summary>The second weapon, a shield or nothing, by class.</summary>
    public const int SecondWeaponIndex = 9;

    public const int ProjectileIndex = 9;

    /// <summary>The slot number of <see cref="SecondWeaponIndex"/>.</summary>
    public const int ShieldSlotIndex = 10;

    /// <summary>The ten slots in the server's order. An empty slot holds an item of type None; without data there are no slots.</summary>
    public Item[] ItemsEquipped { get; set; } = [];

    public IEnumerable<Item> ItemsEquippedWithoutSecondaryWeapon => ItemsEquipped.Where((_, index) => index != SecondWeaponIndex);
    public bool HasSecondWeapon => SecondWeapon != null;
    public int SecondWeaponMinDamage => SecondWeapon?.MinDamage ?? 0;
    public int SecondWeaponMaxDamage => SecondWeapon?.MaxDamage ?? 0;

    /// <summary>What the main or the second hand holds.</summary>
    public Item? GetWeapon(bool secondaryWeapon) => ItemsEquipped.ElementAtOrDefault(secondaryWeapon ? SecondWeaponIndex : WeaponIndex);

    Item? SecondWeapon => GetWeapon(secondaryWeapon: true) is { Type: ItemType.Weapon } weapon ? weapon : null;

    public Item? GetEquippedItem(ItemType type) => ItemsEquipped.FirstOrDefault(i => i.Type == type);
    public bool IsEmpty(ItemType type) => GetEquippedItem(type) == null;

    /// <summary>The worn items that a new one competes with, or null.</summary>
    public Item[]? GetItemsOfSameType(Item? searchItem, Class c, bool limitToOne) =>
        searchItem?.IsEquippableByClass(c) == true ? GetItemsOfSameType(searchItem, limitToOne) : null;

    public Item[]? GetItemsOfSameType(Item? searchItem, bool limitToOne)
    {
        if (searchItem == null || ItemsEquipped.Contains(searchItem)) return null;
        var rivals = ItemsEquipped.Where(i => i.Type == searchItem.Type).Take(limitToOne ? 1 : int.MaxValue).ToArray();
        return rivals.Length == 0 ? null : rivals;
    }

    public bool IsEnchanted(ItemType type, bool skipSecondaryWeapon = false) =>
        (skipSecondaryWeapon ? ItemsEquippedWithoutSecondaryWeapon : ItemsEquipped).Any(i => i.Type == type && i.IsEnchanted);

    /// <summary>Whether an item type that the witch has a scroll for is enchanted here, or is not.</summary>
    /// <param name="onlyIfEnchantable">Leaves out the scrolls that are still locked.</param>
    public bool HasAnyEnchanted(bool enchantedState, bool onlyIfEnchantable, bool skipSecondaryWeapon) =>
        ScrollTypes(onlyIfEnchantable).Any(type => IsEnchanted(type, skipSecondaryWeapon) == enchantedState);

    public int CountEnchantedItems(bool onlyIfEnchantable, bool skipSecondHand) =>
        ScrollTypes(onlyIfEnchantable).Count(type => IsEnchanted(type, skipSecondHand));

    public Dictionary<ItemType, bool> GetEnchantedStatesMapping(bool skipSecondHand) =>
        ScrollTypes(onlyUnlocked: false).Distinct().ToDictionary(type => type, type => IsEnchanted(type, skipSecondHand));

    IEnumerable<ItemType> ScrollTypes(bool onlyUnlocked) =>
        from scroll in Root.MagicShop.Scrolls ?? [] where scroll != null && !(onlyUnlocked && scroll.Locked) select scroll.ItemType;

    public override void ResetModel() => ItemsEquipped = [];
}
