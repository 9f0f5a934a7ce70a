namespace KestroGames.PracticeWorld;

/// <summary>A percentage for each element: of damage that is added, or of such damage that is kept off.</summary>
readonly record struct Elements(int Fire, int Ice, int Lightning)
{
    public static Elements Of(ElementalType element, int percent) => element switch
    {
        ElementalType.Fire => new(percent, 0, 0),
        ElementalType.Ice => new(0, percent, 0),
        ElementalType.Lightning => new(0, 0, percent),
        _ => default,
    };

    /// <summary>What the rune of a weapon adds.</summary>
    public static Elements DamageOf(Item? weapon) => new(
        ItemHelper.GetRuneValue(weapon, RuneAttributeType.DamageFire),
        ItemHelper.GetRuneValue(weapon, RuneAttributeType.DamageIce),
        ItemHelper.GetRuneValue(weapon, RuneAttributeType.DamageThunder));

    /// <summary>What the runes of worn items keep off.</summary>
    public static Elements ResistanceOf(IReadOnlyList<Item> worn)
    {
        return new(Against(RuneAttributeType.ResistanceFire), Against(RuneAttributeType.ResistanceIce), Against(RuneAttributeType.ResistanceThunder));

        int Against(RuneAttributeType rune) => CalculatedStats.GetRuneBonus(worn, rune) + CalculatedStats.GetRuneBonus(worn, RuneAttributeType.ResistanceAll);
    }

    public static Elements operator +(Elements a, Elements b) => new(a.Fire + b.Fire, a.Ice + b.Ice, a.Lightning + b.Lightning);

    /// <summary>The factor that this damage puts on a hit. Damage and resistance count up to the limits that the sheet names.</summary>
    public float FactorAgainst(Elements resistance) => 1 + Felt(Fire, resistance.Fire) + Felt(Ice, resistance.Ice) + Felt(Lightning, resistance.Lightning);

    static float Felt(int damage, int resistance) =>
        Math.Min(damage, CharacterHelper.ElementalDamageMax) / 100f * (1 - Math.Min(resistance, CharacterHelper.ElementalResistanceMax) / 100f);
}
