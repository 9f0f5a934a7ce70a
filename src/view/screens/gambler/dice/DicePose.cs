namespace KestroGames.Varnquist.View.Components;

/// <summary>Where a die is and how it is turned. The felt lies at height 0; x runs to the right and z away from the player.</summary>
public readonly record struct DicePose(Vector3 Position, Quaternion Rotation);
