/*
 * Gives the values to insert into an achievement's text, as an array with one formatted rune sum,
 * or null for types without one.
 */
namespace KestroGames.Varnquist.Loca;

public static class AchievementLocaHelper
{
    /// <summary>The sums of runes that the idle game rewards; other achievements have no values.</summary>
    public static string[]? GetAchievementValues(AchievementType type)
    {
        // Zero marks a type without values. A double is needed, as 1e151 exceeds the integer
        // types.
        double runes = type switch
        {
            AchievementType.IdleGameRuneMillionaire => 1e6,
            AchievementType.IdleGameRunesRunesRunes => 1e12,
            AchievementType.IdleGameCapitalist => 1e18,
            AchievementType.IdleGameStinkingRich => 1e24,
            AchievementType.IdleGameRuneMaster => 1e33,
            AchievementType.IdleGameRuneEmperor => 1e151,
            _ => 0,
        };
        return runes == 0 ? null : [ResourceLocaHelper.LocalizeRunes(runes)];
    }
}
