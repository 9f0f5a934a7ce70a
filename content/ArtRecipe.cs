namespace KestroGames.Content;

/// <summary>One picture. The asset's sprite is called like the picture, with "_" for "/", unless given another name.</summary>
public sealed record ArtRecipe(string Picture) : Recipe
{
    public string? Name { get; init; }
    public ArtRecipe As(string name) => this with { Name = name };
}
