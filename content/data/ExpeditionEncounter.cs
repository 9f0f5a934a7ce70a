namespace KestroGames.Content;

/// <summary>Something met at a crossroad, and its points.</summary>
public sealed record ExpeditionEncounter(int Number, string Name, int Points);
