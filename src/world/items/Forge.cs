namespace KestroGames.PracticeWorld;

/// <summary>Makes a piece of equipment to order. What a hero is likely to come by is the matter of <see cref="Loot"/>.</summary>
static class Forge
{
    /// <summary>The quality of an epic item.</summary>
    public const int Epic = 3;

    const int FirstEpic = 50, FirstOtherClass = 1000, LegendaryLeadPercent = 15;
    const int EpicsOfArmor = 18, OtherEpics = 20, ArmorEpicsGap = 9;

    /// <summary>What heroes carry who are only numbers.</summary>
    public static Item Shield(int level) => new(ItemType.Shield, 1 + level % 10, (int)WarriorHelper.MaxBlockChance, 0, new int[3], new int[3]);

    /// <summary>An item with its level, and with the price that a shop pays for it.</summary>
    /// <param name="quality">How many attributes it raises; three make it epic.</param>
    /// <param name="set">Of legendary items, whose look it has; 0 for any usual look.</param>
    public static Item Make(Random random, ItemType type, Class owner, int level, int quality, Rune rune = default, int set = 0)
    {
        var values = ClassValues.Get(owner)!;
        var maker = type switch
        {
            ItemType.Weapon => values.WeaponClass,
            >= ItemType.Armor and <= ItemType.Belt => values.ArmorClass,
            _ => Class.Warrior,
        };
        var (min, max) = type switch
        {
            ItemType.Weapon => Weapon(random, maker, level),
            ItemType.Shield => ((int)WarriorHelper.MaxBlockChance, 0),
            < ItemType.Necklace => (Armor(random, maker, level), 0),
            _ => (0, 0),
        };
        double size = (level + 1) * (quality == 1 ? 1 : 0.8) * (type == ItemType.Weapon && maker != Class.Warrior ? 2 : 1);
        var (codes, points) = Attributes(random, owner, size, quality, rune);
        int picture = (set > 0 ? set : Picture(random, type, maker, isEpic: quality == Epic)) + FirstOtherClass * ((int)maker - 1);
        return new Item(type, picture, min, max, codes, points)
        {
            ItemQualityLevel = level,
            Coins = Balance.Resale(Balance.Price(level, Math.Max(1, quality))),
        };
    }

    /// <summary>An epic item that is some levels ahead of its finder, with a socket where one fits.</summary>
    public static Item Legendary(Random random, ItemType type, Class owner, int level, int set)
    {
        var item = Make(random, type, owner, level + level * LegendaryLeadPercent / 100, Epic, set: set);
        if (type != ItemType.Shield) item.Socket = Gems.EmptySocket;
        return item;
    }

    /// <summary>All attributes, the owner's main one and constitution three times each.</summary>
    public static List<AttributeType> Favourites(Class owner)
    {
        var main = ClassValues.Get(owner)!.MainAttribute;
        return
        [
            AttributeType.Strength, AttributeType.Dexterity, AttributeType.Intelligence, AttributeType.Constitution, AttributeType.Luck,
            main, main, AttributeType.Constitution, AttributeType.Constitution,
        ];
    }

    static (int Min, int Max) Weapon(Random random, Class maker, int level)
    {
        maker.TryGetWeaponPowerFactor(out float power);
        return Foes.WeaponDamage(level * power * Around(random, 0.1));
    }

    /// <summary>Five pieces reach the class's limit.</summary>
    static int Armor(Random random, Class maker, int level) =>
        Math.Max(1, (int)(level * ClassValues.Get(maker)!.DamageReductionMaxPercentage / 5f * Around(random, 0.1)));

    static (int[] Codes, int[] Values) Attributes(Random random, Class owner, double size, int quality, Rune rune)
    {
        int[] codes = new int[3];
        int[] values = new int[3];
        var main = ClassValues.Get(owner)!.MainAttribute;
        codes[Rune.Place] = (int)rune.Type;
        values[Rune.Place] = rune.Value;
        if (quality == Epic && rune != default)
        {
            // The rune takes a place, so one code stands for all three attributes.
            codes[0] = (int)AttributeType.StrengthConstitutionLuck + (int)main;
            values[0] = Points();
            return (codes, values);
        }
        var pool = quality == Epic ? [main, AttributeType.Constitution, AttributeType.Luck] : Favourites(owner);
        for (int i = 0; i < quality; i++)
        {
            var attribute = pool[random.Next(pool.Count)];
            pool.RemoveAll(other => other == attribute);
            codes[i] = (int)attribute + 1;
            values[i] = Points();
        }
        return (codes, values);

        int Points() => Math.Max(1, (int)Math.Round(size * Around(random, 0.2)));
    }

    static int Picture(Random random, ItemType type, Class maker, bool isEpic)
    {
        bool isArmor = type is >= ItemType.Armor and <= ItemType.Belt;
        if (isEpic)
        {
            int epic = random.Next(isArmor ? EpicsOfArmor : OtherEpics);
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
