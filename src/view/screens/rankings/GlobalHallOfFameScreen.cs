namespace KestroGames.Varnquist.View.Screens;

/// <summary>The best hero and the best guild of each world.</summary>
public sealed class GlobalHallOfFameScreen : AHallOfFameScreen
{
    public override ScreenType Type => ScreenType.GlobalHallOfFame;
    public override NavigationSection NavigationSection => NavigationSection.HallOfFameInternational;

    protected override RankingType FirstType => RankingType.GlobalHeroes;
}
