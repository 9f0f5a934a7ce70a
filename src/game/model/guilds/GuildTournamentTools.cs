using static KestroGames.Varnquist.Models.GuildTournamentArea;

namespace KestroGames.Varnquist.Models;

/// <summary>The layout of the tournament's tower, in ten bands of levels, and what a character's runes bring to it.</summary>
public static class GuildTournamentTools
{
    public const int LevelsPerArea = 50;

    const int StoryVariants = 2;

    /// <summary>The last band is the first one's area again.</summary>
    static readonly (GuildTournamentArea Area, string Story, int Name)[] bands =
    [
        (AreaLimbo, "gt_limbo", 1), (AreaLust, "gt_lust", 2), (AreaGluttony, "gt_gluttony", 3), (AreaGreed, "gt_greed", 4), (AreaAnger, "gt_anger", 5),
        (AreaHeresy, "gt_heresy", 6), (AreaViolence, "gt_violence", 7), (AreaFraud, "gt_fraud", 8), (AreaTreason, "gt_treason", 9), (AreaLimbo, "gt_limbo", 1),
    ];

    /// <summary>What the content of a theme is called; empty for none.</summary>
    public static string GetName(GuildTournamentType type) => type == GuildTournamentType.LustAnger ? "lustanger" : "";

    /// <summary>The band that a level lies in, from 0. Past the last level it is one more than there are.</summary>
    public static int GetAreaIndex(long level) => (int)(Math.Max(0, level - 1) / LevelsPerArea);

    /// <summary>The <see cref="GuildTournamentArea"/> of a level, which is also the number of its background.</summary>
    public static int GetArea(long level) => (int)(level > GuildTournament.MaxLevels ? AreaLust : bands[GetAreaIndex(level)].Area);

    /// <summary>One of the stories of a level's area, by chance. "_title" and "_desc" complete it.</summary>
    public static string GetTextIDPrefix(long level) => $"{bands.ElementAtOrDefault(GetAreaIndex(level)).Story}_{Rand.Shared.Range(1, StoryVariants + 1)}";

    /// <param name="area">Of the raids, which count the bands from 1.</param>
    public static string GetAreaNameKey(int area) => area >= 1 && area <= bands.Length ? $"gt_location_{bands[area - 1].Name:00}" : "";

    public static long GetElementalReductionBonus(Player player, ElementalType type)
    {
        long? own = type switch
        {
            ElementalType.Fire => player.RuneFireDamageReductionBonus,
            ElementalType.Ice => player.RuneIceDamageReductionBonus,
            ElementalType.Lightning => player.RuneLightningDamageReductionBonus,
            _ => null,
        };
        return Math.Min(own + player.RuneAllDamageReductionBonus ?? 0, CharacterHelper.ElementalResistanceMax);
    }

    public static long GetElementalDamage(Player player, ElementalType type, bool isSecondary) => type switch
    {
        ElementalType.Fire => isSecondary ? player.RuneFireDamageBonusSecondary : player.RuneFireDamageBonus,
        ElementalType.Ice => isSecondary ? player.RuneIceDamageBonusSecondary : player.RuneIceDamageBonus,
        ElementalType.Lightning => isSecondary ? player.RuneLightningDamageBonusSecondary : player.RuneLightningDamageBonus,
        _ => 0,
    };
}
