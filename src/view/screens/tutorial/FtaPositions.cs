namespace KestroGames.Varnquist.View.Panels;

/// <summary>Where the arrow, the speaker and the hint of a step stand.</summary>
public sealed record FtaPositions
{
    /// <summary>Degrees: the arrow comes from the lower right.</summary>
    public const float UsualRotation = 35;

    public float ArrowRotation { get; init; } = UsualRotation;

    /// <summary>The arrow's offset counts from the panel's middle, not from the element.</summary>
    public bool FixArrowPosition { get; init; }

    public Vector2 ArrowOffset { get; init; }
    public Vector2 BrannockOffset { get; init; }
    public Vector2 ContinueHintOffset { get; init; } = new(0, -360);

    /// <summary>With every value of the other that is not 0.</summary>
    public FtaPositions ReplacedBy(FtaPositions other) => new()
    {
        ArrowRotation = other.ArrowRotation != 0 ? other.ArrowRotation : ArrowRotation,
        FixArrowPosition = other.ArrowOffset != default ? other.FixArrowPosition : FixArrowPosition,
        ArrowOffset = other.ArrowOffset != default ? other.ArrowOffset : ArrowOffset,
        BrannockOffset = other.BrannockOffset != default ? other.BrannockOffset : BrannockOffset,
        ContinueHintOffset = other.ContinueHintOffset != default ? other.ContinueHintOffset : ContinueHintOffset,
    };
}
