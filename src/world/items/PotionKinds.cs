namespace KestroGames.PracticeWorld;

/// <summary>Potions as items and as what is left of them in the blood.</summary>
static class PotionKinds
{
    public const int Active = 3;

    const int LifePotion = 16, Kinds = 15;
    const int LifeCode = 12, DurationCode = 11, Hours = 72;

    public static Item Any(Random random, int level)
    {
        // Bigger ones are for those who can pay them.
        var size = random.Next(level < 20 ? 1 : level < 50 ? 2 : 3);
        return Make(random.Next(12) == 0 && level >= 50 ? LifePotion : 1 + size * 5 + random.Next(Kinds / 3));
    }

    public static Item Make(int kind) => new(ItemType.Potion, kind, 0, 0,
        [kind == LifePotion ? LifeCode : (kind - 1) % 5 + 1, DurationCode, 0], [Power(kind), Hours, 0]);

    /// <summary>In percent.</summary>
    public static int Power(int kind) => kind switch { LifePotion => 25, > 10 => 25, > 5 => 15, _ => 10 };

    public static long Duration => Hours * Balance.Hour;
}
