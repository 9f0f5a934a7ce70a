namespace KestroGames.Content;

/// <summary>A scene object.</summary>
public sealed record TemplateRecipe(string Path) : Recipe;
