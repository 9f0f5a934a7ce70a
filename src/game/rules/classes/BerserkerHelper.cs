/*
 * Fixes the berserker's numbers: warrior weapons at 1.25 of their damage, warrior armour and a
 * damage reduction factor of one half. The percentages below are worked out from these values, so
 * they follow when a value changes.
 */
namespace KestroGames.Varnquist.Models;

public static class BerserkerHelper
{
    public const int RageChance = 50;
    public const int MaxRageAmount = 15;

    public static readonly ClassValues ClassValues = new()
    {
        CharacterClass = Class.Berserker,
        MainAttribute = AttributeType.Strength,
        WeaponClass = Class.Warrior,
        WeaponDamageFactor = 1.25f,
        ArmorClass = Class.Warrior,
        DamageReductionFactor = 0.5f,
        LifeMultiplier = 4,
        DamageReductionMaxPercentage = 25,
        ClassAttributeModifier = 1.11111f,
        ClassTextIcon = ClassValues.Icon("berserker_icon"),
    };

    public static float ClassBonusPercentage => ClassValues.ClassAttributeModifier * 10;
    /// <summary>
    /// The factor of 0.5 gives 50.
    /// </summary>
    public static int DamageReductionPercentage => (int)(ClassValues.DamageReductionFactor * 100);
}
