namespace KestroGames.Content;

/// <summary>Several pictures, for a field that holds a list.</summary>
public sealed record ArtsRecipe(IReadOnlyList<ArtRecipe> Items) : Recipe;
