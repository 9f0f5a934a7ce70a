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
    public int PlayerPortalBonus { get; set; } // shell

    /// <summary>Damage from the guild's portal, in percent. Companions share the own player's.</summary>
    public int GuildPortalBonus { get; set; } // shell

    public int DamageMax { get; set; }
    public int DamageMin { get; set; }

    public int TotalStrength => Strength + StrengthBonus;
    public int TotalDexterity => Dexterity + DexterityBonus;
    public int TotalIntelligence => Intelligence + IntelligenceBonus;
    public int TotalConstitution => Constitution + ConstitutionBonus;
    public int TotalLuck => Luck + LuckBonus;
    public bool HasGuildPortalBonus => GuildPortalBonus > 0;

    public int GetBaseAttribute(AttributeType type) => default; // shell
    public int GetBonus(AttributeType type) => default; // shell
    public int GetTotalAttribute(AttributeType type) => GetBaseAttribute(type) + GetBonus(type);

    /// <summary>The highest base attribute; luck does not count.</summary>
    public int GetHighestAttribute() => default; // shell

    public static long HitPoints(long level, Class characterClass, long totalConstitution, long portalBonus, long potionBoost, long runeBonus, bool isCompanion) => default; // shell
    public static int Damage(Class characterClass, IStats stats, int secondDamageMin, int secondDamageMax) => default; // shell
    public static int DollDamage(Class characterClass, int damageMin, int damageMax, int attributeValue, int portalBonus, int secondDamageMin, int secondDamageMax) => default; // shell
    public static float GetWeaponDamageFactor(Class characterClass) => 1; // shell
    public static float GetDollDamageFactor(int attributeValue, Class characterClass) => 1; // shell
    public static float CriticalHit(long level, long totalLuck) => default; // shell
    public static float GetDamageReductionFactor(Class characterClass) => 1; // shell
    public static long Defense(long totalStrength) => totalStrength / 2;
    public static long Evasion(long totalDexterity) => totalDexterity / 2;
    public static long Resistance(long totalIntelligence) => totalIntelligence / 2;

    public override void ResetModel()
    {
        Armor = Life = 0;
        Strength = Dexterity = Intelligence = Constitution = Luck = 0;
        StrengthBonus = DexterityBonus = IntelligenceBonus = ConstitutionBonus = LuckBonus = 0;
        PlayerPortalBonus = 0;
    }
}
