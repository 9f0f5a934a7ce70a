/*
 * Holds the necromancer's class values and the numbers of the three minions, and plays their
 * sounds. A minion's type number is turned into a name, which completes the path of its summon
 * sound.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The necromancer's minions. Lists have an entry for each of the three.</summary>
public static class NecromancerHelper
{
    /// <summary>
    /// Ends in a slash because the asset names are appended to it directly.
    /// </summary>
    public const string SoundAssetBundle = "sounds/necromancer/";
    public const string BlockSoundName = SoundAssetBundle + "necromancer_block_golem";
    public const int DemonHunterDamageBonus = 10;
    public const int IncantantionChance = 50;
    public const int Minion1ResurrectionChance = 50;
    public const int Minion1ResurrectionLimit = 2;
    public const int Minion2CritChanceBonus = 10;
    public const int Minion2MaxCritChance = 60;
    public const int Minion2CritDamageBonus = 50;
    public const int Minion3BlockChance = 25;

    public static readonly IReadOnlyList<int> MinionRounds = [3, 2, 4];
    public static readonly IReadOnlyList<int> DamageMultiplier = [25, 100, 0];

    public static readonly ClassValues ClassValues = new()
    {
        CharacterClass = Class.Necromancer,
        MainAttribute = AttributeType.Intelligence,
        WeaponClass = Class.Mage,
        WeaponDamageFactor = 0.5555556f,
        ArmorClass = Class.Mage,
        DamageReductionFactor = 2,
        LifeMultiplier = 4,
        DamageReductionMaxPercentage = 20,
        ClassTextIcon = ClassValues.Icon("necromancer_icon"),
    };

    /// <summary>
    /// Types count from 1, whereas the lists above are indexed from 0. The names are part of asset
    /// paths, so they must match the sounds.
    /// </summary>
    public static string GetMinionSoundName(int miniontype) => miniontype switch { 1 => "skeleton", 2 => "dog", 3 => "golem", _ => "" };

    /// <summary>
    /// Expects a type from 1 to 3; 2 plays "sounds/necromancer/necromancer_summon_dog" at half
    /// volume.
    /// </summary>
    public static void PlaySummonSound(int miniontype) => ClassSounds.Play($"{SoundAssetBundle}necromancer_summon_{GetMinionSoundName(miniontype)}", 0.5f);

    public static void PlayReviveSound() => ClassSounds.Play(SoundAssetBundle + "necromancer_revive_skeleton", 0.5f);
}
