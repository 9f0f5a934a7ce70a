namespace KestroGames.Content;

/// <summary>The circus, and the places of the guilds' tournament.</summary>
sealed class CircusShelf : Shelf
{
    const int Bands = 10;

    public override void Fill()
    {
        foreach (var (bundle, asset) in new[]
        {
            ("background", "Background"), ("interaction", "Interaction"), ("monsterbackground", "MonsterBackground"), ("revive", "Revive"),
            ("rewards", "Rewards")
        })
            Put($"circus/{bundle}{Q}", $"Circus{asset}Sprites{Q}", Rest("circus"));
        Put($"circus/circus_intro{Q}", $"circusintrosprites{Q}", Rest("circus"));
        Put($"gt/locations{Q}", $"gtlocations{Q}", Data(new { Sprites = Arts(Range(0, Bands - 1).Select(band => $"place/tournament/{band}")) }));
    }
}
