namespace KestroGames.Varnquist.View.Components;

/// <summary>The engineer, his shutter and his machine.</summary>
public sealed class WbShopStuffSprites
{
    public List<Sprite> CoggWheels { get; set; } = [];
    public Sprite? ShopClosed { get; set; }
    public Sprite? ShopEmpty { get; set; }
    public Sprite? LeftBeard { get; set; }
    public Sprite? RightBeard { get; set; }
    public Sprite? Nose { get; set; }
    public Sprite? ShopkeeperPortrait { get; set; }
    public Sprite? ShopkeeperLookingAway { get; set; }
    public List<Sprite> Steams { get; set; } = [];

    /// <summary>For the shop, which waits for them, and its dialogs.</summary>
    public static WbShopStuffSprites Loaded => ContentManager.GetContent<WbShopStuffSprites>(ContentIdentifierHelper.GetWorldBossShopStuffIdentifier())!;
}
