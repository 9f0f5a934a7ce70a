namespace KestroGames.Varnquist.View.Components;

/// <summary>The snack shop, its keeper and its trays.</summary>
public sealed class GTInteractionFrameSprites
{
    /// <summary>Behind an active snack that is epic.</summary>
    public Sprite? EpicBackground { get; set; }
    public Sprite? ShopBackground { get; set; }
    public Sprite? SpecialOfferDisplay { get; set; }
    public Sprite? Shopkeeper { get; set; }
    public Sprite? ShopCard { get; set; }
    public Sprite? ShopCardHover { get; set; }
    public Sprite? ShopCardInactive { get; set; }
    public Sprite? EpicShopCard { get; set; }
    public Sprite? EpicShopCardHover { get; set; }
    public Sprite? EpicShopCardInactive { get; set; }
}
