/*
 * Moves one cup with an animator of four states: rising leads to raised and sinking to lowered,
 * and a queued CupAnimation starts the first of such a pair and waits for the second to play out.
 * Sliding moves the whole Rect, while lifting moves the Button alone, which leaves the shadow in
 * place. OnWake must have built the animator before Begin or HasArrived is called.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>One of the three cups. It slides as a whole; when it is lifted, its shadow stays on the table and fades.</summary>
public sealed class ShellCup : AnimatorView
{
    const string Rising = "CupUpClip", Raised = "CupIsUpClip", Sinking = "CupDownClip", Lowered = "CupIsDownClip";
    const float Tilt = -20, LiftedShadow = 0.5f, MoveSeconds = 0.25f, ShowSeconds = 0.45f, RestSeconds = 0.05f;

    static readonly Vector2 lifted = new(44, 140);

    [Bound] public KestroButton Button { get; set; } = null!;
    [Bound] Image shadow = null!;

    public void Begin(bool up) => animator!.Jump(up ? Rising : Sinking);
    /// <summary>
    /// The resting state has to run through too, so at normal speed a lift takes 0.25 + 0.45 = 0.7
    /// seconds and a drop 0.25 + 0.05 = 0.3.
    /// </summary>
    public bool HasArrived(bool up) => animator!.State == (up ? Raised : Lowered) && animator.NormalizedTime >= 1;
    public void AddUpAnimation(bool playSound) => Queue.AddAnimation(new CupAnimation(this, up: true, playSound));
    public void AddDownAnimation(bool playSound) => Queue.AddAnimation(new CupAnimation(this, up: false, playSound));

    /// <summary>Stands it there at once.</summary>
    public void PutDown(Vector3 place)
    {
        Rect.Position = CurrentPosition = place;
        animator?.Jump(Lowered);
    }

    protected override void OnWake() => animator = Object.Add<Animator>()
        .Add(Lowered, Stand)
        .Add(Rising, () => Move(lifted, Tilt, LiftedShadow), next: Raised)
        .Add(Raised, () => new Sequence().Interval(ShowSeconds))
        .Add(Sinking, () => Move(Vector2.Zero, 0, 1), next: Lowered);

    Sequence Stand()
    {
        Button.Rect.AnchoredPosition = Vector2.Zero;
        Button.Rect.LocalAngles = Vector3.Zero;
        shadow.SetAlpha(1);
        return new Sequence().Interval(RestSeconds);
    }

    Sequence Move(Vector2 place, float tilt, float shade) => new Sequence()
        .Append(Button.Rect.MoveAnchoredTo(place, MoveSeconds)).Join(Button.Rect.TurnTo(new(0, 0, tilt), MoveSeconds)).Join(shadow.AlphaTo(shade, MoveSeconds));
}
