namespace KestroGames.Varnquist.View.Components;

/// <summary>The tavern's room with those who are always there, and what the season and special events hang into it.</summary>
public sealed class TavernRoom : Component
{
    /// <summary>The least of the room's height that makes sense: down to the quests' sign.</summary>
    const float SeenHeight = 1328;

    /// <summary>What event overlays were drawn for.</summary>
    static readonly Vector2 overlayCanvas = new(2000, 1400);

    [Bound] Image streetImage = null!;
    [Bound] Image backgroundImage = null!;
    [Bound] Image? pillarImage;
    [Bound] RectTransform lightContainer = null!;
    [Bound] RectTransform candleHolderContainer = null!;
    [Bound] KestroButton shellgamerButton = null!;
    [Bound] KestroButton barkeeperButton = null!;
    [Bound] KestroButton guardButton = null!;
    [Bound] Image eventOverlayBackImage = null!;
    [Bound] Image eventOverlayFrontImage = null!;
    [Bound] Image eventOverlayCandleholderImage = null!;
    [Bound] Image eventOverlayBarkeeperImage = null!;

    SceneObject? barkeeperLamp;

    public bool IsFurnished => backgroundImage.Sprite != null;

    /// <summary>Shows the room's whole width, and of its lower end as much as there is space for.</summary>
    public void FitInto(Vector2 place)
    {
        float across = place.X / Rect.Size.X;
        // Only upright can the player drag into view what does not fit.
        float scale = MathF.Min(place.Y / SeenHeight, ScreenManager.IsPortrait ? MathF.Max(across, place.Y / Rect.Size.Y) : across);
        var middle = new Vector2(0, -MathF.Max(0, place.Y - Rect.Size.Y * scale) / 2);
        if (Rect.LocalScale.X != scale) Rect.LocalScale = new(scale, scale, 1);
        if (Rect.AnchoredPosition != middle) Rect.AnchoredPosition = middle;
    }

    // ---- what is always there

    public void Furnish()
    {
        var assets = ContentManager.GetContent<TavernAssets>();
        if (assets?.LightsTemplate is { } lights) Templates.Instantiate(lights, lightContainer).Active = true;
        if (pillarImage != null) pillarImage.Sprite = assets?.PillarSprite;
        ShowFaces();
    }

    public void ShowFaces()
    {
        if (ContentManager.GetContent<BaseTavernSprites>() is not { } sprites) return;
        backgroundImage.Sprite = sprites.BackgroundImageSprite ?? SpriteProvider.DefaultSprite;
        Light(shellgamerButton, sprites.ShellGamerOverlaySprite);
        Light(barkeeperButton, sprites.BarkeeperOverlaySprite);
        Light(guardButton, sprites.GuardOverlaySprite);
    }

    /// <summary>Outside it is as light, and as cold, as in the town.</summary>
    public void ShowStreet(Daytime daytime)
    {
        int look = (SeasonHelper.IsWinter ? 2 : 0) + (daytime == Daytime.Night ? 1 : 0);
        streetImage.Sprite = ContentManager.GetContent<BaseTavernSprites>()?.StreetSprites.ElementAtOrDefault(look);
    }

    /// <summary>Somebody lights up when the player points at him.</summary>
    public static void Light(KestroButton button, Sprite? sprite) => button.Sprites = new() { Highlighted = sprite, Pressed = sprite };

    /// <summary>The lamp over the bar burns while there is beer.</summary>
    public void ShowBar(bool hasBeer)
    {
        barkeeperLamp ??= lightContainer.Children.FirstOrDefault()?.Children.FirstOrDefault(light => light.Object.Name == "BarLamp")?.Object;
        if (barkeeperLamp != null) barkeeperLamp.Active = hasBeer;
    }

    // ---- what comes and goes with the calendar

    public void PlaceCandles()
    {
        candleHolderContainer.DestroyChildren();
        bool isAdvent = TavernAdventCandleHolder.Advent > 0 && ContentManager.HasContent<TavernAdventCandleHolder>();
        var template = isAdvent ? ContentManager.GetContent<SceneObject>(ContentIdentifierHelper.GetIdentifier(typeof(TavernAdventCandleHolder)))
            : ContentManager.GetContent<TavernAssets>()?.CandleHolderTemplate;
        if (template == null) return;
        var holder = Templates.Instantiate(template, candleHolderContainer);
        holder.Active = true;
        holder.Get<TavernAdventCandleHolder>()?.SetAdvent(TavernAdventCandleHolder.Advent);
    }

    public void ShowEvent()
    {
        var identifier = TavernEventSprites.Of(SpecialEventProvider.GetCurrentEvent());
        var sprites = identifier is { } wanted ? ContentManager.GetContent<TavernEventSprites>(wanted) : null;
        if (identifier is { } missing && sprites == null) ContentManager.LoadContent(missing, OnEventArrived);
        Show(eventOverlayBackImage, sprites?.BackSprite);
        Show(eventOverlayFrontImage, sprites?.FrontSprite);
        Show(eventOverlayCandleholderImage, TavernAdventCandleHolder.Advent > 0 ? null : sprites?.CandeholderSprite);
        Show(eventOverlayBarkeeperImage, null);

        static void Show(Image image, Sprite? sprite)
        {
            image.AdjustToFitRect(sprite, overlayCanvas.X, overlayCanvas.Y, autoScale: true, 1);
            image.Object.Active = sprite != null;
        }
    }

    void OnEventArrived()
    {
        if (Running) ShowEvent();
    }
}
