namespace KestroGames.Varnquist.View.Components;

/// <summary>A banner that unrolls downwards and rolls up again: the lower edge of its mask moves, and a roll travels with it.</summary>
public sealed class TransformingBanner : Component
{
    /// <summary>The roll grows thinner as the cloth leaves it.</summary>
    static readonly Curve movingBottomWidth = new((0, 1), (1, 0.6f));

    [Bound] RectTransform mask = null!;
    [Bound] RectTransform movingBottom = null!;
    [Bound] SceneObject backgroundGlow = null!;

    Routine? transformation;
    float height;

    /// <summary>Units a second.</summary>
    public float Speed { get; set; } = 20;

    /// <summary>Where the lower edge stands, from the upper one.</summary>
    public float ClosedHeight { get; set; }

    public float OpenedHeight { get; set; }

    /// <summary>The direction that was asked for last. It outlasts hiding.</summary>
    public bool IsOpening { get; private set; }

    bool IsMoving => transformation is { Ended: false };
    float TargetHeight => IsOpening ? OpenedHeight : ClosedHeight;

    /// <summary>A banner that is on its way turns round.</summary>
    public void Set(bool open, bool isInstant)
    {
        if (!isInstant && IsOpening == open) return;
        IsOpening = open;
        if (isInstant) MoveTo(TargetHeight);
        else if (!IsMoving) transformation = Run(Transform());
    }

    public void ToggleState()
    {
        if (!IsMoving) Set(!IsOpening, isInstant: false);
    }

    IEnumerable<Wait> Transform()
    {
        while (height != TargetHeight)
        {
            MoveTo(CalcTargetHeight(step: Time.Delta * Speed));
            yield return Wait.Frame;
        }
    }

    float CalcTargetHeight(float step) => Math.Clamp(TargetHeight, height - step, height + step);

    /// <summary>From 0, rolled up, to 1.</summary>
    float CalcNormalizedDistance() => OpenedHeight == ClosedHeight ? 0 : (height - ClosedHeight) / (OpenedHeight - ClosedHeight);

    void MoveTo(float edge)
    {
        height = edge;
        bool isOpen = IsOpening && height == OpenedHeight;
        backgroundGlow.Active = isOpen;
        movingBottom.Object.Active = !isOpen;
        mask.SetBottomPadding(height);
        movingBottom.SetY(height);
        movingBottom.LocalScale = new(1, movingBottomWidth.At(CalcNormalizedDistance()), 1);
    }
}
