/*
 * Maps a kind of content and its amount to one of the pictures held here. Resources with a small
 * and a large picture are decided by a threshold for each resource, while the others ignore the
 * amount. GetIcon replaces a picture that was not set, or a type it does not know, with the
 * default sprite, so its callers need no check of their own.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The pictures of what packs hold.</summary>
public sealed class SpecialOfferIcons
{
    /// <summary>
    /// A threshold itself already counts as large: 100,000 wood shows WoodLarge, 99,999 shows
    /// WoodSmall.
    /// </summary>
    const int LargeWoodAmount = 100_000, LargeStoneAmount = 50_000, LargeHourglassesAmount = 1000, LargeMetalAmount = 100_000;
    const int LargeArcaneAmount = 75_000, LargeSoulsAmount = 150_000, LargeLuckyCoinsAmount = 750;

    /// <summary>
    /// GetIcon never returns this one; it has to be read directly.
    /// </summary>
    public Sprite? ContentBackground { get; set; }
    public Sprite? Mushrooms { get; set; }
    public Sprite? Gold { get; set; }
    public Sprite? LifePotion { get; set; }
    public Sprite? Mount { get; set; }
    public Sprite? LevelUp { get; set; }
    /// <summary>
    /// If only one picture of a pair is set, the other size shows the default sprite and does not
    /// borrow its partner.
    /// </summary>
    public Sprite? WoodSmall { get; set; }
    public Sprite? WoodLarge { get; set; }
    public Sprite? StoneSmall { get; set; }
    public Sprite? StoneLarge { get; set; }
    public Sprite? HourglassesSmall { get; set; }
    public Sprite? HourglassesLarge { get; set; }
    public Sprite? SoulsSmall { get; set; }
    public Sprite? SoulsLarge { get; set; }
    public Sprite? MetalSmall { get; set; }
    public Sprite? MetalLarge { get; set; }
    public Sprite? ArcaneSmall { get; set; }
    public Sprite? ArcaneLarge { get; set; }
    public Sprite? LuckyCoinsSmall { get; set; }
    public Sprite? LuckyCoinsLarge { get; set; }
    /// <summary>
    /// Given only when the amount equals the number of FrameType.Silver; another frame gets the
    /// default sprite.
    /// </summary>
    public Sprite? SilverFrame { get; set; }
    public Sprite? WorldBossBanner { get; set; }
    public Sprite? WorldBossCatalysts { get; set; }

    /// <param name="amount">Of a frame, its type.</param>
    public Sprite GetIcon(OfferContentType type, int amount) => type switch
    {
        OfferContentType.Mushrooms => Mushrooms,
        OfferContentType.Gold => Gold,
        OfferContentType.LifePotion => LifePotion,
        OfferContentType.Mount => Mount,
        OfferContentType.LevelUp => LevelUp,
        OfferContentType.Wood => amount >= LargeWoodAmount ? WoodLarge : WoodSmall,
        OfferContentType.Stone => amount >= LargeStoneAmount ? StoneLarge : StoneSmall,
        OfferContentType.Hourglasses => amount >= LargeHourglassesAmount ? HourglassesLarge : HourglassesSmall,
        OfferContentType.Souls => amount >= LargeSoulsAmount ? SoulsLarge : SoulsSmall,
        OfferContentType.Metal => amount >= LargeMetalAmount ? MetalLarge : MetalSmall,
        OfferContentType.Arcane => amount >= LargeArcaneAmount ? ArcaneLarge : ArcaneSmall,
        OfferContentType.LuckyCoins => amount >= LargeLuckyCoinsAmount ? LuckyCoinsLarge : LuckyCoinsSmall,
        OfferContentType.Frame when amount == (int)FrameType.Silver => SilverFrame,
        OfferContentType.WorldBossBanners => WorldBossBanner,
        OfferContentType.WorldBossCatalysts => WorldBossCatalysts,
        _ => null,
    } ?? SpriteProvider.DefaultSprite;
}
