namespace KestroGames.Varnquist.View.Components;

/// <summary>The cards of packages and of the black market, and the signs of the shop's buttons.</summary>
public sealed class BasicOfferSprites
{
    public Sprite? BasicOfferBackground { get; set; }
    public Sprite? BasicOfferBackgroundInactive { get; set; }
    public Sprite? BonusBadge { get; set; }
    public Sprite? VoucherButton { get; set; }
    public Sprite? OfferWallButton { get; set; }

    /// <summary>One for each size of package.</summary>
    public List<Sprite> MushroomGuys { get; set; } = [];

    public Sprite GetMushroomGuy(int mushrooms) => MushroomGuys.ElementAtOrDefault(PaymentPackage.SizeOf(mushrooms)) ?? SpriteProvider.DefaultSprite;
}
