namespace KestroGames.PracticeWorld;

/// <summary>A rune as it stands in an item's third attribute. Weapons carry those of damage, shields none, all else the others.</summary>
readonly record struct Rune(RuneAttributeType Type, int Value)
{
    public const int Place = 2;

    /// <summary>From here on runes can have their full value.</summary>
    const double FullLevel = 300;

    public bool IsForWeapons => ((int)Type).IsDamageRuneAttribute();

    /// <summary>One that suits a type of item; none for a shield.</summary>
    public static Rune Any(Random random, ItemType carrier, int level)
    {
        if (carrier == ItemType.Shield) return default;
        var (first, last) = carrier == ItemType.Weapon
            ? (RuneAttributeType.DamageFire, RuneAttributeType.DamageThunder)
            : (RuneAttributeType.AdventureGoldBonus, RuneAttributeType.ResistanceAll);
        return Make(random, (RuneAttributeType)random.Next((int)first, (int)last + 1), level);
    }

    /// <summary>One weapon can reach the limit of what counts, two or three resistances, five of the others.</summary>
    public static Rune Make(Random random, RuneAttributeType type, int level)
    {
        double share = type switch
        {
            >= RuneAttributeType.DamageFire => 1,
            >= RuneAttributeType.ResistanceFire and < RuneAttributeType.ResistanceAll => 0.5,
            _ => 0.2,
        };
        double ripeness = Math.Min(1, level / FullLevel) * (0.7 + 0.3 * random.NextDouble());
        return new Rune(type, (int)Math.Ceiling(CharacterHelper.GetRuneMaxValues(type) * share * ripeness));
    }
}
