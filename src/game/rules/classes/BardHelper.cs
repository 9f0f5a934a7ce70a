/*
 * Holds the bard's class values and the numbers of the songs, and works out how long a song lasts
 * and how it sounds. The duration bonus depends on constitution measured against intelligence, and
 * the quality picks the sound to play.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The bard's songs. Lists have an entry for each quality of a song.</summary>
public static class BardHelper
{
    public const int EffectCastRate = 4;
    public const int DurationBonusMin = 0;
    /// <summary>
    /// GetMaxDuration adds this, while GetDurationBonus returns DurationBonus2 at best, so the two
    /// must be changed together.
    /// </summary>
    public const int DurationBonusMax = 2;
    public const int DurationBonus1 = 1;
    /// <summary>
    /// With 200 intelligence, the bonus of 1 starts at 100 constitution.
    /// </summary>
    public const int DurationBonus1Percent = 50;
    public const int DurationBonus2 = 2;
    /// <summary>
    /// Tested before the lower threshold, as whoever reaches this one reaches both. With 200
    /// intelligence, the bonus of 2 starts at 150 constitution.
    /// </summary>
    public const int DurationBonus2Percent = 75;

    /// <summary>
    /// The three chances add up to 100.
    /// </summary>
    public static readonly IReadOnlyList<int> QualityLevelChances = [25, 50, 25];
    public static readonly IReadOnlyList<float> EffectValues = [20, 40, 60];
    public static readonly IReadOnlyList<int> BaseDurations = [1, 1, 2];

    /// <summary>
    /// These words end the names of the sound assets, so renaming one changes the path that
    /// PlayInstrument loads.
    /// </summary>
    static readonly string[] songQualities = ["bad", "medium", "good"];

    public static readonly ClassValues ClassValues = new()
    {
        CharacterClass = Class.Bard,
        MainAttribute = AttributeType.Intelligence,
        WeaponClass = Class.Mage,
        WeaponDamageFactor = 1.125f,
        ArmorClass = Class.Scout,
        DamageReductionFactor = 2,
        LifeMultiplier = 2,
        DamageReductionMaxPercentage = 50,
        ClassTextIcon = ClassValues.Icon("bard_icon"),
    };

    public static int GetMinDuration() => BaseDurations.Min();

    /// <summary>
    /// The longest base duration of 2 and the highest bonus of 2 make 4.
    /// </summary>
    public static int GetMaxDuration() => BaseDurations.Max() + DurationBonusMax;

    /// <summary>The constitution that reaches a share of the intelligence, in percent.</summary>
    public static int GetConstitutionFor(int intelligence, int percent) => (int)(intelligence * (percent / 100f));

    /// <summary>Bards with much constitution for their intelligence have the longer breath.</summary>
    public static int GetDurationBonus(int constitution, int intelligence) =>
        constitution >= GetConstitutionFor(intelligence, DurationBonus2Percent) ? DurationBonus2
            : constitution >= GetConstitutionFor(intelligence, DurationBonus1Percent) ? DurationBonus1
            : DurationBonusMin;

    /// <summary>
    /// Song power counts from 1 and the array from 0, so 2 gives "medium". Clamping keeps other
    /// values inside the array: 0 gives "bad" and 5 gives "good".
    /// </summary>
    public static string ToSongQualityString(int songPower) => songQualities[Math.Clamp(songPower - 1, 0, songQualities.Length - 1)];

    public static void PlayInstrument(int songPower) => ClassSounds.Play("sounds/bard/bard_sound_" + ToSongQualityString(songPower), 0.5f);
}
