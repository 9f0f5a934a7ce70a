namespace KestroGames.Varnquist.View.Components;

/// <summary>Two doors that slide apart and together: the tournament's elevator, and the curtains of the circus.</summary>
public sealed class GuildTournamentElevatorDoors : Component
{
    public enum TargetState { Open, Closed }

    /// <summary>Seconds from the sound to the first movement.</summary>
    const float Hesitation = 0.25f;

    const double FirstMoments = 0.3;

    [Bound] public Image DoorLeft = null!;
    [Bound] public Image DoorRight = null!;

    Routine? routine;

    /// <summary>Selects the places of the doors.</summary>
    public bool IsCircus { get; set; }

    /// <summary>The doors have arrived when the squares of their speeds add up to less.</summary>
    public float AnimationCutOffDistance { get; set; } = 0.45f;

    /// <summary>The smoothing time of the movement, in seconds.</summary>
    public float DoorAnimationDuration { get; set; } = 0.75f;

    public float InitialVelocity { get; set; } = 20;

    /// <summary>Where the last animation that was started leads.</summary>
    public TargetState State { get; private set; }

    public bool IsAnimating => routine is { Ended: false };
    public double AnimationStartTime { get; private set; }

    /// <summary>A click that would close them again is then taken for a double one.</summary>
    public bool HasJustBegunToOpen => State == TargetState.Open && IsAnimating && Time.Now - AnimationStartTime < FirstMoments;

    public float DoorOpenedX => IsCircus ? -440 : -390;
    public float DoorClosedX => IsCircus ? 0 : 9.5f;
    public float DoorY => IsCircus ? 0 : -6.2f;

    /// <summary>The left door's place; the right one mirrors it.</summary>
    public float GetTargetStateOffset(TargetState state) => state switch { TargetState.Open => DoorOpenedX, TargetState.Closed => DoorClosedX, _ => 0 };

    /// <summary>Places the doors at once, and leaves <see cref="State"/> as it is.</summary>
    public void SetElevatorDoors(TargetState state) => Place(GetTargetStateOffset(state));

    /// <summary>Does nothing while the doors are hidden or on their way.</summary>
    /// <param name="setToStartPos">They first jump to the opposite state.</param>
    /// <param name="isCircus">Picks the sound.</param>
    public void StartElevatorDoors(float delay, TargetState targetState, bool setToStartPos, bool playSound, bool isCircus, Action? onDone = null)
    {
        if (!Running || IsAnimating) return;
        State = targetState;
        AnimationStartTime = Time.Now;
        string? sound = !playSound ? null : isCircus ? "sounds/circus/circus_curtain" : "sounds/miscrare/elevator_bell";
        routine = Run(Slide(delay, setToStartPos, sound, onDone));
    }

    public void StopElevatorAnimation(bool setToTargetState)
    {
        routine?.Stop();
        routine = null;
        if (setToTargetState) SetElevatorDoors(State);
    }

    protected override void OnDisabled() => StopElevatorAnimation(setToTargetState: true);

    IEnumerable<Wait> Slide(float delay, bool setToStartPos, string? sound, Action? onDone)
    {
        bool isOpening = State == TargetState.Open;
        if (delay > 0) yield return Wait.Seconds(delay);
        if (setToStartPos) SetElevatorDoors(isOpening ? TargetState.Closed : TargetState.Open);
        while (isOpening && ScreenManager.Instance?.CurrentDialog != null) yield return Wait.Frame;
        if (sound != null) SoundPlayer.LoadAndPlay(sound, volume: 0.5f, singleInstance: true, restartExisting: true);
        yield return Wait.Seconds(Hesitation);

        float speed = isOpening ? -InitialVelocity : InitialVelocity;
        for (Step(ref speed); 2 * speed * speed >= AnimationCutOffDistance; Step(ref speed)) yield return Wait.Frame;
        routine = null;
        SetElevatorDoors(State);
        onDone?.Invoke();
    }

    /// <summary>One frame of a critically damped spring.</summary>
    void Step(ref float speed)
    {
        float target = GetTargetStateOffset(State);
        float distance = DoorLeft.Rect.AnchoredPosition.X - target;
        float stiffness = 2 / DoorAnimationDuration;
        float decay = MathF.Exp(-stiffness * Time.Delta);
        float push = (speed + stiffness * distance) * Time.Delta;
        speed = (speed - stiffness * push) * decay;
        Place(target + (distance + push) * decay);
    }

    void Place(float x) => (DoorLeft.Rect.AnchoredPosition, DoorRight.Rect.AnchoredPosition) = (new(x, DoorY), new(-x, DoorY));
}
