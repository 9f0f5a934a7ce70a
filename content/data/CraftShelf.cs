namespace KestroGames.Content;

sealed class CraftShelf : Shelf
{
    public override void Fill()
    {
        Put($"blacksmithsprites{Q}", Rest("smith"));
        Put($"witchsprites{Q}", Rest("witch", new { Bubbles = Arts("witch/bubbles", Workshops.BubbleFrames) }));
        Put($"stable/stablesprites{Q}", $"stablesprites{Q}", Rest("stable", new { StableGuyArms = Arts("stable/groom", Stables.Moments) }));
        Put($"wheel/wheelsprites{Q}", Rest("wheel"));
        Put($"wheel/wheel_2{Q}", $"ovl_wheel_2{Q}", Art("wheel/second"));
    }
}
