/*
 * Holds the paladin's class values and the numbers that differ in the second and third stance, and
 * plays the stance sounds. The class values serve as the baseline: the properties compare a stance
 * with them, so a change to the class values shifts those differences as well.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The paladin's stances.</summary>
public static class PaladinHelper
{
    public const string SoundAssetBundle = "sounds/paladinfightsounds/";
    public const float StanceChangeChance = 50;
    public const float MageBonusDamagePercentage = 50;
    public const float DefaultBlockChance = 30;
    public const float Stance2DamageHealConversion = 30;
    public const float Stance2BlockChance = 50;
    public const float Stance2WeaponDamageFactor = 0.568f;
    public const float Stance3BlockChance = 25;
    public const float Stance3WeaponDamageFactor = 1.253f;
    public const float Stance3DamageReductionMaxPercentage = 20;

    public static readonly ClassValues ClassValues = new()
    {
        CharacterClass = Class.Paladin,
        MainAttribute = AttributeType.Strength,
        WeaponClass = Class.Warrior,
        WeaponDamageFactor = 0.833f,
        ArmorClass = Class.Warrior,
        LifeMultiplier = 6,
        DamageReductionMaxPercentage = 45,
        SecondaryWeaponSlotType = ItemType.Shield,
        ClassTextIcon = ClassValues.Icon("paladin_icon"),
    };

    /// <summary>
    /// The second stance has no limit of its own and takes the class's 45.
    /// </summary>
    public static float Stance2DamageReductionMaxPercentage => ClassValues.DamageReductionMaxPercentage;
    /// <summary>
    /// A difference between factors, not a percentage: 0.833 less 0.568 is about 0.265.
    /// </summary>
    public static float Stance2DamageFactorReduction => ClassValues.WeaponDamageFactor - Stance2WeaponDamageFactor;
    /// <summary>
    /// The class's 45 less the stance's 20 gives 25 points.
    /// </summary>
    public static float Stance3MaxDamageReductionDiff => ClassValues.DamageReductionMaxPercentage - Stance3DamageReductionMaxPercentage;
    /// <summary>
    /// Here the stance's factor is the larger one, so the class's is subtracted: 1.253 less 0.833
    /// is about 0.42.
    /// </summary>
    public static float Stance3DamageFactorIncrease => Stance3WeaponDamageFactor - ClassValues.WeaponDamageFactor;

    /// <summary>
    /// Only returns the path and leaves playing to the caller, unlike the methods below.
    /// </summary>
    public static string GetBlockSound() => SoundAssetBundle + "paladin_stance_defensive_block";
    public static void PlayHealSound() => ClassSounds.Play(SoundAssetBundle + "paladin_stance_defensive_heal", 1);
    public static void PlayWeaponSound() => ClassSounds.Play(SoundAssetBundle + "paladin_stance_offensive_attack", 1);
    public static void PlaySmiteSound() => ClassSounds.Play(SoundAssetBundle + "paladin_stance_offensive_smite", 1);
}
