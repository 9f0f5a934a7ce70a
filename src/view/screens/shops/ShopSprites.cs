/*
 * Holds the pictures of both shops as one set of content, which ShopScreen lists for preloading
 * whichever shop is opened. There is no logic here: single sprites can be null and lists start out
 * empty, so code that draws a room must be ready for either.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The rooms of the two shops, their keepers by day and by night, and whatever else blinks there.</summary>
[LiesIn("shopsprites")]
public sealed class ShopSprites
{
    public Sprite? MagicBackgroundSprite { get; set; }
    public Sprite? BackgroundLampFlickerSprite { get; set; }
    public Sprite? QuibbetNormalSprite { get; set; }
    public List<Sprite> QuibbetNormalBlinkSprites { get; set; } = [];
    public Sprite? QuibbetNightSprite { get; set; }
    public List<Sprite> QuibbetNightBlinkSprites { get; set; } = [];
    public List<Sprite> BatBlinkSprites { get; set; } = [];
    public List<Sprite> SlimeBlinkLeftSprites { get; set; } = [];
    public List<Sprite> SlimeBlinkRightSprites { get; set; } = [];
    public List<Sprite> SlimeBlinkTopSprites { get; set; } = [];
    public Sprite? MagicEpicSprite { get; set; }
    public Sprite? MagicHourglassEventSprite { get; set; }

    /// <summary>
    /// The weapon shop's share begins here. It has a single background, and no sprite for the
    /// hourglass event as the magic shop has.
    /// </summary>
    public Sprite? WeaponBackgroundDaySprite { get; set; }
    public Sprite? BrannockNormalSprite { get; set; }
    public List<Sprite> BrannockNormalBlinkSprites { get; set; } = [];
    public Sprite? BrannockNightSprite { get; set; }
    public List<Sprite> BrannockNightBlinkSprites { get; set; } = [];
    public List<Sprite> MaskBlinkSprites { get; set; } = [];
    public Sprite? WeaponEpicSprite { get; set; }
}
