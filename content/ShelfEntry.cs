namespace KestroGames.Content;

/// <summary>An asset's place and making.</summary>
public sealed record ShelfEntry(string Bundle, string Asset, Recipe Recipe, bool IsTwin, string Shelf);
