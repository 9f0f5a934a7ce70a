/*
 * Lists heroes of all worlds and opens a chosen one in the world that its domain names, with the
 * action to watch a fight.
 */
namespace KestroGames.Varnquist.View.Components;

public sealed class GlobalHeroRankingController : AGlobalRankingController<HeroRank>
{
    protected override IRanking<HeroRank> Ranking => GameModel.Ranking.GlobalHero;
    protected override RankingType RankingType => RankingType.GlobalHeroes;
    protected override bool ShowsEntriesBeside => ScreenManager.IsLandscape;

    /// <summary>
    /// In this ranking GuildName carries the world's domain.
    /// </summary>
    protected override string DomainOf(HeroRank entry) => entry.GuildName;

    protected override ACommand CreateShowEntryCommand(HeroRank entry, VQSourceScreenInfo source, ServerDomainProvider world)
    {
        // Ranking and rank are already in the source; the hall's screen type is added before the
        // command receives it.
        source.SourceScreenType = ScreenType.GlobalHallOfFame;
        return new ShowPlayerCommand(entry.Name, ScreenPosition.Right, CharacterScreenMode.Other, sourceScreenInfo: source,
            attributeTabActions: CharacterAttributeTab.Actions.WatchFight, serverDomainProvider: world);
    }
}
