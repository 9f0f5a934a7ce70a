namespace KestroGames.Varnquist.View.Components;

/// <summary>The buildings of the arena manager, and the merchant with his stall.</summary>
[LiesIn("idlegame/idlegameshopsprites")]
public sealed class IdleGameShopSprites
{
    public Sprite? MerchantItemBackground { get; set; }
    public Sprite? MerchantItemBackgroundHover { get; set; }
    public Sprite? PackageGlow { get; set; }
    public Sprite? PriceTag { get; set; }
    public Sprite? MerchantPortrait { get; set; }
    public Sprite? Merchant { get; set; }
    public Sprite? MerchantClosed { get; set; }
    public Sprite? MerchantSoldOutBackground { get; set; }
    public Sprite? MerchantTimerBackground { get; set; }
    public List<Sprite> ShopItems { get; set; } = [];

    public static ContentIdentifier Identifier => ContentIdentifierHelper.GetIdentifier(typeof(IdleGameShopSprites));

    /// <summary>For the screens that have preloaded it.</summary>
    public static IdleGameShopSprites Loaded => ContentManager.GetContent<IdleGameShopSprites>(Identifier)!;

    /// <param name="index">The building, from 1.</param>
    public Sprite GetShopItem(int index) => ShopItems.First(sprite => sprite.Name == $"icon_idlegame_{index}");
}
