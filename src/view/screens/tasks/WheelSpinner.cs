namespace KestroGames.Varnquist.View.Components;

/// <summary>
/// Turns a prize wheel towards a field that was chosen elsewhere, lets a finger drag it, and kicks the stopper at each field.
/// Angles are in degrees; a positive speed turns it clockwise.
/// </summary>
public sealed class WheelSpinner : Component, IDrag
{
    const string StepSound = "sounds/start/wheel_step";
    const float MinDeltaAngleForSpin = 30;

    const float IdleSpeed = 10, FirstWindUpSpeed = -2, MostWindUpSpeed = -200, FirstRunUpSpeed = 30, WindUpSeconds = 0.5f;

    /// <summary>By how many times its speed the wheel gains or loses speed in a second.</summary>
    const float WindUpGain = 100, RunUpGain = 40, Friction = 0.6f;

    /// <summary>So near to the target the run-up ends, and the wheel may stop.</summary>
    const float CoastAngle = 40, StopAngle = 5;

    const float DragKickSpeed = 20, SpeedPerKickDegree = 5, MostKick = 8, KickDecay = 45;

    /// <summary>The wheel's angle when a field lies below the stopper. They follow the picture, which is not quite even.</summary>
    static readonly float[] restAngles = [346, 307.8f, 273.3f, 239.7f, 204.3f, 168.6f, 130.7f, 95.3f, 61.23f, 25.8f];

    [Bound] RectTransform? stopper;

    AudioSource? audioSource;
    AudioClip? wheelStepSound;
    float currentSpeed = IdleSpeed, targetAngle, stopperOffset, stopperDirection, dragStartRotation, dragStartAngle;
    double spinStart;
    bool isLaunching, isDragging, wasDragged;

    public event Action? WheelStoppedEvent;

    /// <summary>The player has dragged it far enough to mean a spin.</summary>
    public event Action? Flung;

    public float DefaultSpeed { get; set; } = 20;
    public float SpinSpeed { get; set; } = 500;
    /// <summary>Any faster, it passes its target.</summary>
    public float StopSpeed { get; set; } = 100;
    public float MinSpeed { get; set; } = 50;
    public int FieldCount { get; set; } = 10;
    public float PeakPitch { get; set; } = 2;
    /// <summary>The stopper's wobble at rest.</summary>
    public float BaseSpeed { get; set; } = 2;
    public float BaseStrength { get; set; } = 1;

    /// <summary>Only then does it move by itself.</summary>
    public bool IsAnimated { get; set; }
    public bool IsSpinning { get; private set; }
    public bool CanDrag => ScreenManager.IsPortrait && !IsSpinning;

    public int TargetIndex
    {
        get;
        private set => (field, targetAngle) = (WheelField.IndexOf(value), IsEven ? FieldAngle * value : GetWheelEndPosition(value));
    }

    /// <summary>Every wheel but the one in the tent has fields of one size, the first of them on top.</summary>
    bool IsEven => FieldCount != restAngles.Length;
    float FieldAngle => 360f / FieldCount;
    int FieldAtStopper => IsEven ? (int)MathF.Round(Angle / FieldAngle) % FieldCount : GetIndexFromWheelPosition(Angle);

    float Angle
    {
        get => Wrap(Rect.LocalAngles.Z);
        set => Rect.LocalAngles = new(0, 0, Wrap(value));
    }

    public static float GetWheelEndPosition(int index) => restAngles.ElementAtOrDefault(WheelField.IndexOf(index));

    /// <summary>The field that is nearest to the stopper at that angle.</summary>
    public static int GetIndexFromWheelPosition(float angle) => Enumerable.Range(0, restAngles.Length).MinBy(field => Between(angle, restAngles[field]));

    public void SetStopper(RectTransform rect) => stopper = rect;

    /// <summary>It winds up backwards first, unless a finger has just let go of it.</summary>
    public void SpinTowards(int index)
    {
        spinStart = Time.Real;
        currentSpeed = wasDragged ? FirstRunUpSpeed : FirstWindUpSpeed;
        TargetIndex = index;
        IsSpinning = isLaunching = true;
    }

    /// <summary>At once, and without telling anybody.</summary>
    public void SetWheelTo(int index)
    {
        currentSpeed = 0;
        TargetIndex = index;
        IsSpinning = isLaunching = false;
        Angle = targetAngle;
    }

    public void Reset()
    {
        IsSpinning = isLaunching = isDragging = wasDragged = false;
        currentSpeed = DefaultSpeed;
    }

    protected override void OnStart()
    {
        audioSource = Object.Add<AudioSource>();
        var sound = ContentIdentifierHelper.GetSound(StepSound);
        ContentManager.LoadContent(sound, () => wheelStepSound = ContentManager.GetContent<AudioClip>(sound));
    }

    /// <summary>What is hidden hears of no release.</summary>
    protected override void OnDisabled() => isDragging = false;

    protected override void OnUpdate()
    {
        if (IsAnimated && !isDragging) UpdateWheel();
        UpdateStopper();
    }

    void UpdateWheel()
    {
        float change = MathF.Abs(Time.Delta * currentSpeed);
        float toTarget = Between(Angle, targetAngle);
        if (isLaunching && currentSpeed <= 0)
        {
            currentSpeed = Time.Real - spinStart >= WindUpSeconds ? FirstRunUpSpeed : MathF.Max(currentSpeed - change * WindUpGain, MostWindUpSpeed);
        }
        else if (isLaunching)
        {
            currentSpeed = MathF.Min(currentSpeed + change * RunUpGain, SpinSpeed);
            isLaunching = toTarget > CoastAngle || currentSpeed < SpinSpeed;
        }
        else if (IsSpinning)
        {
            currentSpeed = MathF.Max(currentSpeed - change * Friction, MinSpeed);
            if (toTarget <= StopAngle && currentSpeed <= StopSpeed)
            {
                IsSpinning = false;
                currentSpeed = 0;
                wasDragged = false;
                WheelStoppedEvent?.Invoke();
                return;
            }
        }
        if (TurnTo(Angle - currentSpeed * Time.Delta) == 0) return;
        Kick(isLaunching && currentSpeed < 0 ? PeakPitch : Math.Clamp(currentSpeed / SpinSpeed * PeakPitch, 1, PeakPitch), currentSpeed);
    }

    /// <returns>By how much the number of the field below the stopper has grown.</returns>
    int TurnTo(float angle)
    {
        int before = FieldAtStopper;
        Angle = angle;
        return FieldAtStopper - before;
    }

    void Kick(float pitch, float speed)
    {
        if (wheelStepSound != null) SoundPlayer.Play(audioSource, wheelStepSound, SoundType.Effect, pitch: pitch);
        stopperOffset = MathF.Min(MathF.Abs(speed) / SpeedPerKickDegree, MostKick);
        stopperDirection = speed >= 0 ? 1 : -1;
    }

    void UpdateStopper()
    {
        if (stopper != null) stopper.LocalAngles = new(0, 0, BaseStrength * (float)Math.Sin(BaseSpeed * Time.Real) + stopperOffset * stopperDirection);
        stopperOffset = MathF.Max(0, stopperOffset - KickDecay * Time.SmoothDelta);
    }

    public void OnBeginDrag(PointerEvent e)
    {
        if (CanDrag)
        {
            dragStartRotation = PointerAngle(e) - Angle;
            dragStartAngle = Angle;
            isDragging = true;
        }
    }

    public void OnDrag(PointerEvent e)
    {
        if (!CanDrag || !isDragging) return;
        int passed = TurnTo(PointerAngle(e) - dragStartRotation);
        bool hasWrapped = Math.Abs(passed) == FieldCount - 1;
        if (passed != 0) Kick(1, passed > 0 != hasWrapped ? DragKickSpeed : -DragKickSpeed);
    }

    public void OnEndDrag(PointerEvent e)
    {
        bool wasHeld = isDragging;
        isDragging = false;
        if (!CanDrag || !wasHeld) return;
        wasDragged = true;
        if (Between(Angle, dragStartAngle) >= MinDeltaAngleForSpin) Flung?.Invoke();
    }

    /// <summary>The pointer's direction from the axle, in the parent's frame, which does not turn.</summary>
    float PointerAngle(PointerEvent e)
    {
        Rect.Parent!.ToLocal(e.Position, out var pointer);
        return float.RadiansToDegrees(MathF.Atan2(pointer.Y - Rect.LocalPosition.Y, pointer.X - Rect.LocalPosition.X));
    }

    static float Wrap(float angle) => (angle % 360 + 360) % 360;

    /// <summary>The shorter way round, 0 to 180.</summary>
    static float Between(float one, float other) => 180 - MathF.Abs(Wrap(one - other) - 180);
}
