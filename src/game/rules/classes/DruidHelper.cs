/*
 * Fixes the druid's numbers, with mage weapons at a third of their damage and scout armour. The
 * animation override makes GetAnimationClass return Warrior whenever a weapon is held, whatever
 * class the weapon has.
 */
namespace KestroGames.Varnquist.Models;

public static class DruidHelper
{
    public const float DiveIncrease = 5;
    public const int DiveMaxChance = 50;
    public const int DiveAttackChance = 15;
    public const float DiveAttackDamage = 80;
    /// <summary>
    /// Equals DiveAttackDamage divided by 100 but is written out separately, so change both
    /// together.
    /// </summary>
    public const float DiveAttackDamageFactor = 0.8f;
    public const int BearMaxCriticalHitChanceRage = 75;
    public const int BearCriticalHitChanceBonus = 10;
    public const int BearCriticalHitDamageRage = 400;
    public const int NormalFormEvasionChance = 35;
    public const float DamageBonusDemonHunter = 15;
    public const float DamageBonusMage = 33;

    public static readonly ClassValues ClassValues = new()
    {
        CharacterClass = Class.Druid,
        MainAttribute = AttributeType.Intelligence,
        WeaponClass = Class.Mage,
        WeaponDamageFactor = 0.33333334f,
        ArmorClass = Class.Scout,
        LifeMultiplier = 5,
        DamageReductionMaxPercentage = 25,
        OverrideAnimationClassWithWeapon = Class.Warrior,
        ClassTextIcon = ClassValues.Icon("druid_icon"),
    };
}
