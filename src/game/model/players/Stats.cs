/*
 * Keeps base attributes and bonuses apart, so that totals are summed on each read and cannot go
 * stale. Portal bonuses of a companion are read from the own player's Stats. The static formulas
 * use no stored state and work on the values passed in, so they also serve for a character that is
 * only being calculated. They round down at set steps in float, and moving a rounding or changing
 * the type can shift results by a point.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The attributes of one character, companion or pet as the server sent them, and the formulas over them.</summary>
public sealed class Stats(GameModel root, StatsType type) : AModel<GameModel>(root), IStats
{
    public StatsType StatsType { get; } = type;
    public long Armor { get; set; }
    public long Life { get; set; }
    public int Strength { get; set; }
    public int Dexterity { get; set; }
    public int Intelligence { get; set; }
    public int Constitution { get; set; }
    public int Luck { get; set; }
    public int StrengthBonus { get; set; }
    public int DexterityBonus { get; set; }
    public int IntelligenceBonus { get; set; }
    public int ConstitutionBonus { get; set; }
    public int LuckBonus { get; set; }

    /// <summary>Hit points from the player's portal, in percent. Companions share the own player's.</summary>
    public int PlayerPortalBonus
    {
        // The own player's Stats must not be of type Companion, or this getter would call itself
        // without end. A value set on a companion is stored but not read back.
        get => StatsType == StatsType.Companion ? Root.Players.Own.Stats.PlayerPortalBonus : field;
        set;
    }

    /// <summary>Damage from the guild's portal, in percent. Companions share the own player's.</summary>
    public int GuildPortalBonus
    {
        get => StatsType == StatsType.Companion ? Root.Players.Own.Stats.GuildPortalBonus : field;
        set;
    }

    public int DamageMax { get; set; }
    public int DamageMin { get; set; }

    public int TotalStrength => Strength + StrengthBonus;
    public int TotalDexterity => Dexterity + DexterityBonus;
    public int TotalIntelligence => Intelligence + IntelligenceBonus;
    public int TotalConstitution => Constitution + ConstitutionBonus;
    public int TotalLuck => Luck + LuckBonus;
    public bool HasGuildPortalBonus => GuildPortalBonus > 0;

    /// <summary>
    /// Choose picks by position, so both calls must list the attributes in the same order.
    /// </summary>
    public int GetBaseAttribute(AttributeType type) => IStats.Choose(type, Strength, Dexterity, Intelligence, Constitution, Luck);
    public int GetBonus(AttributeType type) => IStats.Choose(type, StrengthBonus, DexterityBonus, IntelligenceBonus, ConstitutionBonus, LuckBonus);
    public int GetTotalAttribute(AttributeType type) => GetBaseAttribute(type) + GetBonus(type);

    /// <summary>The highest base attribute; luck does not count.</summary>
    public int GetHighestAttribute() => Math.Max(Math.Max(Strength, Dexterity), Math.Max(Intelligence, Constitution));

    /// <param name="isCompanion">Companions have the same formula.</param>
    public static long HitPoints(long level, Class characterClass, long totalConstitution, long portalBonus, long potionBoost, long runeBonus, bool isCompanion)
    {
        // Rounded down once after the portal and again after potion and runes. With a class factor
        // of 5, constitution 100, level 9 and a portal of 50 percent this is 1.5 * 5000 = 7500; a
        // potion of 25 percent makes it 9375, and runes of 10 percent give 10312.5, so 10312.
        float life = MathF.Floor((portalBonus + 100) / 100f * (CalculatedStats.GetLifeAttributeFactor(characterClass) * totalConstitution * (level + 1)));
        return (long)MathF.Floor((runeBonus + 100) / 100f * ((potionBoost + 100) / 100f * life));
    }

    /// <summary>The average damage of a hit.</summary>
    public static int Damage(Class characterClass, IStats stats, int secondDamageMin, int secondDamageMax)
    {
        var main = Character.GetMainAttribute(characterClass);
        // Base and bonus are added here because the formula expects the total of the class's main
        // attribute.
        int attribute = stats.GetBaseAttribute(main) + stats.GetBonus(main);
        return DollDamage(characterClass, stats.DamageMin, stats.DamageMax, attribute, stats.GuildPortalBonus, secondDamageMin, secondDamageMax);
    }

    public static int DollDamage(Class characterClass, int damageMin, int damageMax, int attributeValue, int portalBonus,
        int secondDamageMin, int secondDamageMax)
    {
        float weaponFactor = GetWeaponDamageFactor(characterClass);
        float factor = attributeValue / 10f + 1;
        // Both ends are rounded before they are averaged. Attribute 45 gives a factor of 5.5, so
        // damage 3 to 6 becomes 16 and 33; with weapon factor 1 the average is 24.5, and a portal
        // of 10 percent makes it 26.95, so 26.
        int lowest = (int)MathF.Floor(factor * (damageMin + secondDamageMin));
        int highest = (int)MathF.Floor(factor * (damageMax + secondDamageMax));
        return (int)MathF.Floor((lowest * weaponFactor + highest * weaponFactor) * 0.5f * ((portalBonus + 100) / 100f));
    }

    /// <summary>
    /// A class without values gets 1, which leaves the damage as it is.
    /// </summary>
    public static float GetWeaponDamageFactor(Class characterClass) => ClassValues.Get(characterClass)?.WeaponDamageFactor ?? 1;
    public static float GetDollDamageFactor(int attributeValue, Class characterClass) => (attributeValue / 10f + 1) * GetWeaponDamageFactor(characterClass);

    /// <summary>The chance of a critical hit in percent.</summary>
    public static float CriticalHit(long level, long totalLuck) =>
        level < 1 ? 0 : Math.Clamp(MathF.Floor(totalLuck * 5f / (level * 2) * 100) / 100, 0, 50);

    public static float GetDamageReductionFactor(Class characterClass) => ClassValues.Get(characterClass)?.DamageReductionFactor ?? 1;
    /// <summary>
    /// Whole-number division drops the half: 7 strength gives 3. Evasion and Resistance do the
    /// same.
    /// </summary>
    public static long Defense(long totalStrength) => totalStrength / 2;
    public static long Evasion(long totalDexterity) => totalDexterity / 2;
    public static long Resistance(long totalIntelligence) => totalIntelligence / 2;

    public override void ResetModel()
    {
        Armor = Life = 0;
        Strength = Dexterity = Intelligence = Constitution = Luck = 0;
        StrengthBonus = DexterityBonus = IntelligenceBonus = ConstitutionBonus = LuckBonus = 0;
        DamageMin = DamageMax = 0;
        // The setters write to this object alone, so resetting a companion leaves the own player's
        // portal bonuses untouched.
        PlayerPortalBonus = GuildPortalBonus = 0;
    }
}
