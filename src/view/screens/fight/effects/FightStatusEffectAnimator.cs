/*
 * Moves the picture of one fighter's class special, together with the row of round markers used
 * for songs and minions. SetupCombatantState picks the Hold for the class and brings the pictures
 * to the given state, and Follow places the carrier by that Hold and the fighter's body. Paw steps
 * are tween sequences on the special image, while a song runs as routines on this view, so
 * StopAllAnimations has to end both kinds. SetSpeedModifier gives the queue and the markers the
 * same speed.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>
/// Shows what one side's class special is doing. What begins with "Queue" becomes a step of this view's queue; all else happens at once.
/// </summary>
public sealed class FightStatusEffectAnimator : AnimationView
{
    const float DelayedStepDuration = 1.2f;
    const float DruidPawMoveDistance = 25, InstrumentShakeSpeed = 13, InstrumentShakeIntensity = 5;

    [Bound] FightBuffMarkerAnimation durationMarkerAnimation = null!;
    [Bound] FightPortraitSpecial portraitSpecial = null!;
    [Bound] RectTransform carrier = null!;

    /// <summary>
    /// Set by SetupCombatantState. Before that its Size is 0, and Follow would scale the carrier
    /// down to nothing.
    /// </summary>
    Hold hold;

    /// <summary>Where a class has its special: from the middle of the body, toward the opponent.</summary>
    /// <param name="Follows">It leaps with the fighter.</param>
    readonly record struct Hold(Vector2 Place, float Turn, float Size, bool Follows)
    {
        public static Hold Of(Class _class) => _class switch
        {
            Class.Druid => new(new(250, 30), -62, 1.5f, true),
            Class.Bard => new(new(10, -10), 0, 1.3f, true),
            Class.Necromancer => new(new(350, -120), 0, 1.9f, false),
            _ => new(new(-190, 430), 0, 1.6f, true),
        };
    }

    public bool IsLeft { get; set; }
    public float SpeedModifier { get; private set; } = 1;

    /// <summary>
    /// The same factor of 1.5 as in the markers' DeltaSpeed, so instrument and notes keep one pace.
    /// </summary>
    public float Speed => SpeedModifier * 1.5f;
    public float DeltaSpeed => Time.Delta * Speed;

    /// <summary>1 on the left side, -1 on the right.</summary>
    internal float Direction => IsLeft ? 1 : -1;

    /// <summary>
    /// Made at first use and then kept, because it is handed the bound fields, which are null until
    /// they are bound.
    /// </summary>
    internal NecromancerMinion Minion => field ??= new(this, portraitSpecial, durationMarkerAnimation);
    internal PaladinStance PaladinStance => field ??= new(this, portraitSpecial);

    Image Special => portraitSpecial.SpecialImage;

    // ---- the state as it is

    /// <param name="immediately">After a jump: without any movement.</param>
    public void SetupCombatantState(Combatant combatant, CombatantState combatantState, bool immediately)
    {
        hold = Hold.Of(combatant.Class);
        // A druid, necromancer or paladin whose condition fails ends up in the default case, where
        // Reset clears what an earlier state left behind.
        switch (combatant.Class)
        {
            case Class.Druid when combatantState.Mode is not (FightMode.None or FightMode.DruidHidden):
                portraitSpecial.LoadModeSprites(combatantState.Mode);
                // Without a jump, the queued paw steps show and hide the picture, so loading the
                // sprites is enough.
                if (!immediately) break;
                // Running tweens are finished first, so that none of them changes the picture
                // after it has been set below.
                Tween.CompleteAll(Special);
                Special.Object.Active = !combatantState.Transition.HasFlag(FightTransition.End);
                break;
            case Class.Bard:
                SetupSong(combatantState, immediately);
                break;
            case Class.Necromancer when combatantState.TryGetStatusEffect(StatusEffectType.NecromancerMinion, out var minion):
                SetupMinion(minion, immediately);
                break;
            case Class.Paladin when combatantState.Mode != FightMode.None:
                portraitSpecial.LoadModeSprites(combatantState.Mode);
                break;
            default:
                Reset();
                break;
        }
    }

    void SetupSong(CombatantState state, bool immediately)
    {
        portraitSpecial.LoadStatusEffect(new() { Type = StatusEffectType.BardLute });
        // The instrument shows even without a song. Only the markers depend on one.
        Special.Object.Active = true;
        if (!immediately) return;
        if (state.TryGetStatusEffect(StatusEffectType.BardLute, out var song)) durationMarkerAnimation.SetDurationMarkersInstantly(song);
        else durationMarkerAnimation.Hide();
    }

    void SetupMinion(FightStatusEffect minion, bool immediately)
    {
        portraitSpecial.LoadStatusEffect(minion);
        if (!immediately) return;
        // A jump to the moment when the minion ends shows it already gone, markers included.
        if (minion.Transition.HasFlag(FightTransition.End))
        {
            Reset();
            return;
        }
        Special.Object.Active = true;
        durationMarkerAnimation.SetDurationMarkersInstantly(minion);
    }

    public void Reset()
    {
        portraitSpecial.Reset();
        durationMarkerAnimation.Hide();
        StopAllAnimations();
    }

    /// <summary>The fight is over: hands are free to cheer. Minions stay.</summary>
    public void LetGo()
    {
        if (hold.Follows) Special.Object.Active = false;
    }

    /// <summary>Keeps the special where its owner has it.</summary>
    public void Follow(RectTransform body)
    {
        // Place and turn are mirrored for the right side: a druid's special stands at 250 and
        // turns by -62 on the left, at -250 and 62 on the right. The body's position is added only
        // for what follows it.
        carrier.AnchoredPosition = new Vector2(hold.Place.X * Direction, hold.Place.Y) + (hold.Follows ? body.AnchoredPosition : Vector2.Zero);
        carrier.LocalAngles = new(0, 0, hold.Turn * Direction);
        carrier.LocalScale = new(hold.Size, hold.Size, 1);
    }

    /// <summary>The queue keeps its steps.</summary>
    public void StopAllAnimations()
    {
        durationMarkerAnimation.StopRoutines();
        Tween.CompleteAll(Special);
        // Also ends the flight of the notes, since PlayInstrument starts that routine on this view
        // and not on the markers.
        StopRoutines();
    }

    public void HideMarkers() => durationMarkerAnimation.Hide();

    public void SetSpeedModifier(float newModifier)
    {
        SpeedModifier = durationMarkerAnimation.SpeedModifier = newModifier;
        Queue.SpeedModifier = newModifier;
    }

    public void SetPortraitSpecialMaskOrientation(Vector3 orientation) => portraitSpecial.SpecialMask.LocalScale = orientation;

    // ---- songs and markers

    public void QueuePlayDurationMarkerAttack(int duration, Action? onEnd) =>
        Queue.AddAnimation(new DelayAnimation(DelayedStepDuration, () => PlayDurationMarkerAttack(duration, onEnd)));

    public void PlayDurationMarkerAttack(int duration, Action? onEnd) => durationMarkerAnimation.TryPlayAttack(duration, onEnd);

    public void QueuePlayBardInstrument(FightStatusEffect luteBuff) => Queue.AddAnimation(new DelayAnimation(DelayedStepDuration, () =>
    {
        BardHelper.PlayInstrument(luteBuff.Tier);
        // SetNewBuff has to come first: it prepares the row and caps the duration that is passed
        // on here. If no rounds are left to show, the instrument does not move.
        if (durationMarkerAnimation.SetNewBuff(luteBuff)) Run(PlayInstrument(luteBuff.OriginalBuffDuration));
    }));

    /// <summary>The instrument grows and trembles; at its largest it sends out the notes.</summary>
    IEnumerable<Wait> PlayInstrument(int markers)
    {
        // The sine climbs from 0 towards 1 as t goes to 0.5, which takes a third of a second at
        // normal speed. The loop breaks only after a frame has passed, so it needs no condition of
        // its own.
        for (float t = 0; ;)
        {
            ShakeInstrument(MathF.Sin(t * MathF.PI), t);
            Special.Color = Color.Lerp(FightPortraitSpecial.InstrumentDefaultColor, Color.White, Math.Clamp(2 * t, 0, 1));
            t = Math.Clamp(t + DeltaSpeed, 0, 0.5f);
            yield return Wait.Frame;
            if (t >= 0.5f) break;
        }
        // Runs beside this routine, so the notes fly out while the instrument shrinks.
        Run(durationMarkerAnimation.GetMarkerSpawnRoutine(markers, 1));
        for (float t = 0; t < 1;)
        {
            // Starts at sin(0.5 π) = 1, where the first loop left off, so the size does not jump.
            // It is back to normal at a t of 0.5, while the colour needs until 1. Max removes the
            // tiny negative value that the sine of MathF.PI gives.
            ShakeInstrument(MathF.Max(0, MathF.Sin(Math.Clamp(t + 0.5f, 0, 1) * MathF.PI)), t);
            Special.Color = Color.Lerp(Color.White, FightPortraitSpecial.InstrumentDefaultColor, Math.Clamp(t, 0, 1));
            t = Math.Clamp(t + DeltaSpeed * 1.2f, 0, 1);
            yield return Wait.Frame;
        }
    }

    void ShakeInstrument(float strength, float time)
    {
        var container = portraitSpecial.PortraitSpecialContainer;
        // At full strength the instrument is 1.5 times its size, at 0 just its own size.
        container.LocalScale = new(1 + 0.5f * strength, 1 + 0.5f * strength, 1);
        container.LocalAngles = GetInstrumentRotation(time, strength);
    }

    /// <summary>
    /// Swings by at most 5 degrees to either side at an intensity of 1, and stays upright at 0.
    /// </summary>
    public static Vector3 GetInstrumentRotation(float time, float intensity) =>
        new(0, 0, MathF.Sin(time * InstrumentShakeSpeed) * InstrumentShakeIntensity * intensity);

    // ---- paws

    public static Vector2 GetDruidPawPosition(FightMode mode) =>
        mode == FightMode.DruidEagle ? FightPortraitSpecial.DruidPawEaglePosition : FightPortraitSpecial.DruidPawPosition;

    public void QueueDruidPawStart(FightMode mode)
    {
        float y = GetDruidPawPosition(mode).Y;
        // The paw rises 25 units into place while it fades in. It is switched on inside the
        // sequence, so it does not show while earlier steps still run.
        Step(new Sequence()
            .Call(0, () => Special.Object.Active = true)
            .Insert(0, Special.AlphaTo(1, 0.1))
            .Insert(0, FromTo(Special, y - DruidPawMoveDistance, y, 0.1)));
    }

    public void QueueDruidPawEnd(FightMode mode)
    {
        float y = GetDruidPawPosition(mode).Y;
        // Fade and descent both run from 0.1 to 0.2, and only then is the image switched off.
        Step(new Sequence()
            .Insert(0.1, Special.AlphaTo(0, 0.1))
            .Insert(0.1, FromTo(Special, y, y - DruidPawMoveDistance, 0.1))
            .Call(0.2, () => Special.Object.Active = false));
    }

    /// <summary>
    /// The target lets StopAllAnimations finish the step through Tween.CompleteAll(Special).
    /// </summary>
    internal void Step(Sequence sequence) => Queue.AddAnimation(new TweenSequenceAnimation(sequence.SetTarget(Special)));

    /// <summary>Begins at a height of its own when its turn comes.</summary>
    static Tween FromTo(Image image, float from, float to, double seconds) =>
        Tween.Float(() => from, image.Rect.SetY, to, seconds).SetTarget(image);
}
