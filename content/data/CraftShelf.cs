/*
 * Puts the pictures of smith, witch, stable and wheel into a bundle each, and wheel/second into
 * one more. Animated parts are series whose lengths come from Workshops, ShopRooms and Stables.
 */
namespace KestroGames.Content;

sealed class CraftShelf : Shelf
{
    public override void Fill()
    {
        // Rests and Blinks start from the same path: one is the single picture, the other its
        // numbered frames.
        Put($"blacksmithsprites{Q}", Rest("smith", new
        {
            FireUnderlay = Arts("smith/fireunderlay", Workshops.FireFrames),
            Rests = Art("smith/ingrith/rests"),
            Blinks = Arts("smith/ingrith/rests", ShopRooms.BlinkFrames),
            Raises = Art("smith/ingrith/raises"),
            Strikes = Art("smith/ingrith/strikes"),
        }));
        Put($"witchsprites{Q}", Rest("witch", new
        {
            Bubbles = Arts("witch/bubbles", Workshops.BubbleFrames),
            Stirs = Arts("witch/stirs", Workshops.StirFrames),
            Blinks = Arts("witch/conjures", ShopRooms.BlinkFrames),
        }));
        Put($"stable/stablesprites{Q}", $"stablesprites{Q}", Rest("stable", new { StableGuyArms = Arts("stable/groom", Stables.Moments) }));
        Put($"wheel/wheelsprites{Q}", Rest("wheel"));
        Put($"wheel/wheel_2{Q}", $"ovl_wheel_2{Q}", Art("wheel/second"));
    }
}
