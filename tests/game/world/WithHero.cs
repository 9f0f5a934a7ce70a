using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>A hero of some standing, who handles his things as the screens do.</summary>
public abstract class WithHero : WorldClient
{
    protected const int WeaponSlot = Inventory.WeaponIndex + 1;

    protected static OwnPlayer Own => Model.Players.Own;
    protected static Resources Purse => Model.Ressources;
    protected static Item[] Backpack => Own.OwnInventory.Backpack;
    protected static Item[] Worn => Own.Inventory.ItemsEquipped;

    /// <summary>As the world has him.</summary>
    private protected Hero Hero => World.Control.With(me => me);

    protected void EnterRich(int level, Class own = Class.Warrior)
    {
        Enter(own);
        foreach (string word in new[] { "gold", "mushrooms", "metal", "arcane" }) World.Control.Bless(word, 100_000_000);
        Bless("level", level);
    }

    /// <summary>Also lets the client learn of it.</summary>
    protected void Bless(string word, long number = 0)
    {
        Assert.True(World.Control.Bless(word, number));
        Do(new PollRequest());
    }

    /// <summary>Puts a plain piece of the hero's level into the backpack.</summary>
    protected Item Find(ItemType type, Class owner = Class.Warrior, int quality = 1)
    {
        int place = Array.FindIndex(Backpack, item => item.Type == ItemType.None);
        Hero.Bags.Store(Forge.Make(new Random(place), type, owner, Own.Level, quality));
        Do(new PollRequest());
        return Backpack[place];
    }

    /// <summary>A move of the item that the client has in a slot.</summary>
    protected static PlayerItemMoveRequest Move(DragDropArea area, int slot, DragDropArea target, int targetSlot = 0) =>
        new(area, slot, target, targetSlot, area switch
        {
            DragDropArea.WeaponShop => Model.WeaponShop.Items[slot - 1],
            DragDropArea.MagicShop => Model.MagicShop.Items[slot - 1],
            _ => Own.OwnInventory.TryFindPlayerOwnedItem(new ItemPosition(area, slot), out var item) ? item : null,
        });

    /// <summary>Wears, drinks or sets what lies first in the backpack, and sells what it replaces.</summary>
    protected static void Use(DragDropArea wearer = DragDropArea.Inventory, int slot = 0)
    {
        Do(Move(DragDropArea.Backpack, 1, wearer, slot));
        if (Backpack[0].Type != ItemType.None) Do(Move(DragDropArea.Backpack, 1, DragDropArea.WeaponShop));
    }

    protected static void Enchant(ItemType type, DragDropArea wearer = DragDropArea.Inventory) =>
        Do(new PlayerWitchEnchantItemRequest(1 + Array.FindIndex(Model.MagicShop.Scrolls!, scroll => scroll!.ItemType == type), wearer));
}
