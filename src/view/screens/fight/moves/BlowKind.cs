namespace KestroGames.Varnquist.View.Components;

/// <summary>How an attack is made: with a weapon in hand, by a throw, by a shot.</summary>
public enum BlowKind { Strike, Throw, Shot }
