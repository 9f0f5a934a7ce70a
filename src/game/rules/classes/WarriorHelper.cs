/*
 * Fixes the warrior's numbers. BertHelper copies them, so a change here reaches Bert too, except
 * for life multiplier, second hand and icon.
 */
namespace KestroGames.Varnquist.Models;

public static class WarriorHelper
{
    public const float MaxBlockChance = 25;

    public static readonly ClassValues ClassValues = new()
    {
        CharacterClass = Class.Warrior,
        MainAttribute = AttributeType.Strength,
        WeaponClass = Class.Warrior,
        ArmorClass = Class.Warrior,
        LifeMultiplier = 5,
        DamageReductionMaxPercentage = 50,
        SecondaryWeaponSlotType = ItemType.Shield,
        ClassTextIcon = ClassValues.Icon("warrior_icon"),
    };
}
