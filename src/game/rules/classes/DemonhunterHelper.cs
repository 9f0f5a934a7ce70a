/*
 * Fixes the demon hunter's numbers, which pair scout weapons with warrior armour. Both the weapon
 * damage factor and the damage reduction factor are left at their default of 1.
 */
namespace KestroGames.Varnquist.Models;

public static class DemonhunterHelper
{
    public const int RevivalChance = 44;
    public const int RevivalHPRegainPercentage = 90;
    public const int RevivalChanceDecrease = 11;
    public const int RevivalHPRegainDecreasePercentage = 10;

    public static readonly ClassValues ClassValues = new()
    {
        CharacterClass = Class.DemonHunter,
        MainAttribute = AttributeType.Dexterity,
        WeaponClass = Class.Scout,
        ArmorClass = Class.Warrior,
        LifeMultiplier = 4,
        DamageReductionMaxPercentage = 50,
        ClassTextIcon = ClassValues.Icon("demonhunter_icon"),
    };
}
