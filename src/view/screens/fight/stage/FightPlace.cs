namespace KestroGames.Varnquist.View.Components;

/// <summary>Where a battle takes place, behind all who fight.</summary>
sealed class FightPlace(Image background, RectTransform overlay)
{
    public void Show(Fight fight, GameModel model)
    {
        var place = FightScreenContentHelper.GetBackgroundIdentifier(fight, model);
        if (background.Sprite is { } shown && shown == ContentManager.GetContent<Sprite>(place)) return;
        var show = background.ShowLater();
        ContentManager.LoadContent(place, () =>
        {
            show(ContentManager.GetContent<Sprite>(place));
            PositionBackground(isQuest: fight.FightType == FightType.Quest);
        });
        BgOverlayProvider.SetupOverlay(place, overlay);
    }

    public void Clear()
    {
        background.Sprite = null;
        BgOverlayProvider.ClearOverlay(overlay);
    }

    /// <summary>Places of expeditions are square and show more of the sky.</summary>
    void PositionBackground(bool isQuest)
    {
        bool isPortrait = ScreenManager.IsPortrait;
        bool isSquare = background.Sprite is { } sprite && sprite.Size.X <= sprite.Size.Y * 1.1f;
        var (size, at) = (isSquare, isPortrait) switch
        {
            (true, true) => (new Vector2(2000), new Vector2(-379, 130)),
            (true, false) => (new(2000), new(0, 166.6f)),
            (false, true) => (new(2484, 1740), new(isQuest ? AdventureScreen.PortraitModeBackgroundOffset : -621, 0)),
            _ => (new(2000, 1400), Vector2.Zero),
        };
        background.Rect.SetSize(size);
        background.Rect.AnchoredPosition = at;
    }
}
