namespace KestroGames.Varnquist.View.Components;

/// <summary>The siege's cups.</summary>
public sealed class WBBracketSprites : EventBracketSprites;
