namespace KestroGames.Core.UI;

/// <summary>A figure that also moves by itself.</summary>
public class AnimatorView : AnimationView
{
    [Bound] protected Animator? animator;
    [Bound] protected Image? flippable;

    public Animator? Animator => animator;
    public Vector3 CurrentPosition { get; set; }

    /// <summary>Looks the other way.</summary>
    public bool Flippable
    {
        get => flippable is { FlipX: true };
        set
        {
            if (flippable == null) return;
            flippable.FlipX = value;
            flippable.MarkDirty();
        }
    }
}
