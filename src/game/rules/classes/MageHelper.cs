/*
 * Fixes the mage's numbers: mage weapons and armour, two hit points for each point of constitution
 * and level, both damage factors at 1.
 */
namespace KestroGames.Varnquist.Models;

public static class MageHelper
{
    public const float PaladinBonusDamagePercentage = 50;

    public static readonly ClassValues ClassValues = new()
    {
        CharacterClass = Class.Mage,
        MainAttribute = AttributeType.Intelligence,
        WeaponClass = Class.Mage,
        ArmorClass = Class.Mage,
        LifeMultiplier = 2,
        DamageReductionMaxPercentage = 10,
        ClassTextIcon = ClassValues.Icon("mage_icon"),
    };
}
