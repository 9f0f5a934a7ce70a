namespace KestroGames.Content;

/// <summary>A sound.</summary>
public sealed record SoundRecipe(Synth Synth) : Recipe;
