namespace KestroGames.PracticeWorld;

partial class Blessings
{
    /// <summary>Something for the backpack.</summary>
    [Word] void Item(Hero me, long number) => me.Bags.TryStore(me.Loot.Equipment());

    /// <summary>An epic item for the backpack.</summary>
    [Word] void Epic(Hero me, long number) => me.Bags.TryStore(me.Loot.Epic());

    /// <summary>So many slots beside the five of the backpack.</summary>
    [Word] void Chest(Hero me, long slots) => me.Bags.EnlargeChest((int)Math.Clamp(slots, 0, Bags.LargestChest));

    /// <summary>A gem by its number, 10 to 36; any gem for another number.</summary>
    [Word] void Gem(Hero me, long number) => me.Bags.TryStore(Gems.Exists(number) ? Gems.Make((int)number, me.Character.Level) : me.Loot.Gem());

    /// <summary>An item with the rune of this number: 31 to 39 on a ring, 40 to 42 on a weapon.</summary>
    [Word]
    void RuneItem(Hero me, long number)
    {
        var type = (RuneAttributeType)Math.Clamp(number, (int)RuneAttributeType.AdventureGoldBonus, (int)RuneAttributeType.DamageThunder);
        var rune = Rune.Make(realm.Random, type, me.Character.Level);
        me.Bags.TryStore(Forge.Make(realm.Random, rune.IsForWeapons ? ItemType.Weapon : ItemType.Ring,
            me.Character.Class, me.Character.Level, Forge.Epic, rune));
    }

    /// <summary>A potion by its number, 1 to 16.</summary>
    [Word] void Potion(Hero me, long kind) => me.Bags.TryStore(PotionKinds.Make((int)Math.Clamp(kind, 1, PotionKinds.LifePotion), me.Character.Level));
}
