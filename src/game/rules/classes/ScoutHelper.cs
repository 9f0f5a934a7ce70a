/*
 * Fixes the scout's numbers: dexterity as main attribute, scout weapons and armour, and both
 * damage factors left at 1.
 */
namespace KestroGames.Varnquist.Models;

public static class ScoutHelper
{
    public const float EvasionChance = 50;

    public static readonly ClassValues ClassValues = new()
    {
        CharacterClass = Class.Scout,
        MainAttribute = AttributeType.Dexterity,
        WeaponClass = Class.Scout,
        ArmorClass = Class.Scout,
        LifeMultiplier = 4,
        DamageReductionMaxPercentage = 25,
        ClassTextIcon = ClassValues.Icon("scout_icon"),
    };
}
