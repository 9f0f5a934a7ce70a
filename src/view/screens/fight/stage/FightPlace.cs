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
            PositionBackground(fight.FightType);
        });
        BgOverlayProvider.SetupOverlay(place, overlay);
    }

    public void Clear()
    {
        background.Sprite = null;
        BgOverlayProvider.ClearOverlay(overlay);
    }

    /// <summary>Places of expeditions are square and show more of the sky. Habitats are wide, and their ground begins lower than elsewhere.</summary>
    void PositionBackground(FightType type)
    {
        bool isPortrait = ScreenManager.IsPortrait;
        bool isSquare = background.Sprite is { } sprite && sprite.Size.X <= sprite.Size.Y * 1.1f;
        bool isHabitat = type is FightType.PetsDungeon or FightType.PetsAttack or FightType.PetsDefend;
        var (size, at) = (isSquare, isPortrait) switch
        {
            (true, true) => (new Vector2(2000), new Vector2(-379, 130)),
            (true, false) => (new(2000), new(0, 166.6f)),
            (false, true) when isHabitat => (new(3982, 2240), new(-1370, 250)),
            (false, false) when isHabitat => (new(2489, 1400), Vector2.Zero),
            (false, true) => (new(2484, 1740), new(type == FightType.Quest ? AdventureScreen.PortraitModeBackgroundOffset : -621, 0)),
            _ => (new(2000, 1400), Vector2.Zero),
        };
        background.Rect.SetSize(size);
        background.Rect.AnchoredPosition = at;
    }
}
