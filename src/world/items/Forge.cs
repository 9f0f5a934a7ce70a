namespace KestroGames.PracticeWorld;

/// <summary>Makes items: what shops sell, quests bring and monsters drop.</summary>
static class Forge
{
    const int FirstEpic = 50, FirstOtherClass = 1000;
    const int EpicsOfArmor = 18, OtherEpics = 20, ArmorEpicsGap = 9;

    static readonly ItemType[] Arms =
        [ItemType.Weapon, ItemType.Shield, ItemType.Armor, ItemType.Shoes, ItemType.Gloves, ItemType.Helmet, ItemType.Belt];

    static readonly ItemType[] Jewellery = [ItemType.Necklace, ItemType.Ring, ItemType.Talisman];

    /// <param name="epics">How many times likelier than usual an epic one is.</param>
    public static Item Any(Random random, Class owner, int level, int epics = 1) =>
        random.Next(10) < 7 ? Arm(random, owner, level, epics) : Jewel(random, owner, level, epics);

    public static Item Arm(Random random, Class owner, int level, int epics = 1)
    {
        ItemType type;
        do type = Arms[random.Next(Arms.Length)];
        while (type == ItemType.Shield && ClassValues.Get(owner)!.SecondaryWeaponSlotType != ItemType.Shield);
        return Make(random, type, owner, level, RollQuality(random, level, epics));
    }

    public static Item Jewel(Random random, Class owner, int level, int epics = 1) =>
        Make(random, Jewellery[random.Next(Jewellery.Length)], owner, level, RollQuality(random, level, epics));

    /// <summary>What heroes carry who are only numbers.</summary>
    public static Item Shield(int level) => new(ItemType.Shield, 1 + level % 10, (int)WarriorHelper.MaxBlockChance, 0, new int[3], new int[3]);

    /// <param name="quality">How many attributes it raises; three make it epic.</param>
    public static Item Make(Random random, ItemType type, Class owner, int level, int quality)
    {
        var values = ClassValues.Get(owner)!;
        var maker = type == ItemType.Weapon ? values.WeaponClass : type is ItemType.Shield || Jewellery.Contains(type) ? Class.Warrior : values.ArmorClass;
        var (min, max) = type switch
        {
            ItemType.Weapon => Weapon(random, maker, level),
            ItemType.Shield => ((int)WarriorHelper.MaxBlockChance, 0),
            < ItemType.Necklace => (Math.Max(1, (int)(level * ClassValues.Get(maker)!.DamageReductionMaxPercentage / 5f * Around(random, 0.1))), 0),
            _ => (0, 0),
        };
        var (codes, points) = Attributes(random, values, level, quality, isDouble: type == ItemType.Weapon && maker != Class.Warrior);
        var picture = Picture(random, type, maker, isEpic: quality == 3) + FirstOtherClass * ((int)maker - 1);
        return new Item(type, picture, min, max, codes, points) { ItemQualityLevel = quality };
    }

    static int RollQuality(Random random, int level, int epics) => random.Next(100) switch
    {
        var roll when roll < 4 * epics && level >= Restrictions.EpicsUnlockLevel => 3,
        < 25 => 2,
        _ => 1,
    };

    static (int Min, int Max) Weapon(Random random, Class maker, int level)
    {
        maker.TryGetWeaponPowerFactor(out var power);
        return Foes.WeaponDamage(level * power * Around(random, 0.1));
    }

    /// <summary>The owner's main attribute and constitution come up more often than the others.</summary>
    static (int[] Codes, int[] Values) Attributes(Random random, ClassValues owner, int level, int quality, bool isDouble)
    {
        var pool = new List<int>
        {
            0, 1, 2, 3, 4, (int)owner.MainAttribute, (int)owner.MainAttribute, (int)AttributeType.Constitution, (int)AttributeType.Constitution
        };
        var (codes, values) = (new int[3], new int[3]);
        if (quality == 3) pool = [(int)owner.MainAttribute, (int)AttributeType.Constitution, (int)AttributeType.Luck];
        for (var i = 0; i < quality; i++)
        {
            var attribute = pool[random.Next(pool.Count)];
            pool.RemoveAll(other => other == attribute);
            codes[i] = attribute + 1;
            values[i] = Math.Max(1, (int)Math.Round((level + 1) * (quality == 1 ? 1 : 0.8) * (isDouble ? 2 : 1) * Around(random, 0.2)));
        }
        return (codes, values);
    }

    static int Picture(Random random, ItemType type, Class maker, bool isEpic)
    {
        var isArmor = type is >= ItemType.Armor and <= ItemType.Belt;
        if (isEpic)
        {
            var epic = random.Next(isArmor ? EpicsOfArmor : OtherEpics);
            return FirstEpic + epic + (isArmor && epic >= ArmorEpicsGap ? 2 : 0);
        }
        return 1 + random.Next(type switch
        {
            ItemType.Weapon when maker == Class.Warrior => 30,
            ItemType.Necklace => 21,
            ItemType.Ring => 16,
            ItemType.Talisman => 37,
            _ => 10,
        });
    }

    static double Around(Random random, double spread) => 1 - spread + 2 * spread * random.NextDouble();
}
