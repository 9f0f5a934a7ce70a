namespace KestroGames.Varnquist.View.Components;

/// <summary>A die as it is to be drawn.</summary>
/// <param name="Rotation">The body's rotation times the turn of its pictures.</param>
/// <param name="IsKept">It lies in the rack and throws no shadow on the felt.</param>
public readonly record struct ShownDie(Vector3 Position, Quaternion Rotation, float Edge = DiceBody.Edge, bool IsKept = false, bool IsGlowing = false);
