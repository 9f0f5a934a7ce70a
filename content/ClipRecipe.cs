namespace KestroGames.Content;

/// <summary>A sound that lies on a shelf by itself, for a field of a set: bundle, "/", and name.</summary>
public sealed record ClipRecipe(string Name) : Recipe;
