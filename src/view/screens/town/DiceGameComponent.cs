namespace KestroGames.Varnquist.View.Components;

/// <summary>The table on which the dice fall.</summary>
public sealed class DiceGameComponent : Component;
