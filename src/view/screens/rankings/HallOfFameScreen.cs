/*
 * Shows the own world's hall of fame with its title, its tabs and a mason who reacts when the
 * player's hero rank has changed. Opening writes the title and hands the lure wish to the hero
 * list; after opening, the rank is compared with the one remembered in cutRank.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The five rankings of the own world.</summary>
public sealed class HallOfFameScreen : AHallOfFameScreen
{
    const float SighSeconds = 1.5f;

    [Bound] LocaText titleText = null!;
    [Bound] Image mason = null!;

    /// <summary>Where the mason last cut the player's name.</summary>
    long cutRank;

    public Sprite? SighingMason { get; set; }

    public override ScreenType Type => ScreenType.HallOfFame;
    public override NavigationSection NavigationSection => NavigationSection.HallOfFameNational;

    public override ACommand? AfterCloseClickedAction =>
        screenManager.PreviousScreenType == ScreenType.GuildHUB ? new OpenOwnGuildCommand() : base.AfterCloseClickedAction;

    protected override RankingType FirstType => RankingType.Heroes;

    public override void OnOpenScreen()
    {
        titleText.ShowAsItIs($"{LocaProvider.Localize("hall_of_fame")} {GameModel.Server.CurrentWorldNameHallOfFame}");
        // Set at each opening, so a wish that no sheet has used up does not linger into the next
        // one.
        controllers.OfType<HeroRankingController>().Single().ShowLureButton = Properties.ShowLureButton;
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        long rank = GameModel.Players.Own.HeroRank;
        // Clears a sigh that may not have run to its end.
        mason.OverrideSprite = null;
        // Zero means that no rank is remembered, so the first opening stays quiet. After that any
        // change counts, up or down: 120 and then 118 makes him sigh.
        if (cutRank != 0 && cutRank != rank) Run(Sigh());
        cutRank = rank;
    }

    /// <summary>
    /// Otherwise the next player's rank would be compared with this one's.
    /// </summary>
    public override void OnPlayerLogout() => cutRank = 0;

    public void OnFortressClicked() => TurnTo(RankingType.Fortresses);
    public void OnPetsClicked() => TurnTo(RankingType.Pets);
    public void OnUnderworldClicked() => TurnTo(RankingType.Underworld);

    IEnumerable<Wait> Sigh()
    {
        mason.OverrideSprite = SighingMason;
        yield return Wait.Seconds(SighSeconds);
        mason.OverrideSprite = null;
    }
}
