namespace KestroGames.PracticeWorld;

/// <summary>A fight that has been declared.</summary>
/// <param name="Foe">The other guild's id, or <see cref="Guild.RaidTarget"/>.</param>
/// <param name="Declarer">The member of the attacking guild who gave the order.</param>
sealed record Muster(long Foe, long Due, int Declarer);
