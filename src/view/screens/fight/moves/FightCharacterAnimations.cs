/*
 * Holds the views, images and body of one fighter and passes on to them what a round needs. The
 * controller sets Outcome and IsCritical for a round, and FightMoves reads them when it builds and
 * plays the movements. AnimationViews is the list that the controller evens out with waits and
 * that speed changes run through. Stop hides the flying images and brings the body to rest, while
 * the queued steps are left to the controller.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Everything that moves around one fighter: his body, his attacks, and what hits him.</summary>
public sealed class FightCharacterAnimations : Component
{
    /// <summary>
    /// Durations are seconds at speed 1 and are divided by the fight speed; distances are turned
    /// toward or away from the opponent by Direction.
    /// </summary>
    const float EvadeDistance = 150, EvadeDuration = 0.6666667f, LungeDuration = 0.5f, LungeDelay = 0.6f;
    const float LungeDistance = 850, UprightLungeDistance = 300;

    [Bound] internal FightStatusEffectAnimator statusAnimator = null!;
    [Bound] internal AnimatorView mushroomCatapult = null!;
    [Bound] internal ShieldView shield = null!;
    [Bound] internal AnimatorView weapon = null!;
    [Bound] RectTransform inFront = null!;
    [Bound] internal AnimatorView hit = null!;
    [Bound] internal MagicShieldView magicShield = null!;
    [Bound] internal FireballView fireball = null!;
    [Bound] internal AnimatorView rage = null!;
    [Bound] internal PaladinRayView paladinRay = null!;
    [Bound] internal PaladinHealView paladinHeal = null!;
    /// <summary>Times the steps that have no picture of their own.</summary>
    [Bound] internal AnimatorView dummy = null!;
    [Bound] List<SpriteFrameAnimation> hitAnimations = [];
    [Bound] Shake? portraitShake;
    [Bound] internal Image mushroomCatapultImage = null!;
    [Bound] internal Image weaponImage = null!;
    [Bound] internal Image projectileImage = null!;
    [Bound] internal Image hitImage = null!;
    [Bound] internal Image rageImage = null!;
    [Bound] internal Image shine = null!;
    [Bound] internal FighterBody body = null!;
    [Bound] internal RectTransform numberPlace = null!;
    [Bound] internal HealingGlow healingGlow = null!;

    /// <summary>
    /// Decides which way is forward, here and in FightMoves, so it must be set before anything
    /// moves.
    /// </summary>
    public bool IsLeft { get; set; }

    /// <summary>What the round makes of the next attack, so that the bodies can act it out.</summary>
    public BlowOutcome Outcome { get; set; }
    /// <summary>
    /// Set on both sides of a round, because the attacker's strike and the defender's reaction must
    /// last equally long.
    /// </summary>
    public bool IsCritical { get; set; }

    public string BlockSound { get; private set; } = "";

    /// <summary>
    /// Made on first use, when the bound images are there, and kept from then on.
    /// </summary>
    internal WeaponLook WeaponLook => field ??= new(weaponImage, projectileImage);
    internal HitLook HitLook => field ??= new(hitImage, hitAnimations);

    /// <summary>
    /// A view that takes queued steps belongs in this list; otherwise it gets no waits and falls
    /// out of step with the round.
    /// </summary>
    public AnimationView[] AnimationViews => field ??=
        [shield, weapon, hit, magicShield, fireball, statusAnimator, rage, dummy, mushroomCatapult, paladinRay, paladinHeal];

    /// <summary>
    /// Weapon and hit may lack the component, so entries can be null.
    /// </summary>
    FightAnimationEvents?[] AnimationEventListener => field ??= [shield.EventListener, weapon.Get<FightAnimationEvents>(), hit.Get<FightAnimationEvents>()];

    /// <summary>Toward the opponent.</summary>
    float Direction => IsLeft ? 1 : -1;

    /// <summary>Shields, shots and hits are seen before both fighters, whoever of them stands ahead.</summary>
    public void PutInFront(RectTransform place) => inFront.SetParent(place, keepWorldPosition: false);

    public void End(bool won, float lift)
    {
        body.End(won, lift);
        statusAnimator.LetGo();
    }

    protected override void OnStart() => rage.Queue.DontWaitForFinish = true;
    /// <summary>
    /// Runs after the frame's updates, so the status effects follow the place that the body has
    /// already reached.
    /// </summary>
    protected override void OnLateUpdate() => statusAnimator.Follow(body.Frame);

    // ---- what the round is fought with

    public void SetWeapon(GameModel? gameModel, Item? item, Class attackerClass)
    {
        WeaponLook.Set(item, attackerClass);
        foreach (var listener in AnimationEventListener)
        {
            // A missing listener is logged and skipped, so the others still get their weapon.
            if (listener == null)
            {
                Log.Error("missing animation event listener in fight animation");
                continue;
            }
            // A druid's listeners get no weapon, which leaves his bursts and trails without
            // colours to spray.
            listener.Weapon = attackerClass == Class.Druid ? null : item;
            listener.ShowFx = gameModel != null;
        }
    }

    public void SetShield(Item? defenderShieldItem, Item? attackerWeaponItem)
    {
        shield.SetSprite(defenderShieldItem);
        // The sound depends on the weapon that is blocked, not on the shield; without a weapon the
        // name is empty.
        BlockSound = attackerWeaponItem == null ? "" : WeaponSounds.GetName(attackerWeaponItem, WeaponMode.Block, Class.None);
    }

    public void SetSprites(FightSpriteMapping mapping)
    {
        HitLook.SetSprites(mapping);
        fireball.SetSprites(mapping);
        magicShield.SetSprites(mapping);
        paladinRay.SetSprites(mapping);
        paladinHeal.SetSprites(mapping);
        rageImage.Sprite = mapping.Rage;
        shine.Sprite = mapping.Shine;
        mushroomCatapultImage.Sprite = mapping.MushroomCatapultSprite;
    }

    public void SetAnimatorSpeed(float speed)
    {
        // The speed goes to each queue, and then separately to the hit look and the status
        // animator, which keep a speed of their own.
        foreach (var view in AnimationViews) view.Queue.SpeedModifier = speed;
        HitLook.SpeedModifier = speed;
        statusAnimator.SetSpeedModifier(speed);
    }

    /// <summary>Back to his place, whatever he was doing. What was in the air is gone.</summary>
    public void Stop()
    {
        healingGlow.Stop();
        statusAnimator.StopAllAnimations();
        // The images are only made transparent; the next movement sets their alpha again.
        foreach (var image in (ReadOnlySpan<Image>)[mushroomCatapultImage, weaponImage, projectileImage, hitImage, rageImage]) image.SetAlpha(0);
        body.Rest();
    }

    // ---- the way that he makes

    /// <summary>Those who strike with their own paws throw themselves at the opponent.</summary>
    public void TryPlayPortraitAttack(float fightSpeed)
    {
        // Reads the look that SetWeapon chose, so the weapon must be set first.
        if (WeaponLook.IsPaw) Run(Lunge(fightSpeed));
    }

    IEnumerable<Wait> Lunge(float fightSpeed)
    {
        yield return Wait.Seconds(LungeDelay);
        // The left fighter moves by 850 and the right by -850, or by 300 and -300 on an upright
        // screen. At speed 2 the lunge takes 0.25 seconds.
        portraitShake?.Move(new(Direction * (ScreenManager.IsPortrait ? UprightLungeDistance : LungeDistance), 0), LungeDuration / fightSpeed);
    }

    public void Evade(float fightSpeed)
    {
        // The minus sign leads away from the opponent: the left fighter leans back by -150.
        // Portrait and body get the same speed, so that they move together.
        portraitShake?.Move(new(-Direction * EvadeDistance, 0), EvadeDuration / fightSpeed);
        body.Evade(fightSpeed);
    }
}
