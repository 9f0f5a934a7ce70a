namespace KestroGames.Varnquist.View.Components;

/// <summary>
/// Turns a round into steps on the views of both fighters, which take them together, and plays what is heard and read with them.
/// Tells once when attack and reaction are over, and again, every frame, when nothing is left to do.
/// </summary>
public sealed partial class FightAnimationController : AnimationController
{
    const int LeftIndex = 0, RightIndex = 1;
    const float DefaultAnimationDuration = 1.2f, BerserkMultiAttackSpeedFactor = 2, UsualFightSpeed = 1.5f;
    const float LastRoundPause = 0.5f;

    [Bound] FightCharacterAnimations leftSide = null!;
    [Bound] FightCharacterAnimations rightSide = null!;
    [Bound] CanvasGroup berserkOverlay = null!;
    [Bound] FightStage stage = null!;
    [Bound] List<RectTransform> fronts = [];
    [Bound] FightSpeedSetting? fightSpeedSetting;

    Sprite? revivalPotionSprite;
    float fightSpeed = 1;
    bool isBerserkMultiAttack;

    /// <summary>Attack and reaction have played: the moment for the life bars.</summary>
    public event Action? OnActionsEnded;

    /// <summary>Whether it is the left one, the damage, and whether it is critical.</summary>
    public event Action<bool, long, bool>? PlayerDamagedAction;

    public GameModel? GameModel { get; set; }

    /// <summary>Seconds at the usual speed, to the moment that a movement shows.</summary>
    public float ShieldSoundDelay { get; set; } = 1;
    public float HitSoundDelay { get; set; } = 1;
    public float EvadeDelay { get; set; } = 1;
    public float AttackSoundDelay { get; set; } = 0.3f;
    public float CatapultHitSoundDelay { get; set; } = 1;
    public float PotionDelay { get; set; } = 1;
    public Color DemonhunterReviveColor { get; set; } = Color.White;
    public Color PaladinHealColor { get; set; } = Color.White;

    protected override void OnWake()
    {
        EnsureViews();
        rightSide.PutInFront(fronts[0]);
        leftSide.PutInFront(fronts[1]);
        new FightMoves(leftSide, rightSide, stage).Teach();
        new FightMoves(rightSide, leftSide, stage).Teach();
    }

    protected override void OnStart()
    {
        if (!leftSide.HasAnimationSprites) FightSprites.LoadFightSpriteMapping(mapping =>
        {
            if (Destroyed) return;
            leftSide.SetSprites(mapping);
            rightSide.SetSprites(mapping);
        });
        ContentManager.LoadContent<PlayerIconSprites>(() =>
            revivalPotionSprite = ContentManager.GetContent<PlayerIconSprites>()?.GetClassIconSprite(Class.DemonHunter, large: true));
    }

    void EnsureViews()
    {
        if (animationViews.Length == 0) animationViews = [.. leftSide.AnimationViews, .. rightSide.AnimationViews];
    }

    internal FightCharacterAnimations LeftSide => leftSide;
    internal FightCharacterAnimations RightSide => rightSide;

    FightCharacterAnimations Side(bool left) => left ? leftSide : rightSide;

    // ---- what a round is fought with

    public void SetWeapon(bool left, Item? item, Class attackerClass) => Side(left).SetWeapon(GameModel, item, attackerClass);
    public void SetHit(bool left, Item? item, Class attackerClass) => Side(left).SetHit(item, attackerClass);
    public void SetShield(bool left, Item? defenderShield, Item? attackerWeapon) => Side(left).SetShield(defenderShield, attackerWeapon);
    public void ResetPlayer(bool left) => Side(left).statusAnimator.HideMarkers();

    // ---- a round

    /// <param name="lastRoundAction">Only for the last round of a fight, which then ends with a short pause.</param>
    /// <param name="attackerAnimationClass">The class whose moves the attacker makes.</param>
    public void SetRoundAnimations(Fight fight, int roundNumber, Action? lastRoundAction, bool isLeftAttack, Class attackerAnimationClass)
    {
        if (fight.GetRound(roundNumber) is not { } round) return;
        EnsureViews();
        if (roundNumber == 0)
        {
            berserkOverlay.Alpha = 0;
            leftSide.StopHealingGlow();
            rightSide.StopHealingGlow();
        }
        var (attacker, defender) = (Side(isLeftAttack), Side(!isLeftAttack));
        attacker.Outcome = round.ReactionType switch
        {
            DefenderActionType.Evaded => BlowOutcome.Evaded,
            DefenderActionType.Blocked or DefenderActionType.BlockedHealed or DefenderActionType.NecromancerMinionBlock => BlowOutcome.Blocked,
            _ => BlowOutcome.Hit,
        };
        attacker.IsCritical = defender.IsCritical = round.IsCrit && attacker.Outcome == BlowOutcome.Hit;

        var attackClass = defender.HasSpecialHit ? Class.Warrior : attackerAnimationClass;
        float speedFactor = AnimateRoundStart(round, attacker);
        AnimateActions(round, attackClass, attacker, defender);
        AnimateReactions(round, defender);
        FillAnimationViewsWithWaitAnimations();
        attacker.dummy.Queue.AddAnimation(new WaitAnimation(() => OnActionsEnded?.Invoke()));
        if (lastRoundAction != null) QueueLastRoundAction(lastRoundAction);
        else AnimateRoundEnd(round, attacker);
        FillAnimationViewsWithWaitAnimations();
        SetAnimatorSpeed((GameModel?.Settings.FightSpeed ?? UsualFightSpeed) / UsualFightSpeed * speedFactor);
    }

    /// <summary>Whatever is queued from here on begins when everything before has ended.</summary>
    void FillAnimationViewsWithWaitAnimations()
    {
        int longest = animationViews.Max(view => view.Queue.AnimationCount);
        foreach (var view in animationViews)
            while (view.Queue.AnimationCount < longest) view.Queue.AddAnimation(new WaitAnimation());
    }

    void QueueLastRoundAction(Action lastRoundAction)
    {
        var pause = new DelayAnimation(LastRoundPause, lastRoundAction);
        pause.SetSpeedModifier(fightSpeed);
        animationViews.MaxBy(view => view.Queue.AnimationCount)!.Queue.AddAnimation(pause);
    }

    public void StopAnimations(bool clearFollowingAnimations)
    {
        EnsureViews();
        foreach (var view in animationViews.Where(view => view.Object.Active))
        {
            // An animator begins anew when it is switched on.
            view.Object.Active = false;
            view.Object.Active = true;
        }
        EndRage();
        berserkOverlay.Alpha = 0;
        berserkOverlay.Object.Active = false;
        foreach (var side in (ReadOnlySpan<FightCharacterAnimations>)[leftSide, rightSide])
        {
            side.StopHealingGlow();
            side.statusAnimator.StopAllAnimations();
            side.HidePictures();
            side.body.Rest();
        }
        stage.Calm();
        UIParticleManager.ClearAll();
        StopRoutines();
        if (clearFollowingAnimations) ClearAnimations();
    }

    /// <summary>The red of a berserker's rage fades; else only the next round would end it.</summary>
    public void EndRage() => isBerserkMultiAttack = false;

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
        fightSpeed = speed;
        leftSide.SetAnimatorSpeed(speed);
        rightSide.SetAnimatorSpeed(speed);
    }

    // ---- every frame

    protected override void OnUpdate()
    {
        const float fadeSpeed = 5;
        base.OnUpdate();
        if (isBerserkMultiAttack && berserkOverlay.Alpha < 1)
        {
            berserkOverlay.Object.Active = true;
            berserkOverlay.Alpha = MathF.Min(1, berserkOverlay.Alpha + fadeSpeed * Time.Delta);
        }
        else if (!isBerserkMultiAttack && berserkOverlay.Object.Active)
        {
            berserkOverlay.Alpha = MathF.Max(0, berserkOverlay.Alpha - fadeSpeed * Time.Delta);
            berserkOverlay.Object.Active = berserkOverlay.Alpha > 0;
        }
        leftSide.UpdateHealingGlow();
        rightSide.UpdateHealingGlow();
    }
}
