namespace KestroGames.Varnquist.Models;

/// <summary>A price in one kind of resource.</summary>
public readonly record struct ResourcePrice(RewardType Type, long Amount);
