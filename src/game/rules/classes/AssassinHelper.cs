/*
 * Fixes the assassin's numbers: warrior weapons at 0.625 of their damage, scout armour and a
 * weapon in the second hand too. DamageReductionFactor is not set and stays 1.
 */
namespace KestroGames.Varnquist.Models;

public static class AssassinHelper
{
    public const float EvasionChance = 50;

    public static readonly ClassValues ClassValues = new()
    {
        CharacterClass = Class.Assassin,
        MainAttribute = AttributeType.Dexterity,
        WeaponClass = Class.Warrior,
        WeaponDamageFactor = 0.625f,
        ArmorClass = Class.Scout,
        LifeMultiplier = 4,
        DamageReductionMaxPercentage = 25,
        SecondaryWeaponSlotType = ItemType.Weapon,
        ClassTextIcon = ClassValues.Icon("assassin_icon"),
    };
}
