namespace KestroGames.PracticeWorld;

/// <summary>What somebody wins, or has to show for losing.</summary>
sealed record Spoils(bool Won)
{
    public long Coins { get; init; }
    public long Experience { get; init; }
    public long Mushrooms { get; init; }
    public long Honor { get; init; }
    public long GuildHonor { get; init; }
    public long OldRank { get; init; }
    public long NewRank { get; init; }
    public Item? Item { get; init; }
}
