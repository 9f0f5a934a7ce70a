namespace KestroGames.PracticeWorld;

/// <summary>The active pet is the one whose stats are told.</summary>
sealed class PetsSelect : PetsGetStats;
