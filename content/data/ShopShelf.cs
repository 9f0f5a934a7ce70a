/*
 * Puts the shop's pictures into one bundle, with the blinking figures added as named lists of
 * frames, all of the length ShopRooms gives.
 */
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
    }

    /// <summary>
    /// The direction goes in the middle of the name: slime and left give
    /// "shop/slimeblinkleftsprites", while the bat gives "shop/batblinksprites".
    /// </summary>
    static ArtsRecipe Blink(string who, string where = "") => Arts($"shop/{who}blink{where}sprites", ShopRooms.BlinkFrames);
}
