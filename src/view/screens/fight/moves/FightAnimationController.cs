/*
 * Plans a fight round by round on the animation queues of two fighters and keeps their common
 * speed. Waking gathers the views of both sides and teaches each side its movements; starting
 * loads the sprites if they are missing. The setters for weapon, hit and shield go before
 * SetRoundAnimations, because the round reads them as it is queued. That method stores outcome and
 * critical flag on the sides, then lets FormSteps, AttackSteps and ReactionSteps fill the queues.
 * Wait steps even out the queues between these phases, so order in time rests on equal queue
 * lengths.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>
/// Turns a round into steps on the views of both fighters, which take them together. Tells once when attack and reaction are over,
/// and again, every frame, when nothing is left to do.
/// </summary>
public sealed class FightAnimationController : AnimationController
{
    /// <summary>
    /// UsualFightSpeed is the setting at which a round plays at factor 1.
    /// </summary>
    const float BerserkMultiAttackSpeedFactor = 2, UsualFightSpeed = 1.5f, LastRoundPause = 0.5f;

    [Bound] FightCharacterAnimations leftSide = null!;
    [Bound] FightCharacterAnimations rightSide = null!;
    [Bound] BerserkOverlay berserkOverlay = null!;
    [Bound] FightStage stage = null!;
    [Bound] List<RectTransform> fronts = [];
    [Bound] FightSpeedSetting? fightSpeedSetting;

    /// <summary>Attack and reaction have played: the moment for the life bars.</summary>
    public event Action? OnActionsEnded;

    /// <inheritdoc cref="BlowEffects.Damaged"/>
    public event Action<bool, long, bool> PlayerDamagedAction { add => Effects.Damaged += value; remove => Effects.Damaged -= value; }

    public GameModel? GameModel { get; set; }

    internal FightCharacterAnimations LeftSide => leftSide;
    internal FightCharacterAnimations RightSide => rightSide;

    BlowEffects Effects => field ??= Get<BlowEffects>()!;

    protected override void OnWake()
    {
        // The queues of both sides are evened out together, so a view left out of this list would
        // not wait for the others.
        animationViews = [.. leftSide.AnimationViews, .. rightSide.AnimationViews];
        // The list of fronts needs at least two entries: the first for the right fighter, the
        // second for the left.
        rightSide.PutInFront(fronts[0]);
        leftSide.PutInFront(fronts[1]);
        // Each side learns with the other as its opponent, since the moves measure the distance
        // between them.
        new FightMoves(leftSide, rightSide, stage).Teach();
        new FightMoves(rightSide, leftSide, stage).Teach();
    }

    protected override void OnStart()
    {
        // Both sides get their sprites in the same callback, so asking the left one is enough.
        if (!leftSide.HitLook.HasAnimationSprites) FightSprites.LoadFightSpriteMapping(mapping =>
        {
            // The mapping may arrive after the screen is gone, and then there are no views left to
            // dress.
            if (Destroyed) return;
            leftSide.SetSprites(mapping);
            rightSide.SetSprites(mapping);
        });
    }

    FightCharacterAnimations Side(bool left) => left ? leftSide : rightSide;

    // ---- what a round is fought with

    public void SetWeapon(bool left, Item? item, Class attackerClass) => Side(left).SetWeapon(GameModel, item, attackerClass);
    public void SetHit(bool left, Item? item, Class attackerClass) => Side(left).HitLook.Set(item, attackerClass);
    public void SetShield(bool left, Item? defenderShield, Item? attackerWeapon) => Side(left).SetShield(defenderShield, attackerWeapon);

    // ---- a round

    /// <param name="lastRoundAction">Only for the last round of a fight, which then ends with a short pause.</param>
    /// <param name="attackerAnimationClass">The class whose moves the attacker makes.</param>
    public void SetRoundAnimations(Fight fight, int roundNumber, Action? lastRoundAction, bool isLeftAttack, Class attackerAnimationClass)
    {
        // A round that does not exist queues nothing, so OnActionsEnded is not raised for it
        // either.
        if (fight.GetRound(roundNumber) is not { } round) return;
        // The first round clears what an earlier fight may have left glowing.
        if (roundNumber == 0)
        {
            berserkOverlay.Hide();
            leftSide.healingGlow.Stop();
            rightSide.healingGlow.Stop();
        }
        var attacker = Side(isLeftAttack);
        var defender = Side(!isLeftAttack);
        // Outcome and critical flag must be stored before the moves play, because FightMoves reads
        // them from the sides. A critical blow that is blocked or evaded counts as an ordinary
        // one.
        attacker.Outcome = OutcomeOf(round.ReactionType);
        attacker.IsCritical = defender.IsCritical = round.IsCrit && attacker.Outcome == BlowOutcome.Hit;
        bool isRage = round.LeftState.Mode == FightMode.BerserkerRage || round.RightState.Mode == FightMode.BerserkerRage;
        berserkOverlay.IsRaging = Effects.ScattersNumbers = isRage;

        var forms = new FormSteps(round, leftSide, rightSide, Effects, FillAnimationViewsWithWaitAnimations);
        forms.AnimateRoundStart();
        // A special hit on the defender makes the attacker move as a warrior, whatever class was
        // handed in. SetHit must therefore have run for the defender before.
        new AttackSteps(round, attacker, defender, Effects, FillAnimationViewsWithWaitAnimations)
            .AnimateActions(defender.HitLook.HasSpecialHit ? Class.Warrior : attackerAnimationClass);
        new ReactionSteps(round, defender, Effects).AnimateReactions();
        FillAnimationViewsWithWaitAnimations();
        // The queues are level here, so this step begins behind the whole attack and reaction. It
        // also makes the attacker's dummy queue the longest by one.
        attacker.dummy.Queue.AddAnimation(new WaitAnimation(() => OnActionsEnded?.Invoke()));
        // The last round ends with the pause in place of the steps that end forms and minions.
        if (lastRoundAction != null) QueueLastRoundAction(lastRoundAction);
        else forms.AnimateRoundEnd();
        FillAnimationViewsWithWaitAnimations();
        // A setting of 1.5 gives factor 1 and a setting of 3 gives 2; while either fighter rages,
        // these become 2 and 4.
        SetAnimatorSpeed((GameModel?.Settings.FightSpeed ?? UsualFightSpeed) / UsualFightSpeed * (isRage ? BerserkMultiAttackSpeedFactor : 1));
    }

    static BlowOutcome OutcomeOf(DefenderActionType reaction) => reaction switch
    {
        DefenderActionType.Evaded => BlowOutcome.Evaded,
        DefenderActionType.Blocked or DefenderActionType.BlockedHealed or DefenderActionType.NecromancerMinionBlock => BlowOutcome.Blocked,
        _ => BlowOutcome.Hit,
    };

    /// <summary>Whatever is queued from here on begins when everything before has ended.</summary>
    void FillAnimationViewsWithWaitAnimations()
    {
        // If the longest queue holds four steps, one with a single step gets three waits.
        int longest = animationViews.Max(view => view.Queue.AnimationCount);
        foreach (var view in animationViews)
            while (view.Queue.AnimationCount < longest) view.Queue.AddAnimation(new WaitAnimation());
    }

    void QueueLastRoundAction(Action lastRoundAction)
    {
        var pause = new DelayAnimation(LastRoundPause, lastRoundAction);
        pause.SetSpeedModifier(Effects.Speed);
        // The longest queue is the attacker's dummy, which has just received the OnActionsEnded
        // step, so the pause comes behind that call.
        animationViews.MaxBy(view => view.Queue.AnimationCount)!.Queue.AddAnimation(pause);
    }

    public void StopAnimations(bool clearFollowingAnimations)
    {
        foreach (var view in animationViews.Where(view => view.Object.Active))
        {
            // An animator begins anew when it is switched on.
            view.Object.Active = false;
            view.Object.Active = true;
        }
        berserkOverlay.Hide();
        leftSide.Stop();
        rightSide.Stop();
        stage.Calm();
        UIParticleManager.ClearAll();
        Effects.StopRoutines();
        // Without this, steps already queued stay in place and only what is showing is reset.
        if (clearFollowingAnimations) ClearAnimations();
    }

    /// <summary>The red of a berserker's rage fades; else only the next round would end it.</summary>
    public void EndRage() => berserkOverlay.IsRaging = false;

    // ---- speed

    public float GetFightSpeed(int tierIndex) => fightSpeedSetting?.Tiers[Math.Clamp(tierIndex, 0, fightSpeedSetting.Tiers.Count - 1)] ?? UsualFightSpeed;

    public int GetFightSpeedTier(float speed) => fightSpeedSetting?.GetTierFromSpeed(speed) ?? 1;

    public void OnSpeedTierChanged(int tier) => OnSpeedChanged(fightSpeedSetting == null ? 1 : GetFightSpeed(tier));

    public void OnSpeedChanged(float speed)
    {
        if (GameModel != null) GameModel.Settings.FightSpeed = speed;
        SetAnimatorSpeed(speed);
    }

    void SetAnimatorSpeed(float speed)
    {
        Effects.Speed = speed;
        leftSide.SetAnimatorSpeed(speed);
        rightSide.SetAnimatorSpeed(speed);
    }
}
