namespace KestroGames.Varnquist.Models;

/// <summary>The items that a character wears.</summary>
public class Inventory(GameModel root) : AModel<GameModel>(root)
{
    public const int WeaponIndex = 8;

    /// <summary>The second weapon, a shield or nothing, by class.</summary>
    public const int SecondWeaponIndex = 9;

    public const int ProjectileIndex = 9;

    /// <summary>The slot number of <see cref="SecondWeaponIndex"/>.</summary>
    public const int ShieldSlotIndex = 10;

    /// <summary>The ten slots in the server's order. An empty slot holds an item of type None; without data there are no slots.</summary>
    public Item[] ItemsEquipped { get; set; } = [];

    public IEnumerable<Item> ItemsEquippedWithoutSecondaryWeapon => []; // shell
    public bool HasSecondWeapon => default; // shell
    public int SecondWeaponMinDamage => default; // shell
    public int SecondWeaponMaxDamage => default; // shell

    public Item? GetEquippedItem(ItemType type) => ItemsEquipped.FirstOrDefault(i => i.Type == type);
    public bool IsEmpty(ItemType type) => GetEquippedItem(type) == null;

    /// <summary>The worn items that a new one competes with, or null.</summary>
    public Item[]? GetItemsOfSameType(Item? searchItem, Class c, bool limitToOne) => default; // shell
    public Item[]? GetItemsOfSameType(Item? searchItem, bool limitToOne) => default; // shell
    public bool IsEnchanted(ItemType type, bool skipSecondaryWeapon = false) => default; // shell
    public bool HasAnyEnchanted(bool enchantedState, bool onlyIfEnchantable, bool skipSecondaryWeapon) => default; // shell
    public int CountEnchantedItems(bool onlyIfEnchantable, bool skipSecondHand) => default; // shell
    public Dictionary<ItemType, bool> GetEnchantedStatesMapping(bool skipSecondHand) => []; // shell

    public override void ResetModel() => ItemsEquipped = [];
}
