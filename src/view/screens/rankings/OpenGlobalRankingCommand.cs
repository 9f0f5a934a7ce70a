/*
 * Gives the shared opening logic the international hall and its two lists.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the international hall of fame.</summary>
public sealed class OpenGlobalRankingCommand(RankingType rankingType, int? rank, bool showLureButton)
    : AOpenRankingCommand(ScreenType.GlobalHallOfFame, rankingType, rank, showLureButton)
{
    protected override RankingType[] Types => [RankingType.GlobalHeroes, RankingType.GlobalGuilds];

    /// <summary>
    /// Toggle is not among Types, so the menu opens the heroes first and, while the hall is open,
    /// switches between the two.
    /// </summary>
    [Opens(NavigationSection.HallOfFameInternational)]
    static ACommand FromMenu() => new OpenGlobalRankingCommand(RankingType.Toggle, null, showLureButton: false);
}
