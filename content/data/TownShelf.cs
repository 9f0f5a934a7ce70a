namespace KestroGames.Content;

sealed class TownShelf : Shelf
{
    public override void Fill()
    {
        foreach (var (look, suffix, title) in new[] { ("", "", ""), ("/winter", "winter", "Winter"), ("/night", "night", "Night"), ("/winternight", "winternight", "WinterNight") })
            Put($"town/townsprites{suffix}{Q}", $"TownSprites{title}{Q}", Rest($"town{look}", new { backgrounds = Arts($"town{look}/backgrounds", TownMap.Slices), overlays = Arts($"town{look}/overlays", TownMap.Overlays) }));
    }
}
