/*
 * Dresses one room as either the weapon shop or the magic shop. Show switches the layers, assigns
 * the sprites of the chosen shop for day or night and sets the event banners. Apart from that,
 * OnUpdate lights the counter according to the item being dragged, and RingBell moves the bell
 * pulls.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>
/// The look of a shop: which room it is, the keeper as the hour has left him, the banners of events, and the counter that lights up for a sale.
/// </summary>
public sealed class ShopRoom : Component
{
    const float BellPull = 30;

    [Bound] Image backgroundImage = null!;
    /// <summary>Each shop has layers behind the wares and before them.</summary>
    [Bound] List<SceneObject> weaponShopOverlays = null!;
    [Bound] List<SceneObject> magicShopOverlays = null!;
    [Bound] List<Highlighted> saleLights = null!;
    [Bound] List<RectTransform> bellPulls = null!;

    [Bound] SceneObject nightWindow = null!;
    [Bound] Image brannock = null!;
    [Bound] SpriteFrameAnimation brannockBlinkAnimation = null!;
    [Bound] SpriteFrameAnimation maskBlinkAnimation = null!;
    [Bound] Image weaponEpicOverlay = null!;

    [Bound] Image backgroundLampFlickerImage = null!;
    [Bound] Image quibbet = null!;
    [Bound] SpriteFrameAnimation quibbetBlinkAnimation = null!;
    [Bound] SpriteFrameAnimation batBlinkAnimation = null!;
    [Bound] SpriteFrameAnimation slimeBlinkLeftAnimation = null!;
    [Bound] SpriteFrameAnimation slimeBlinkRightAnimation = null!;
    [Bound] SpriteFrameAnimation slimeBlinkTopAnimation = null!;
    [Bound] Image epicEventOverlay = null!;
    [Bound] Image hourglassEventOverlay = null!;

    public void Show(ShopType shopType, Daytime daytime, bool isEpicEvent, bool isHourglassEvent)
    {
        // Without loaded sprites nothing changes and the caller is not told, so the room keeps its
        // former look until Show is called again.
        if (ContentManager.GetContent<ShopSprites>() is not { } sprites) return;
        foreach (var layer in weaponShopOverlays) layer.Active = shopType == ShopType.Weapon;
        foreach (var layer in magicShopOverlays) layer.Active = shopType == ShopType.Magic;
        if (shopType == ShopType.Weapon) ShowWeaponShop(sprites, daytime == Daytime.Night);
        else ShowMagicShop(sprites, daytime == Daytime.Night);
        // Both epic overlays follow the flag whichever shop is shown, but only the shown shop's
        // method assigns its overlay a sprite.
        weaponEpicOverlay.Object.Active = epicEventOverlay.Object.Active = isEpicEvent;
        hourglassEventOverlay.Object.Active = isHourglassEvent;
    }

    /// <summary>Calls to the back room for new wares.</summary>
    public void RingBell() => bellPulls.ForEach(Pull);

    static void Pull(RectTransform bellPull)
    {
        // Finishes a running pull first, so that the position read next is the true rest. With a
        // rest of Y = 100, a second ring at 85 would otherwise take 85 as rest and leave the pull
        // hanging 15 too low.
        Tween.CompleteAll(bellPull);
        var rest = bellPull.AnchoredPosition;
        // From Y = 100 the pull drops to 70 in 0.12 seconds, then returns in 0.45 with a slight
        // overshoot. SetTarget ties the sequence to the pull, which is how CompleteAll finds it at
        // the next ring.
        new Sequence()
            .Append(bellPull.MoveAnchoredTo(rest with { Y = rest.Y - BellPull }, 0.12))
            .Append(bellPull.MoveAnchoredTo(rest, 0.45).SetEase(Ease.OutBack))
            .SetTarget(bellPull);
    }

    protected override void OnUpdate()
    {
        // With nothing dragged the left side is null, which is not equal to true, so the lights go
        // out. An item dragged from outside the storage areas leaves them dark too.
        bool couldBeSold = DraggedItem.Current?.OriginSlot.Area.IsStorage() == true;
        foreach (var light in saleLights) light.IsHighligthed = couldBeSold;
    }

    void ShowWeaponShop(ShopSprites sprites, bool isNight)
    {
        backgroundImage.Sprite = sprites.WeaponBackgroundDaySprite;
        // The background sprite is the same at any hour; night is shown by this window and by the
        // keeper.
        nightWindow.Active = isNight;
        brannock.Sprite = isNight ? sprites.BrannockNightSprite : sprites.BrannockNormalSprite;
        // Chosen by the same flag as the sprite above, or the keeper would blink with the face of
        // another hour.
        brannockBlinkAnimation.AnimationFrames = isNight ? sprites.BrannockNightBlinkSprites : sprites.BrannockNormalBlinkSprites;
        maskBlinkAnimation.AnimationFrames = sprites.MaskBlinkSprites;
        weaponEpicOverlay.Sprite = sprites.WeaponEpicSprite;
    }

    /// <summary>
    /// Only the keeper's sprite and blink frames depend on the hour here; the animals, the lamp and
    /// the banners look the same by day and night.
    /// </summary>
    void ShowMagicShop(ShopSprites sprites, bool isNight)
    {
        backgroundImage.Sprite = sprites.MagicBackgroundSprite;
        backgroundLampFlickerImage.Sprite = sprites.BackgroundLampFlickerSprite;
        quibbet.Sprite = isNight ? sprites.QuibbetNightSprite : sprites.QuibbetNormalSprite;
        quibbetBlinkAnimation.AnimationFrames = isNight ? sprites.QuibbetNightBlinkSprites : sprites.QuibbetNormalBlinkSprites;
        batBlinkAnimation.AnimationFrames = sprites.BatBlinkSprites;
        slimeBlinkLeftAnimation.AnimationFrames = sprites.SlimeBlinkLeftSprites;
        slimeBlinkRightAnimation.AnimationFrames = sprites.SlimeBlinkRightSprites;
        slimeBlinkTopAnimation.AnimationFrames = sprites.SlimeBlinkTopSprites;
        epicEventOverlay.Sprite = sprites.MagicEpicSprite;
        hourglassEventOverlay.Sprite = sprites.MagicHourglassEventSprite;
    }
}
