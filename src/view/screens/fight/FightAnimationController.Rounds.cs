/*
 * Turns the data of one round into animations, sounds, floating numbers and words. Separate
 * methods cover the beginning, the attacker's action, the defender's reaction and the ending. They
 * mostly add entries to the queues of the views, and the callbacks given along start the sounds
 * and numbers. Those go through Fx, which also reports damage to PlayerDamagedAction, or through
 * TextFx for words. The flag isBerserkMultiAttack is set at the round's start and read again when
 * a number appears.
 */
namespace KestroGames.Varnquist.View.Components;

// What each action, reaction, form and effect looks and sounds like.
partial class FightAnimationController
{
    /// <summary>
    /// No fighter wears these two items. They serve to look up the sounds and the hit of a fireball
    /// and of a magic shield, which do not come from equipment.
    /// </summary>
    static readonly Item FireballItem = new(ItemType.Weapon, 6, 2, Class.Mage);
    static readonly Item MagicShieldBlockItem = new(ItemType.Shield, 52, 1, Class.Warrior);

    static readonly Color criticalColor = new(1, 0.5f, 0.3f);

    // ---- beginnings

    /// <returns>How much faster the round runs.</returns>
    float AnimateRoundStart(FightRound round, FightCharacterAnimations attacker)
    {
        // Cleared before the sides are looked at, because either of them may set it again;
        // otherwise a rage would carry over into the next round.
        isBerserkMultiAttack = false;
        // Both calls are made, so each side queues its own beginnings. The larger factor counts: 1
        // if nobody rages, and the berserker's if it is larger and either side does.
        float factor = MathF.Max(AnimateModeStart(leftSide, round.LeftState), AnimateModeStart(rightSide, round.RightState));
        foreach (var effect in round.AttackerState.StatusEffects)
        {
            // Only the attacker's lute matters, and only in a round in which he acts. The
            // instrument is queued when the effect starts, the duration marker in each such round.
            if (effect.Type != StatusEffectType.BardLute || round.ActionType == AttackerActionType.None) continue;
            if (effect.Transition.HasFlag(FightTransition.Start))
            {
                attacker.statusAnimator.QueuePlayBardInstrument(effect);
                FillAnimationViewsWithWaitAnimations();
            }
            attacker.statusAnimator.QueuePlayDurationMarkerAttack(effect.Duration, null);
        }
        return factor;
    }

    float AnimateModeStart(FightCharacterAnimations side, CombatantState state)
    {
        // Druid forms and paladin stances queue something only in the round in which they begin;
        // later no case matches and the factor is 1. Rage matches in each of its rounds and speeds
        // them all up.
        bool begins = state.Transition.HasFlag(FightTransition.Start);
        switch (state.Mode)
        {
            case FightMode.DruidRage or FightMode.DruidEagle when begins:
                side.statusAnimator.QueueDruidPawStart(state.Mode);
                break;
            case FightMode.PaladinStance2 or FightMode.PaladinStance3 when begins:
                side.statusAnimator.QueuePaladinStanceStart();
                FillAnimationViewsWithWaitAnimations();
                break;
            case FightMode.BerserkerRage:
                isBerserkMultiAttack = true;
                // Compared with == and not with HasFlag as above, so a Start combined with another
                // flag speeds up the round but plays no rage animation.
                if (state.Transition == FightTransition.Start) Play(side.rage, () => Fx("sounds/misc/berserker_rage", 0, 0, side, false));
                return BerserkMultiAttackSpeedFactor;
        }
        return 1;
    }

    // ---- the attack

    void AnimateActions(FightRound round, Class attackClass, FightCharacterAnimations attacker, FightCharacterAnimations defender)
    {
        // Set for each action, so that the picture of a catapult round is switched off again by
        // the next one.
        attacker.mushroomCatapultImage.Enabled = round.ActionType == AttackerActionType.MushroomCatapult;
        switch (round.ActionType)
        {
            case AttackerActionType.Normal or AttackerActionType.Critical or AttackerActionType.SwoopAttack or AttackerActionType.SwoopAttackCritical
                or AttackerActionType.NormalSecondary or AttackerActionType.CriticalSecondary:
                QueueAttack(attacker, attackClass);
                break;
            case AttackerActionType.MushroomCatapult:
                Play(attacker.mushroomCatapult, () =>
                {
                    // The launch passes damage 0 and is only heard. The hit carries the round's
                    // damage, which is why AnimateReactions leaves out HitFx for this action: the
                    // number would appear twice.
                    Fx("sounds/catapult/catapult_launch", 0, 0, defender, false);
                    Fx("sounds/catapult/catapult_hit", CatapultHitSoundDelay / fightSpeed, round.Damage, defender, false);
                });
                break;
            case AttackerActionType.Fireball:
                attacker.fireball.QueueFireballAnimation(() =>
                {
                    Fx(WeaponSounds.GetName(FireballItem, WeaponMode.Attack, Class.None), AttackSoundDelay / fightSpeed, 0, attacker, false);
                    attacker.Cast(fightSpeed);
                });
                break;
            // Without minion data in the attacker's state this case does not match, and nothing is
            // queued.
            case AttackerActionType.MinionSummon when round.AttackerState.TryGetStatusEffect(StatusEffectType.NecromancerMinion, out var summoned):
                attacker.statusAnimator.QueueNecromancerSpawnMinion(summoned);
                FillAnimationViewsWithWaitAnimations();
                break;
            case AttackerActionType.MinionAttack or AttackerActionType.MinionCrit:
                QueueMinionAttack(round, attacker);
                break;
            case AttackerActionType.Revive:
                // A revival has no moving view of its own here, so an entry in the dummy view's
                // queue gives it its moment. The potion's sounds and glow follow after the delay.
                Play(attacker.dummy, () => RunAction(PotionDelay / fightSpeed, () => Revive(attacker)));
                break;
            case AttackerActionType.PaladinAttack or AttackerActionType.PaladinCriticalAttack:
                // The paladin's own sound goes in as the extra action and is heard as the swing
                // starts, while the usual weapon sound waits for AttackSoundDelay.
                QueueAttack(attacker, attackClass, PaladinHelper.PlayWeaponSound);
                attacker.statusAnimator.QueuePaladinStance3Attack(attacker.weaponImage.Rect, attacker.shine);
                break;
        }
    }

    /// <summary>
    /// The callback reads fightSpeed and the weapon's sound when the animation starts, not when it
    /// is queued, so a change made in between takes effect.
    /// </summary>
    void QueueAttack(FightCharacterAnimations attacker, Class attackClass, Action? extra = null) =>
        attacker.weapon.Queue.AddAnimation(new FightAnimation(attacker.weapon.Animator, attackClass, () =>
        {
            extra?.Invoke();
            Fx(attacker.WeaponSound, AttackSoundDelay / fightSpeed, 0, attacker, false);
        }));

    void QueueMinionAttack(FightRound round, FightCharacterAnimations attacker)
    {
        // Without data about the minion no strike is queued, but the defender's reaction is
        // handled separately and can still play.
        if (!round.AttackerState.TryGetStatusEffect(StatusEffectType.NecromancerMinion, out var minion))
        {
            Log.Warning("Cannot animate necromancer minion attack as round has no data about minion");
            return;
        }
        // In a round that renews the minion, the marker gets one less than the duration: 3 becomes
        // 2. In other rounds the duration is taken as it is.
        int remaining = minion.Transition == FightTransition.Renew ? minion.Duration - 1 : minion.Duration;
        attacker.statusAnimator.Queue.AddAnimation(new DelayAnimation(DefaultAnimationDuration, () =>
        {
            attacker.statusAnimator.LetMinionStrike();
            attacker.statusAnimator.PlayDurationMarkerAttack(remaining, () => attacker.TryPlayPortraitAttack(fightSpeed));
        }));
    }

    void Revive(FightCharacterAnimations attacker)
    {
        SoundPlayer.LoadAndPlay("sounds/misc/drink");
        SoundPlayer.LoadAndPlay("sounds/misc/town_crystals", volume: 0.5f);
        // Only the floating potion is left out when something covers the fighter; sounds and glow
        // come all the same.
        if (!IsCovered(attacker)) FloatingTextManager.Create(attacker.numberPlace, revivalPotionSprite, 1.3f);
        attacker.ShowHealingGlow(DemonhunterReviveColor);
    }

    // ---- the reaction

    void AnimateReactions(FightRound round, FightCharacterAnimations defender)
    {
        switch (round.ReactionType)
        {
            // Without a special reaction there has to be damage. A round with neither matches no
            // case, and the defender stays still.
            case DefenderActionType.None when round.Damage > 0:
                Play(defender.hit, () =>
                {
                    // A mushroom brings its own noise and number.
                    if (round.ActionType != AttackerActionType.MushroomCatapult) HitFx(round, defender);
                    Run(defender.PlayCustomHitAnimation(HitSoundDelay / fightSpeed, null, AttackType.None));
                });
                break;
            // Blocks and evasions use TextFx, which shows a word instead of a number and does not
            // report damage, so no portrait shakes.
            case DefenderActionType.Blocked:
                defender.shield.QueueBlockAnimation(1, () =>
                {
                    defender.Parry(fightSpeed);
                    TextFx(defender.BlockSound, ShieldSoundDelay / fightSpeed, "fight_strike_blocked", defender);
                });
                break;
            case DefenderActionType.Evaded:
                Play(defender.dummy, () =>
                {
                    TextFx("", EvadeDelay / fightSpeed, "fight_strike_evaded", defender);
                    // The dodge gets half the delay of the word, so the movement leads and the
                    // word follows.
                    Run(defender.DelayedEvade(EvadeDelay / fightSpeed * 0.5f, fightSpeed));
                });
                break;
            case DefenderActionType.BlockedMagic:
                defender.magicShield.QueueMagicShieldAnimation(() => TextFx(WeaponSounds.GetName(MagicShieldBlockItem, WeaponMode.Critical, Class.None),
                    ShieldSoundDelay / fightSpeed, "fight_strike_counterspell", defender));
                break;
            case DefenderActionType.BlockedHealed:
                QueueHealingBlock(defender);
                break;
            case DefenderActionType.NecromancerMinionBlock:
                defender.statusAnimator.QueueNecromancerMinionBlock(() =>
                    TextFx(NecromancerHelper.BlockSoundName, ShieldSoundDelay / fightSpeed, "fight_strike_blocked", defender));
                break;
            case DefenderActionType.BattleMageCometTakeDamage:
                // Replaces the hit that BattleView.Play has set from the attacker's weapon, since
                // this damage comes from a comet. It has to happen before the hit animation is
                // queued and started.
                defender.SetHit(FireballItem, Class.Mage);
                FightSprites.LoadMageHit(defender.hitImage, 65);
                // Passes false for critical, so the number is not dressed as a critical one even
                // if the round counts as such.
                Play(defender.hit,
                    () => Fx(WeaponSounds.GetName(FireballItem, WeaponMode.Critical, Class.None), HitSoundDelay / fightSpeed, round.Damage, defender, false));
                break;
            case DefenderActionType.PaladinRayDamage:
                defender.paladinRay.QueueTakeRayDamage();
                Play(defender.hit, () => HitFx(round, defender));
                break;
        }
    }

    /// <summary>
    /// Spreads one reaction over four views: the paladin's block, the shield, the healing and a
    /// dummy for the glow. Each has its own queue, so their timing must fit together; a change to
    /// one may put it out of step with the others.
    /// </summary>
    void QueueHealingBlock(FightCharacterAnimations defender)
    {
        // Seconds until the glow at normal speed. At a fight speed of 2 it comes after 1.342 / 2 =
        // 0.671 seconds.
        const float healed = 1.342f;
        var shield = defender.shield.RectTransform;
        defender.statusAnimator.QueuePaladinBlock(shield, defender.shine);
        defender.shield.QueueBlockAnimation(0.5f, () =>
        {
            defender.Parry(fightSpeed);
            TextFx(PaladinHelper.GetBlockSound(), ShieldSoundDelay / fightSpeed, "fight_strike_blocked", defender);
        });
        defender.paladinHeal.QueuePaladinHeal(shield);
        Play(defender.dummy, () => RunAction(healed / fightSpeed, () => defender.ShowHealingGlow(PaladinHealColor)));
    }

    void HitFx(FightRound round, FightCharacterAnimations defender)
    {
        string sound = round.IsCrit ? defender.CriticalHitSound : defender.HitSound;
        float delay = HitSoundDelay / fightSpeed;
        Fx(sound, delay, round.Damage, defender, round.IsCrit);
        // The rune is heard in addition to the hit, unless it is the same sound, which would play
        // twice. It passes damage 0, so there is no second number and no second shake.
        if (defender.RuneSound != "" && defender.RuneSound != sound) Fx(defender.RuneSound, delay, 0, defender, false);
    }

    // ---- endings

    void AnimateRoundEnd(FightRound round, FightCharacterAnimations attacker)
    {
        AnimateModeEnd(leftSide, round.LeftState);
        AnimateModeEnd(rightSide, round.RightState);
        foreach (var effect in round.AttackerState.StatusEffects)
        {
            // The minion hides when its time ends or is renewed. A new one follows only if the
            // transition is exactly Renew; combined with End it is just hidden. The hiding is
            // queued first, so that the old minion goes before the new one comes.
            if (effect.Type != StatusEffectType.NecromancerMinion || (effect.Transition & (FightTransition.End | FightTransition.Renew)) == 0) continue;
            attacker.statusAnimator.QueueNecromancerMinionHide();
            if (effect.Transition == FightTransition.Renew) attacker.statusAnimator.QueueNecromancerRenew(effect);
        }
    }

    void AnimateModeEnd(FightCharacterAnimations side, CombatantState state)
    {
        // Only druid forms and paladin stances have a closing animation here; for other modes that
        // end, nothing is queued.
        if (!state.Transition.HasFlag(FightTransition.End)) return;
        if (state.Mode is FightMode.DruidRage or FightMode.DruidEagle) side.statusAnimator.QueueDruidPawEnd(state.Mode);
        if (state.Mode is not (FightMode.PaladinStance2 or FightMode.PaladinStance3)) return;
        side.statusAnimator.QueuePaladinStanceEnd();
        FillAnimationViewsWithWaitAnimations();
    }

    // ---- sounds, numbers, words

    static void Play(AnimatorView view, Action started) => view.Queue.AddAnimation(new FightAnimation(view.Animator, Class.None, started));

    /// <summary>
    /// Without a delay the action runs inside this call, before the caller's next statement.
    /// Otherwise it waits in a coroutine.
    /// </summary>
    void RunAction(float delay, Action action)
    {
        if (delay <= 0) action();
        else Run(Later(delay, action));
    }

    static IEnumerable<Wait> Later(float delay, Action action)
    {
        yield return Wait.Seconds(delay);
        action();
    }

    /// <summary>
    /// Plays the sound after the delay and stops there if there is no damage. Otherwise the damage
    /// is reported along with the sound, and the number follows a third of a second later, or a
    /// sixth at a fight speed of 2. The delay is used as given, so callers have to divide it by
    /// fightSpeed themselves.
    /// </summary>
    void Fx(string sound, float delay, long damage, FightCharacterAnimations over, bool critical) => RunAction(delay, () =>
    {
        const float numberFollows = 1 / 3f;
        WeaponSounds.LoadAndPlay(sound, 1);
        if (damage == 0) return;
        PlayerDamagedAction?.Invoke(over == leftSide, damage, critical);
        RunAction(numberFollows / fightSpeed, () => ShowNumber(damage, over, critical));
    });

    /// <summary>Floating texts lie above everything else, so they would lie above a dialog, and above what the chat says.</summary>
    static bool IsCovered(FightCharacterAnimations fighter) =>
        ScreenManager.Instance?.CurrentDialog != null || PanelManager.Instance?.ChatPanel?.View?.Covers(fighter.numberPlace) == true;

    void ShowNumber(long damage, FightCharacterAnimations over, bool critical)
    {
        // Cover is tested when the number is due, not when the blow was queued, so a dialog opened
        // in between still holds it back. Create may also return nothing, and then there is
        // nothing to dress.
        if (IsCovered(over) || FloatingTextManager.Create(over.numberPlace, damage.ToNumberString()) is not { } number) return;
        FightNumber.Dress(number, over.numberPlace, critical, fightSpeed);
        if (critical) number.Text.Color = criticalColor;
        // During a rage the blows follow each other faster, so each number is moved by up to 200
        // in both directions to keep them from lying on top of one another.
        if (isBerserkMultiAttack) number.Rect.AnchoredPosition += new Vector2(Rand.Shared.Range(-200, 200), Rand.Shared.Range(-200, 200));
    }

    /// <summary>
    /// The counterpart of Fx for words. The sound is played even when the fighter is covered; only
    /// the word is left out. Here too the delay must already be divided by fightSpeed.
    /// </summary>
    void TextFx(string sound, float delay, string textID, FightCharacterAnimations over) => RunAction(delay, () =>
    {
        WeaponSounds.LoadAndPlay(sound, 1);
        if (!IsCovered(over) && FloatingTextManager.Create(over.numberPlace, LocaProvider.Localize(textID)) is { } word)
            FightNumber.Dress(word, over.numberPlace, critical: false, fightSpeed);
    });
}
