namespace KestroGames.Content;

/// <summary>A sprite set: each single-sprite field F of the requested type shows the picture "word/F"; the others are given by field name.</summary>
public sealed record SetRecipe(string Word, IReadOnlyDictionary<string, object?> Fields) : Recipe;
