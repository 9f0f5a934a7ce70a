namespace KestroGames.PracticeWorld;

/// <summary>Draws what a hero finds or is offered: by class and level, and by the runes and enchantments that are worn.</summary>
sealed class Loot(Hero me)
{
    public const int SocketLevel = 25;

    /// <summary>For strangers it stands for the thousand runes of the arena manager, which opens then.</summary>
    public const int RuneLevel = Restrictions.IdleGameUnlockLevel;

    const double ArmChance = 0.7, EpicChance = 0.04, SecondAttributeChance = 0.22, SocketChance = 1 / 8.0, RuneChance = 1 / 5.0;
    const double QuestItemChance = 1 / 4.0, GemChance = 1 / 10.0, MushroomChance = 1 / 20.0;

    static readonly ItemType[] Arms = [ItemType.Weapon, ItemType.Armor, ItemType.Shoes, ItemType.Gloves, ItemType.Helmet, ItemType.Belt, ItemType.Shield];
    static readonly ItemType[] Jewellery = [ItemType.Necklace, ItemType.Ring, ItemType.Talisman];

    /// <summary>The level of the items.</summary>
    public int Level => me.Character.Level + me.Bags.Runes(RuneAttributeType.BetterItemQuality);

    Random Random => me.Realm.Random;
    Class Class => me.Character.Class;

    /// <summary>Anything that the hero can wear.</summary>
    /// <param name="epics">How many times likelier than usual an epic one is.</param>
    public Item Equipment(int epics = 1) => Make(AnyType(), Quality(epics));

    public Item Arm(int epics = 1) => Make(ArmType(), Quality(epics));

    public Item Jewel(int epics = 1) => Make(JewelType(), Quality(epics));

    public Item Epic() => Make(AnyType(), Forge.Epic);

    /// <summary>A weapon or a piece of armour for one of the three.</summary>
    public Item ForCompanion(bool isEpic) =>
        Forge.Make(Random, Arms[Random.Next(Arms.Length - 1)], Companions.AnyClass(Random), Level, isEpic ? Forge.Epic : Quality(epics: 1));

    public Item Gem() => Gems.Any(Random, Class, Level);

    /// <summary>The item of a quest or an expedition; most have none.</summary>
    public Item? QuestItem()
    {
        if (!Happens(QuestItemChance, me.Bags.Enchantment(EnchantmentType.NecklaceMoreItems))) return null;
        return me.Character.Level >= SocketLevel && Happens(GemChance) ? Gem() : Equipment(me.Times(SpecialSubEvent.EpicAdventure));
    }

    /// <summary>What grew by the way of a quest or an expedition.</summary>
    public int QuestMushrooms()
    {
        if (!Happens(MushroomChance, me.Bags.Enchantment(EnchantmentType.ArmorMushrooms))) return 0;
        me.Achievements.Count(AchievementType.Shroomer);
        return 1;
    }

    /// <summary>An item of one type and quality, with luck with a socket or a rune.</summary>
    public Item Make(ItemType type, int quality)
    {
        var rune = me.Manager.FindsRuneItems && Happens(RuneChance) ? Rune.Any(Random, type, Level) : default;
        var item = Forge.Make(Random, type, Class, Level, quality, rune);
        if (me.Character.Level >= SocketLevel && type != ItemType.Shield && Happens(SocketChance)) item.Socket = Gems.EmptySocket;
        return item;
    }

    ItemType AnyType() => Happens(ArmChance) ? ArmType() : JewelType();

    ItemType ArmType() => Arms[Random.Next(Class.GetSecondarySlotType() == ItemType.Shield ? Arms.Length : Arms.Length - 1)];

    ItemType JewelType() => Jewellery[Random.Next(Jewellery.Length)];

    int Quality(int epics)
    {
        if (me.Character.Level >= Restrictions.EpicsUnlockLevel && Happens(EpicChance * epics, me.Bags.Runes(RuneAttributeType.FindEpicChance)))
            return Forge.Epic;
        return Happens(SecondAttributeChance) ? 2 : 1;
    }

    /// <param name="better">By how many percent the chance is better than usual.</param>
    bool Happens(double chance, int better = 0) => Random.NextDouble() < chance * (1 + better / 100.0);
}

partial class Hero
{
    public Loot Loot => new(this);
}
