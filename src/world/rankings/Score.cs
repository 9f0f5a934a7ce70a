namespace KestroGames.PracticeWorld;

/// <summary>What somebody has to show in one of the side rankings.</summary>
/// <param name="Amount">Levels of buildings, or pets.</param>
readonly record struct Score(int Amount, long Honor);
