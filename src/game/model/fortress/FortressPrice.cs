namespace KestroGames.Varnquist.FortressModel;

/// <summary>Seconds and materials that a building or a unit costs; gold is counted in coins.</summary>
public readonly record struct FortressPrice(long Time, long Gold, long Wood, long Stone);
