/*
 * Answers fixed questions about races and runes: a race's side, a rune's element and the cap on a
 * rune bonus. CalculatedStats limits its rune sums with these caps, so changing one here changes
 * the figures derived there.
 */
namespace KestroGames.Varnquist.Models;

public static class CharacterHelper
{
    public const int ElementalResistanceMax = 75;
    public const int ElementalDamageMax = 60;

    /// <summary>In the order in which the character sheet looks for one to show.</summary>
    public static readonly IReadOnlyList<RuneAttributeType> ElementalDamageRunes =
        [RuneAttributeType.DamageFire, RuneAttributeType.DamageIce, RuneAttributeType.DamageThunder];

    public static Attitude GetAttitude(ICharacter character) => GetAttitude(character.Race);

    /// <summary>
    /// The ranges rely on the order of the Race values, so a race belongs to the side between whose
    /// ends its number lies.
    /// </summary>
    public static Attitude GetAttitude(Race race) => race switch
    {
        >= Race.Human and <= Race.Gnome => Attitude.Good,
        >= Race.Orc and <= Race.Demon => Attitude.Evil,
        _ => Attitude.None,
    };

    /// <summary>The most that all runes of a kind give together.</summary>
    public static int GetRuneMaxValues(RuneAttributeType type)
    {
        switch (type)
        {
            case RuneAttributeType.AdventureGoldBonus or RuneAttributeType.FindEpicChance: return 50;
            case RuneAttributeType.BetterItemQuality: return 5;
            case RuneAttributeType.AdventureXpBonus: return 10;
            case RuneAttributeType.AdventureHealthBonus: return 15;
            // This range and the next follow the numeric order of RuneAttributeType.
            case >= RuneAttributeType.ResistanceFire and <= RuneAttributeType.ResistanceAll: return ElementalResistanceMax;
            case >= RuneAttributeType.DamageFire and <= RuneAttributeType.DamageThunder: return ElementalDamageMax;
            default:
                // The cap of 0 then wipes out a positive sum in GetRuneBonus, so a rune type
                // summed there needs its own case.
                Log.Error($"No case for type {type}");
                return 0;
        }
    }

    /// <summary>
    /// ResistanceAll gives None, since it belongs to no single element.
    /// </summary>
    public static ElementalType GetRuneElement(RuneAttributeType type) => type switch
    {
        RuneAttributeType.ResistanceFire or RuneAttributeType.DamageFire => ElementalType.Fire,
        RuneAttributeType.ResistanceIce or RuneAttributeType.DamageIce => ElementalType.Ice,
        RuneAttributeType.ResistanceThunder or RuneAttributeType.DamageThunder => ElementalType.Lightning,
        _ => ElementalType.None,
    };
}
