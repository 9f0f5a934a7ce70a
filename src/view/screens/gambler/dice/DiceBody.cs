namespace KestroGames.Varnquist.View.Components;

/// <summary>A cube of mass 1. It turns equally easily about every axis, so its inertia is one number.</summary>
sealed class DiceBody
{
    public const float Edge = 0.1f, Half = Edge / 2, InverseInertia = 6 / (Edge * Edge);

    public Vector3 Position, Velocity, Spin;

    public Quaternion Rotation { get; private set; }

    /// <summary>The die's own three axes as they point now.</summary>
    public Vector3[] Axes { get; } = new Vector3[3];

    /// <summary>Once over the rim, a die cannot leave the bowl again.</summary>
    public bool IsInBowl { get; set; }

    public bool IsAsleep { get; set; }
    public float StillSeconds { get; set; }

    public DicePose Pose => new(Position, Rotation);

    public void TurnTo(Quaternion rotation)
    {
        Rotation = Quaternion.Normalize(rotation);
        var matrix = Matrix4x4.CreateFromQuaternion(Rotation);
        Axes[0] = new(matrix.M11, matrix.M12, matrix.M13);
        Axes[1] = new(matrix.M21, matrix.M22, matrix.M23);
        Axes[2] = new(matrix.M31, matrix.M32, matrix.M33);
    }

    public void Move(float seconds)
    {
        Position += Velocity * seconds;
        TurnTo(Rotation + new Quaternion(Spin * (seconds / 2), 0) * Rotation);
    }

    /// <summary>From the middle to one of the corners 0 to 7.</summary>
    public Vector3 Corner(int index) =>
        Axes[0] * ((index & 1) == 0 ? -Half : Half) + Axes[1] * ((index & 2) == 0 ? -Half : Half) + Axes[2] * ((index & 4) == 0 ? -Half : Half);

    /// <summary>How far the die reaches from its middle in a direction.</summary>
    public float Reach(Vector3 direction) =>
        Half * (MathF.Abs(Vector3.Dot(Axes[0], direction)) + MathF.Abs(Vector3.Dot(Axes[1], direction)) + MathF.Abs(Vector3.Dot(Axes[2], direction)));

    /// <summary>The point of the die that is nearest to another.</summary>
    public Vector3 Nearest(Vector3 point)
    {
        var nearest = Position;
        foreach (var axis in Axes) nearest += axis * Math.Clamp(Vector3.Dot(point - Position, axis), -Half, Half);
        return nearest;
    }

    public Vector3 VelocityAt(Vector3 arm) => Velocity + Vector3.Cross(Spin, arm);

    public void Push(Vector3 impulse, Vector3 arm)
    {
        Velocity += impulse;
        Spin += Vector3.Cross(arm, impulse) * InverseInertia;
    }
}
