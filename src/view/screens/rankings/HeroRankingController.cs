namespace KestroGames.Varnquist.View.Components;

public sealed class HeroRankingController : APlayerRankingController<HeroRank>
{
    /// <summary>The next sheet opens on its attributes, where a hero can be lured.</summary>
    public bool ShowLureButton { get; set; }

    protected override IRanking<HeroRank> Ranking => GameModel.Ranking.Hero;
    protected override RankingType RankingType => RankingType.Heroes;

    protected override CharacterTab TakeForcedTab()
    {
        var tab = ShowLureButton ? CharacterTab.Attributes : CharacterTab.None;
        ShowLureButton = false;
        return tab;
    }
}
