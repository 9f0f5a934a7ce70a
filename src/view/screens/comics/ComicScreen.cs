/*
 * Shows the pictures of one comic as panels and plays their entrances. OnOpenScreen takes panels
 * from a pool and lays them out by the config for portrait or landscape; only OnAfterOpenedScreen
 * builds the sequence, because that reads the panels' places. CleanUp runs at opening and at
 * closing, and gives the panels back in the state the next entrance expects.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>A page of pictures that fall into place one after the other. A click anywhere closes it.</summary>
public sealed class ComicScreen : AVQScreen<ComicScreenProperties>
{
    [Bound] Image panelTemplate = null!;
    [Bound] RectTransform content = null!;
    [Bound] ContinueHint continueHint = null!;

    readonly List<Image> currentPanels = [];
    Sequence? currentSequence;

    public override ScreenType Type => ScreenType.Comic;
    public override ContentIdentifier[] PreloadList => Config is { } config ? [ComicViewHelper.GetImagesContentIdentifier(config)] : [];

    ComicConfig? Config => GameDataProvider.ComicConfigs.GetConfig(Properties.ComicType);

    /// <summary>
    /// Made at first use, since it needs the bound template and content. Taking a panel activates
    /// it; returning it runs PutAway.
    /// </summary>
    Pool<Image> ImagePool => field ??= new(() => Templates.Instantiate(panelTemplate, content), panel => panel.Object.Active = true, PutAway);

    public override void OnOpenScreen()
    {
        CleanUp();
        if (Config is not { } config) return;
        // Without the sprites the list is empty, and the screen opens with no panels.
        var sprites = ContentManager.GetContent<SpriteArray>(ComicViewHelper.GetImagesContentIdentifier(config))?.Sprites ?? [];
        var places = ScreenManager.IsPortrait ? config.PortraitImageData : config.ComicImageData;
        foreach (var (index, sprite) in sprites.Index()) AddPanel(sprite, places.ElementAtOrDefault(index));
    }

    void AddPanel(Sprite sprite, ComicImageData? place)
    {
        var panel = ImagePool.Get();
        panel.Sprite = sprite;
        // Pooled panels can come back in another order, so the sibling index is set anew to follow
        // the order of the sprites.
        panel.Rect.SiblingIndex = currentPanels.Count;
        currentPanels.Add(panel);
        // The panel is in currentPanels already, so the count that GetSequence checks still
        // matches the pictures.
        if (place == null)
        {
            Log.Warning("Comic Config does not contain enough data for images");
            return;
        }
        panel.Rect.AnchorMin = place.AnchorsMin;
        panel.Rect.AnchorMax = place.AnchorsMax;
        // With zero offsets the panel fills exactly the rectangle between its anchors.
        panel.Rect.OffsetMin = panel.Rect.OffsetMax = Vector2.Zero;
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        currentSequence = ComicViewHelper.GetSequence(Properties.ComicType, currentPanels).Call(continueHint.StartAnimation);
    }

    public override void OnCloseScreen() => CleanUp();
    /// <summary>
    /// The set lives in a static property, so the next player would otherwise miss the comics this
    /// one has seen.
    /// </summary>
    public override void OnPlayerLogout() => OpenComicCommand.ComicsShownThisSession.Clear();

    void CleanUp()
    {
        // Must come before the panels go back, or running tweens would go on changing panels that
        // have been put away.
        currentSequence?.Kill();
        ImagePool.ReturnAll();
        currentPanels.Clear();
        continueHint.Pause();
    }

    static void PutAway(Image panel)
    {
        panel.Object.Active = false;
        // Entrances only fade up to 1, so a reused panel has to start transparent. Angles and
        // scale are reset as well, since a killed tween can leave them halfway; the position is
        // set in AddPanel.
        panel.SetAlpha(0);
        panel.Rect.LocalAngles = Vector3.Zero;
        panel.Rect.LocalScale = Vector3.One;
        panel.Sprite = SpriteProvider.DefaultSprite;
    }
}
