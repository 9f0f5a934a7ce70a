namespace KestroGames.PracticeWorld;

/// <summary>Potions as items and as what is left of them in the blood. A kind is a picture: five attributes in three sizes, then life.</summary>
static class PotionKinds
{
    /// <summary>How many can work at a time.</summary>
    public const int Active = 3;

    public const int LifePotion = 16, Duration = Hours * Balance.Hour;

    const int LifePotionOdds = 12, Hours = 72;
    const int LifeCode = 12, DurationCode = 11;

    /// <summary>What drinking counts as.</summary>
    static readonly Dictionary<AttributeType, TaskType> Tasks = new()
    {
        [AttributeType.Strength] = TaskType.MagicShopBuyDrinkPotionStr,
        [AttributeType.Dexterity] = TaskType.MagicShopBuyDrinkPotionDex,
        [AttributeType.Intelligence] = TaskType.MagicShopBuyDrinkPotionInt,
        [AttributeType.Constitution] = TaskType.MagicShopBuyDrinkPotionConst,
        [AttributeType.Life] = TaskType.MagicShopBuyDrinkPotionLife,
    };

    public static int Of(AttributeType attribute, PotionSize size) => ((int)size - 1) * Character.Attributes + (int)attribute + 1;

    public static AttributeType Raises(int kind) => ((long)kind).ToPotionAttributeType();

    /// <summary>In percent.</summary>
    public static int Power(int kind) => kind switch { > 10 => 25, > 5 => 15, _ => 10 };

    /// <summary>Bigger ones are for those who can pay them.</summary>
    public static PotionSize LargestFor(int level) => (PotionSize)(level < 20 ? 1 : level < 50 ? 2 : 3);

    public static Item Any(Random random, int level)
    {
        var size = (PotionSize)random.Next(1, (int)LargestFor(level) + 1);
        bool isLife = random.Next(LifePotionOdds) == 0 && level >= Restrictions.EpicsUnlockLevel;
        return Make(isLife ? LifePotion : Of((AttributeType)random.Next(Character.Attributes), size), level);
    }

    public static Item Make(int kind, int level)
    {
        int code = kind == LifePotion ? LifeCode : (int)Raises(kind) + 1;
        int size = 1 + (kind - 1) / Character.Attributes;
        return new Item(ItemType.Potion, kind, 0, 0, [code, DurationCode, 0], [Power(kind), Hours, 0]) { Coins = Balance.Resale(Balance.Price(level, size)) };
    }

    /// <summary>One potion an attribute: the same again adds its time, a bigger one takes its place, a smaller one is refused.</summary>
    public static void Drink(Call call, int kind)
    {
        if (Tasks.TryGetValue(Raises(kind), out var task)) call.Me.Report(task);
        var potions = call.Me.Character.Potions;
        int place = potions.FindIndex(potion => Raises(potion.Kind) == Raises(kind));
        if (place < 0)
        {
            call.Refuse(potions.Count >= Active, "no more potions");
            potions.Add(new ActivePotion(kind, call.Now + Duration));
            return;
        }
        var old = potions[place];
        call.Refuse(old.Kind > kind, "no potion downgrade");
        potions[place] = new ActivePotion(kind, (old.Kind == kind ? old.Until : call.Now) + Duration);
    }
}
