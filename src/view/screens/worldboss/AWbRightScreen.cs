/*
 * Sets the scenery on opening and, when the ranking stands beside it, closes other right-hand
 * subscreens and hands the ranking its half of the picture. Derived screens supply the two
 * identifiers, which PreloadList asks for ahead of time; upright, only their own is needed.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Base of the screens that take turns beside the siege's ranking, and give it the left half of their scenery.</summary>
public abstract class AWbRightScreen : AWbScreen
{
    [Bound] Image background = null!;

    public override ContentIdentifier[] PreloadList => ScreenManager.IsPortrait ? [BackgroundIdentifier] : [BackgroundIdentifier, RankingBackgroundIdentifier];

    protected abstract ContentIdentifier BackgroundIdentifier { get; }
    protected abstract ContentIdentifier RankingBackgroundIdentifier { get; }

    /// <summary>Null upright.</summary>
    protected static WBRankingScreen? RankingBeside => ScreenManager.IsPortrait ? null : screenManager.CurrentScreen as WBRankingScreen;

    public override void OnOpenScreen()
    {
        background.Sprite = ContentManager.GetContent<Sprite>(BackgroundIdentifier);
        // Also ends here when the current screen is not the ranking, leaving only this screen's
        // own background set.
        if (RankingBeside is not { } ranking) return;
        // FindAll collects the matches first, so closing them does not disturb the loop.
        foreach (var other in ranking.Subscreens.FindAll(screen => screen.Type != Type && screen.Position == ScreenPosition.Right))
            CloseSubscreen(other.Type);
        ranking.SetBackground(ContentManager.GetContent<Sprite>(RankingBackgroundIdentifier));
        ranking.SetBackgroundOverlayActive(false);
    }

    public override void OnCloseScreen()
    {
        // Only beside the ranking's layout does closing take the current dialog along; upright it
        // is left alone.
        if (!ScreenManager.IsPortrait) screenManager.CloseCurrentDialog(callRefocus: false, isOpeningNewDialog: false);
    }
}
