/*
 * Numbers the five basic attributes from 0 to 4; Life is the key for the health potion.
 */
namespace KestroGames.Varnquist.Models;

public enum AttributeType
{
    None = -1,
    Strength = 0,
    Dexterity = 1,
    Intelligence = 2,
    Constitution = 3,
    Luck = 4,
    All = 5,
    Life = 15,
    StrengthConstitutionLuck = 21,
    DexterityConstitutionLuck = 22,
    IntelligenceConstitutionLuck = 23,
}
