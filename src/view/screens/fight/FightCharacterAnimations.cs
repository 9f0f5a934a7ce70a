/*
 * Holds the views, pictures and sound names for one side of the fight, so a fight needs two of
 * these that differ in IsLeft. SetWeapon, SetShield and SetHit fill the pictures, sounds and
 * remembered item identifiers, and the playing methods read them later, so they have to run before
 * the round is played. The hit on a side belongs to the opponent's weapon, not to its own. Queued
 * steps run in AnimationViews at the speed last given to SetAnimatorSpeed, while body movements
 * run as routines that keep the speed they were started with.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Everything that moves around one fighter: his body, his attacks, what hits him, and the sounds of the round.</summary>
public sealed class FightCharacterAnimations : Component
{
    const float GlowStrength = 1.5f;
    const float EvadeDistance = 150, EvadeDuration = 0.6666667f, LungeDuration = 0.5f, LungeDelay = 0.6f;
    /// <summary>
    /// Item index of the mage hit whose picture is turned by at most 10 degrees instead of 90.
    /// </summary>
    const int WildMageHit = 102;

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
    [Bound] internal AnimatorView dummy = null!;
    [Bound] SpriteFrameAnimation hitAnim1 = null!;
    [Bound] SpriteFrameAnimation hitAnim2 = null!;
    [Bound] SpriteFrameAnimation hitAnim3 = null!;
    [Bound] SpriteFrameAnimation hitAnim4 = null!;
    [Bound] SpriteFrameAnimation hitAnim5 = null!;
    [Bound] Shake? portraitShake;
    [Bound] internal Image mushroomCatapultImage = null!;
    [Bound] internal Image weaponImage = null!;
    [Bound] internal Image projectileImage = null!;
    [Bound] internal Image hitImage = null!;
    [Bound] internal Image rageImage = null!;
    [Bound] internal Image shine = null!;
    [Bound] internal FighterBody body = null!;
    [Bound] internal RectTransform numberPlace = null!;
    [Bound] CanvasGroup healingGlowCanvasGroup = null!;
    [Bound] List<Image> healingGlowImages = [];

    /// <summary>
    /// The first is this fighter's own weapon and decides whether he lunges; the second is what
    /// strikes him and selects the hit effect. Both go back to default when no item is given.
    /// </summary>
    ItemIdentifier weaponIdentifier, hitItemIdentifier;
    AnimationView[] animationViews = [];
    FightAnimationEvents?[] animationEventListener = [];

    public bool IsLeft { get; set; }

    public string WeaponSound { get; private set; } = "";
    public string HitSound { get; private set; } = "";
    public string CriticalHitSound { get; private set; } = "";
    public string BlockSound { get; private set; } = "";
    public string RuneSound { get; private set; } = "";

    /// <summary>What the round makes of the next attack, so that the bodies can act it out.</summary>
    public BlowOutcome Outcome { get; set; }
    /// <summary>
    /// SetRoundAnimations gives both fighters the same value, and it is true only if the blow also
    /// hits: a critical round that is blocked or evaded leaves it false.
    /// </summary>
    public bool IsCritical { get; set; }

    /// <summary>
    /// Built on first use from the bound views and then kept. The controller joins the lists of
    /// both sides and pads their queues with waits to equal length, so a view left out here would
    /// neither keep step with the others nor receive the fight speed.
    /// </summary>
    public AnimationView[] AnimationViews => animationViews.Length > 0 ? animationViews
        : animationViews = [shield, weapon, hit, magicShield, fireball, statusAnimator, rage, dummy, mushroomCatapult, paladinRay, paladinHeal];

    /// <summary>
    /// The first animation answers for all five, because SetSprites loads them together.
    /// </summary>
    public bool HasAnimationSprites => hitAnim1.HasAnimationSprites;
    public bool HasSpecialHit => hitItemIdentifier.Type.IsSpecialWeapon();

    FightAnimationEvents?[] AnimationEventListener => animationEventListener.Length > 0 ? animationEventListener
        : animationEventListener = [shield.EventListener, weapon.Get<FightAnimationEvents>(), hit.Get<FightAnimationEvents>()];

    /// <summary>
    /// The order matters twice: SetSprites pairs these with the frame lists by place, and
    /// PlayCustomHitAnimation takes index 1 to mean the first.
    /// </summary>
    SpriteFrameAnimation[] HitAnimations => field ??= [hitAnim1, hitAnim2, hitAnim3, hitAnim4, hitAnim5];

    /// <summary>Toward the opponent.</summary>
    float Direction => IsLeft ? 1 : -1;

    /// <summary>Shields, shots and hits are seen before both fighters, whoever of them stands ahead.</summary>
    public void PutInFront(RectTransform place) => inFront.SetParent(place, keepWorldPosition: false);

    public void End(bool won)
    {
        body.End(won);
        statusAnimator.LetGo();
    }

    protected override void OnStart() => rage.Queue.DontWaitForFinish = true;
    protected override void OnLateUpdate() => statusAnimator.Follow(body.Frame);

    // ---- what the round is fought with

    public void SetWeapon(GameModel? gameModel, Item? item, Class attackerClass)
    {
        // Cleared first, since not every path below loads both pictures; otherwise a warrior's
        // round could still carry the arrow of the round before.
        weaponImage.Sprite = projectileImage.Sprite = null;
        weaponIdentifier = item?.Identifier ?? default;
        if (item != null) ShowWeapon(item.FightWeaponIdentifier, item.Class);
        WeaponSound = item == null ? "" : WeaponSounds.GetName(item, WeaponMode.Attack, attackerClass);
        foreach (var listener in AnimationEventListener)
        {
            if (listener == null)
            {
                // A missing listener is reported and passed over, so the remaining ones still
                // receive the weapon.
                Log.Error("missing animation event listener in fight animation");
                continue;
            }
            // For a druid the listeners get no weapon, though the picture, identifier and sound
            // above still come from the item.
            listener.Weapon = attackerClass == Class.Druid ? null : item;
            listener.ShowFx = gameModel != null;
        }
    }

    void ShowWeapon(ItemIdentifier identifier, Class itemClass)
    {
        // A special weapon ends here even if it has no picture to show, which leaves both images
        // empty; its type must not reach the ordinary item loading below.
        if (identifier.Type.IsSpecialWeapon())
        {
            var special = (FightSpecialWeapon)identifier.Type;
            if (special.HasVisibleWeaponImage()) FightSprites.LoadSpecialWeaponImage(weaponImage, special);
            return;
        }
        ItemSprites.LoadItem(weaponImage, identifier);
        if (itemClass is Class.Scout or Class.Mage) ShotSprites.LoadShot(projectileImage, itemClass, identifier.Index, itemClass == Class.Scout ? 1 : 0);
    }

    public void SetShield(Item? defenderShieldItem, Item? attackerWeaponItem)
    {
        // The picture is this fighter's own shield, but the sound depends on the attacker's
        // weapon, so it is set even when there is no shield.
        shield.SetSprite(defenderShieldItem);
        BlockSound = attackerWeaponItem == null ? "" : WeaponSounds.GetName(attackerWeaponItem, WeaponMode.Block, Class.None);
    }

    public void SetHit(Item? item, Class attackerClass)
    {
        hitImage.Sprite = null;
        hitItemIdentifier = item?.Identifier ?? default;
        // Emptied before the early return, so that a round without an item does not repeat the
        // last sounds.
        RuneSound = HitSound = CriticalHitSound = "";
        if (item == null) return;

        var (rune, strength) = RuneOf(item);
        bool isRuneHeard = false;
        float scale = 1;
        if (hitItemIdentifier.Type.IsSpecialWeapon())
        {
            ShowSpecialHit((FightSpecialWeapon)hitItemIdentifier.Type);
            // A rune hit goes to the same image after the special one, and its turn is added to
            // the tilt: up to 15 degrees plus up to 90.
            if (rune != RuneAttributeType.None) (isRuneHeard, scale) = ShowRuneHit(rune, strength);
        }
        else switch (attackerClass == Class.Druid ? Class.Warrior : item.Class)
            {
                // A druid with an ordinary item is treated as a warrior and does not come here,
                // whatever the item's class. A mage's rune is only heard: the picture remains the
                // mage hit and the scale remains 1.
                case Class.Mage:
                    FightSprites.LoadMageHit(hitImage, item.Index);
                    Turn(item.Index == WildMageHit ? 10 : 90);
                    isRuneHeard = rune != RuneAttributeType.None;
                    break;
                // The condition holds for both classes; without a rune they go on to their own
                // cases below.
                case Class.Warrior or Class.Scout when rune != RuneAttributeType.None:
                    (isRuneHeard, scale) = ShowRuneHit(rune, strength);
                    break;
                case Class.Warrior:
                    FightSprites.LoadWeaponHit(hitImage, isNecromancerMinion: false);
                    Tilt();
                    break;
                case Class.Scout:
                    FightSprites.LoadArrowHit(hitImage);
                    Turn(90);
                    break;
            }
        // Written on every hit, so that the reduced size of a weak rune does not carry over to the
        // next one.
        hitImage.Rect.Parent!.LocalScale = new(scale);
        if (isRuneHeard) RuneSound = WeaponSounds.GetRuneName(rune, WeaponMode.Hit);
        // The sounds use the real attacker class, not the warrior that stands in for a druid when
        // the picture is chosen.
        HitSound = WeaponSounds.GetName(item, WeaponMode.Hit, attackerClass);
        CriticalHitSound = WeaponSounds.GetName(item, WeaponMode.Critical, attackerClass);
    }

    /// <summary>The elemental rune that counts, and how large its effect is drawn.</summary>
    static (RuneAttributeType Rune, float Strength) RuneOf(Item item)
    {
        // The value is mapped onto 0.3 to 1: 0 gives 0.3, 30 gives 0.5 * 0.7 + 0.3 = 0.65, and 60
        // or more gives 1. If an item has several damage runes, the last one counts; with none the
        // scale is 1.
        const float fullValue = 60, smallest = 0.3f;
        int place = Array.FindLastIndex(item.AttributeTypes, type => type.IsDamageRuneAttribute());
        return place < 0
            ? (RuneAttributeType.None, 1)
            : (item.AttributeTypes[place].ToRuneAttributeType(), Math.Clamp(item.AttributeValues[place] / fullValue * (1 - smallest) + smallest, smallest, 1));
    }

    void ShowSpecialHit(FightSpecialWeapon weapon)
    {
        if (weapon == FightSpecialWeapon.Empty) return;
        const int minion = 6;
        // Index 0 and the minion's 6 get a still picture here. Indexes 1 to 5 are frame
        // animations, which PlayCustomHitAnimation starts later.
        int custom = weapon.GetCustomHitAnimationIndex(AttackType.None);
        if (custom is not (0 or minion)) return;
        FightSprites.LoadWeaponHit(hitImage, isNecromancerMinion: custom == minion);
        Tilt();
    }

    (bool IsHeard, float Scale) ShowRuneHit(RuneAttributeType rune, float strength)
    {
        FightSprites.LoadRuneHit(hitImage, rune);
        Turn(90);
        return (true, strength);
    }

    /// <summary>
    /// Sets the angle outright, whereas Turn adds to the angle already there.
    /// </summary>
    void Tilt() => hitImage.Rect.LocalAngles = new(0, 0, Rand.Shared.Range(-15, 15));
    void Turn(float most) => hitImage.Rect.LocalAngles += new Vector3(0, 0, Rand.Shared.Range(-most, most));

    public void SetSprites(FightSpriteMapping mapping)
    {
        List<Sprite>[] frames =
        [
            mapping.HitAnimation1Frames, mapping.HitAnimation2Frames, mapping.HitAnimation3Frames, mapping.HitAnimation4Frames, mapping.HitAnimation5Frames
        ];
        // Only loaded, not played; PlayCustomHitAnimation starts the one that is needed.
        for (int i = 0; i < frames.Length; i++) HitAnimations[i].LoadAnimation(frames[i], play: false);
        fireball.SetSprites(mapping);
        magicShield.SetSprites(mapping);
        paladinRay.SetSprites(mapping);
        paladinHeal.SetSprites(mapping);
        (rageImage.Sprite, shine.Sprite, mushroomCatapultImage.Sprite) = (mapping.Rage, mapping.Shine, mapping.MushroomCatapultSprite);
    }

    public void SetAnimatorSpeed(float speed)
    {
        foreach (var view in AnimationViews) view.Queue.SpeedModifier = speed;
        foreach (var animation in HitAnimations) animation.SpeedModifier = speed;
        statusAnimator.SetSpeedModifier(speed);
    }

    /// <summary>What was in the air when everything stopped.</summary>
    public void HidePictures()
    {
        // Only the alpha goes to zero; the sprites remain assigned.
        foreach (var image in (ReadOnlySpan<Image>)[mushroomCatapultImage, weaponImage, projectileImage, hitImage, rageImage]) image.SetAlpha(0);
    }

    // ---- healing

    public void ShowHealingGlow(Color color)
    {
        foreach (var image in healingGlowImages) image.Color = color;
        healingGlowCanvasGroup.Alpha = GlowStrength;
        healingGlowCanvasGroup.Object.Active = true;
    }

    public void UpdateHealingGlow()
    {
        // Fades with frame time alone, regardless of the fight speed, and the object is switched
        // off once nothing is left to see.
        if (healingGlowCanvasGroup.Alpha > 0) healingGlowCanvasGroup.Alpha -= Time.Delta;
        healingGlowCanvasGroup.Object.Active = healingGlowCanvasGroup.Alpha > 0;
    }

    public void StopHealingGlow()
    {
        healingGlowCanvasGroup.Alpha = 0;
        healingGlowCanvasGroup.Object.Active = false;
    }

    // ---- the body

    /// <summary>Those who strike with their own paws throw themselves at the opponent.</summary>
    public void TryPlayPortraitAttack(float fightSpeed)
    {
        // The special check comes first because the cast has a meaning only for those types. Any
        // other weapon leaves the portrait where it is.
        if (weaponIdentifier.Type.IsSpecialWeapon() && (FightSpecialWeapon)weaponIdentifier.Type is FightSpecialWeapon.DruidCat or FightSpecialWeapon.DruidBear
            or FightSpecialWeapon.DruidEagle or FightSpecialWeapon.Swoosh or FightSpecialWeapon.Claw) Run(Lunge(fightSpeed));
    }

    IEnumerable<Wait> Lunge(float fightSpeed)
    {
        yield return Wait.Seconds(LungeDelay);
        // The screen's orientation is read after the delay, at the moment of the leap. The right
        // fighter on a wide screen at speed 2 moves by -850 in 0.25 seconds.
        portraitShake?.Move(new(Direction * (ScreenManager.IsPortrait ? 300 : 850), 0), LungeDuration / fightSpeed);
    }

    public IEnumerable<Wait> DelayedEvade(float delay, float fightSpeed)
    {
        yield return Wait.Seconds(delay);
        portraitShake?.Move(new(-Direction * EvadeDistance, 0), EvadeDuration / fightSpeed);
        // Waiting for the dodge keeps this routine running until the body stands ready again.
        yield return Wait.For(Run(Dodge(fightSpeed)));
    }

    IEnumerable<Wait> Dodge(float fightSpeed) => Act(Blow.Evade, 16, fightSpeed);

    /// <summary>Behind the shield, until the blow has spent itself.</summary>
    public void Parry(float fightSpeed) => Run(Act(Blow.Parry, Blow.Length(critical: false), fightSpeed));

    /// <summary>The free hand throws.</summary>
    public void Cast(float fightSpeed) => Run(Act(frame => Blow.Attack(frame, BlowKind.Throw, Outcome, false, 0), Blow.Length(critical: false), fightSpeed));

    /// <summary>
    /// The frame is a fraction that grows with elapsed time, so a slow display skips poses instead
    /// of prolonging the movement, and at speed 2 the 16 frames of a dodge take half as long. The
    /// speed must be above zero, or the loop would not end.
    /// </summary>
    IEnumerable<Wait> Act(Func<float, Stance> stand, int frames, float fightSpeed)
    {
        for (float frame = 0; frame < frames; frame += Time.Delta * Blow.FramesPerSecond * fightSpeed)
        {
            body.Show(stand(frame));
            yield return Wait.Frame;
        }
        // Without this the body would stay in the last pose shown.
        body.Show(new("ready"));
    }

    public IEnumerable<Wait> PlayCustomHitAnimation(float delay, ItemIdentifier? useIdentifier, AttackType attackType)
    {
        yield return Wait.Seconds(delay);
        // Read after the delay, so without an identifier of its own the call uses whatever SetHit
        // stored last by then.
        var type = (useIdentifier ?? hitItemIdentifier).Type;
        if (!type.IsSpecialWeapon()) yield break;
        int index = ((FightSpecialWeapon)type).GetCustomHitAnimationIndex(attackType);
        // Indexes count from 1, so 3 plays the third animation; 0 and 6 fall outside and play
        // nothing, as ShowSpecialHit handles them with a still picture.
        if (index >= 1 && index <= HitAnimations.Length) HitAnimations[index - 1].PlayFromStart();
    }
}
