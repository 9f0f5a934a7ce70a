namespace KestroGames.Varnquist.View.Components;

/// <summary>The siege's cups.</summary>
[LiesIn("worldboss/wbbracketsprites", "WorldBossBracketSprites")]
public sealed class WBBracketSprites : EventBracketSprites;
