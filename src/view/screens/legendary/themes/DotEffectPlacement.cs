namespace KestroGames.Varnquist.View.Components;

/// <summary>Where one effect stands, from the middle of a wide screen's room.</summary>
public sealed class DotEffectPlacement
{
    public Vector2 Position { get; set; }

    /// <summary>None leaves it to the definition.</summary>
    public Vector2? Size { get; set; }

    /// <summary>Degrees.</summary>
    public Vector3 Rotation { get; set; }
    public Vector3 Scale { get; set; } = Vector3.One;
}
