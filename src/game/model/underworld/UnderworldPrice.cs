namespace KestroGames.Varnquist.UnderworldModel;

/// <summary>Seconds and price of a building's next level; gold is counted in coins.</summary>
public sealed record UnderworldPrice(long Time, long Gold, long Souls);
