namespace KestroGames.Varnquist.View.Components;

/// <summary>What became of an attack.</summary>
public enum BlowOutcome { Hit, Blocked, Evaded }
