namespace KestroGames.PracticeWorld;

/// <param name="Victors">From the top part down, of each who broke it and who hurt it most.</param>
sealed record FallenGiant(int Level, int[] Victors);
