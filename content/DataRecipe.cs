namespace KestroGames.Content;

/// <summary>An authored object, taken as it is.</summary>
public sealed record DataRecipe(object Value) : Recipe;
