namespace KestroGames.Content;

sealed class ShopShelf : Shelf
{
    public override void Fill()
    {
        Put($"shopsprites{Q}", Rest("shop", new
        {
            QuibbetNormalBlinkSprites = Blink("quibbetnormal"), QuibbetNightBlinkSprites = Blink("quibbetnight"),
            BrannockNormalBlinkSprites = Blink("brannocknormal"), BrannockNightBlinkSprites = Blink("brannocknight"),
            BatBlinkSprites = Blink("bat"), SlimeBlinkLeftSprites = Blink("slime", "left"), SlimeBlinkRightSprites = Blink("slime", "right"),
            SlimeBlinkTopSprites = Blink("slime", "top"), MaskBlinkSprites = Blink("mask"),
        }));
        foreach (string look in Theme.Dealer.Keys)
        {
            foreach (string time in new[] { "day", "night" }) Put($"mushroomdealer/{look}_{time}{Q}", $"bg_{look}_{time}", Art($"dealer/{look}/{time}"));
            Portrait(look);
        }
        Portrait("goldenframe");
        Portrait("blackmarket");
        Put($"dealer/dealersprites{Q}", Data(new { DealerEyes = Arts("dealer/eyes", MushroomDealer.EyeFrames) }));
        Put($"ui/landscapeframesprites{Q}", Data(new
        {
            BorderTopSprite = Art("panel/rail"),
            BorderLeftSprite = Art("panel/rail/upright"),
            ExitButtonBgSprite = Art("panel/ring"),
            NavBackNormalSprite = Art("panel/timber/upright"),
            NavBackRegSprite = Art("panel/timber/upright")
        }));
    }

    void Portrait(string look) => Put($"dealerportrait/portrait_{look}{Q}", $"dealerportrait_{look}{Q}", Art($"dealer/{look}/portrait"));

    static ArtsRecipe Blink(string who, string where = "") => Arts($"shop/{who}blink{where}sprites", ShopRooms.BlinkFrames);
}
