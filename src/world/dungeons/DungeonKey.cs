namespace KestroGames.PracticeWorld;

/// <summary>What it takes to be given a dungeon's key.</summary>
/// <param name="Level">The hero's least level; 0 for any.</param>
/// <param name="After">The dungeon in which so many <paramref name="Floors"/> must be won.</param>
sealed record DungeonKey(Dungeon Opens, KeySource Source, int Level = 0, Dungeon? After = null, int Floors = 10)
{
    public bool NeedsFirstNine { get; init; }
    /// <summary>Its key, or the companions who live there: they may have joined without it.</summary>
    public bool NeedsTower { get; init; }

    public bool IsDue(Hero me) => me.Character.Level >= Level
        && (After == null || me.Dungeons.FloorsWon(After) >= Floors)
        && (!NeedsTower || me.Companions.HaveJoined || me.Unlocks.Found.Contains(Dungeon.Tower.Key))
        && (!NeedsFirstNine || Dungeon.Types.TakeWhile(type => type < DungeonType.BlackSkullFortress).All(type => me.Dungeons.IsCleared(new(type))));
}
