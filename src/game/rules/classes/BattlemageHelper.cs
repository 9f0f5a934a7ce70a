/*
 * Fixes the battlemage's numbers and works out the fireball's damage.
 * CalculateFireballLifePercentage turns the enemy's life multiplier into a share, which
 * FireBallExpectedDamage then takes of the battlemage's own life. The Class enum calls this class
 * Warlock.
 */
namespace KestroGames.Varnquist.Models;

public static class BattlemageHelper
{
    /// <summary>The fireball's share of the own life for each point of the enemy's life multiplier.</summary>
    public const float FireballPercentageHPFactor = 0.05f;

    public const int MaxEnemyDamagePercentage = 33;

    public static readonly ClassValues ClassValues = new()
    {
        CharacterClass = Class.Warlock,
        MainAttribute = AttributeType.Strength,
        WeaponClass = Class.Warrior,
        ArmorClass = Class.Mage,
        DamageReductionFactor = 5,
        LifeMultiplier = 5,
        DamageReductionMaxPercentage = 50,
        ClassAttributeModifier = 1.11111f,
        ClassBonusConsidersGems = true,
        ClassTextIcon = ClassValues.Icon("battlemage_icon"),
    };

    public static float ClassBonusPercentage => ClassValues.ClassAttributeModifier * 10;

    /// <summary>
    /// Returns a fraction, not a percentage: an enemy with a multiplier of 5 gives 0.25.
    /// </summary>
    public static float CalculateFireballLifePercentage(float enemyLifeMultiplier) => FireballPercentageHPFactor * enemyLifeMultiplier;

    /// <summary>
    /// Expects that fraction: 1000 life at 0.25 gives 250. The cast drops any remainder.
    /// </summary>
    public static long FireBallExpectedDamage(long ownLife, float percentage) => (long)(ownLife * percentage);
}
