namespace KestroGames.PracticeWorld;

/// <summary>A blessing that a merchant sells, or a mishap that he pays for.</summary>
sealed record RunOffer(RunCharm Charm, int Keys);
