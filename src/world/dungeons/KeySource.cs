namespace KestroGames.PracticeWorld;

/// <summary>Where a key that is due turns up.</summary>
enum KeySource { AtOnce, Road, Mine }
