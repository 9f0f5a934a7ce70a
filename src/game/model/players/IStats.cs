/*
 * Describes the five main attributes as settable base values and bonuses with read-only totals,
 * next to the damage range and the portal bonuses. Choose helps to look up one of five numbers by
 * attribute type. Its arguments are plain integers in the order strength, dexterity, intelligence,
 * constitution, luck, so a swapped pair compiles and gives wrong values: for Luck, the numbers 1,
 * 2, 3, 4, 5 give 5.
 */
namespace KestroGames.Varnquist.Models;

public interface IStats
{
    StatsType StatsType { get; }
    int GetBaseAttribute(AttributeType type);
    int GetBonus(AttributeType type);
    int Strength { get; set; }
    int TotalStrength { get; }
    int Dexterity { get; set; }
    int TotalDexterity { get; }
    int Intelligence { get; set; }
    int TotalIntelligence { get; }
    int Constitution { get; set; }
    int TotalConstitution { get; }
    int Luck { get; set; }
    int TotalLuck { get; }
    int StrengthBonus { get; set; }
    int DexterityBonus { get; set; }
    int IntelligenceBonus { get; set; }
    int ConstitutionBonus { get; set; }
    int LuckBonus { get; set; }
    int DamageMax { get; set; }
    int DamageMin { get; set; }
    int GuildPortalBonus { get; set; }
    int PlayerPortalBonus { get; set; }

    /// <summary>The one of five values that belongs to an attribute; 0 for what is none of the five.</summary>
    static int Choose(AttributeType type, int strength, int dexterity, int intelligence, int constitution, int luck) => type switch
    {
        AttributeType.Strength => strength,
        AttributeType.Dexterity => dexterity,
        AttributeType.Intelligence => intelligence,
        AttributeType.Constitution => constitution,
        AttributeType.Luck => luck,
        _ => 0,
    };
}
