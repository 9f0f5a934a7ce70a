/*
 * Holds ranking pictures and picks a background by bracket number.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>What the rankings of all events share.</summary>
public sealed class EventRankingSprites
{
    public List<Sprite> RankingBracketBg { get; set; } = [];
    public Sprite? RankingFinalBanner { get; set; }

    /// <summary>
    /// Brackets count from 1: of 3 backgrounds, 0 gets the first and 7 the third.
    /// </summary>
    public Sprite GetBracketBg(int bracketNumber) => RankingBracketBg[Math.Clamp(bracketNumber, 1, RankingBracketBg.Count) - 1];
}
