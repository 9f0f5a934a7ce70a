namespace KestroGames.Varnquist.Services;

/// <summary>One showing of an advertisement.</summary>
/// <param name="Revenue">Dollars; none for one that paid nothing.</param>
public readonly record struct AdImpression(string Network, string Placement, string Format, double? Revenue);
