namespace KestroGames.PracticeWorld;

/// <summary>Where a player, a guild or a world stands in an event.</summary>
/// <param name="Level">A player's; 0 for the others.</param>
sealed record Standing(string Name, long Points, int Level = 0);
