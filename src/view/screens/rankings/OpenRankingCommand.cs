/*
 * Gives the shared opening logic the own world's hall and its five lists.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens the hall of fame of the own world.</summary>
public sealed class OpenRankingCommand(RankingType rankingType, int? rank, bool showLureButton)
    : AOpenRankingCommand(ScreenType.HallOfFame, rankingType, rank, showLureButton)
{
    protected override RankingType[] Types => [RankingType.Heroes, RankingType.Guilds, RankingType.Fortresses, RankingType.Pets, RankingType.Underworld];

    /// <summary>
    /// Toggle is not among Types, so an open hall moves on: from Underworld, index 4, (4 + 1) % 5
    /// leads back to Heroes.
    /// </summary>
    [Opens(NavigationSection.HallOfFameNational)]
    static ACommand FromMenu() => new OpenRankingCommand(RankingType.Toggle, null, showLureButton: false);
}
