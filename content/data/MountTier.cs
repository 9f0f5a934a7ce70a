namespace KestroGames.Content;

/// <summary>One of the stables' four kinds of mount.</summary>
/// <param name="TravelPercent">By how much journeys get shorter.</param>
/// <param name="HasReward">Coins come with it.</param>
public sealed record MountTier(int Tier, int TravelPercent, int Coins, int Mushrooms, bool HasReward = false);
