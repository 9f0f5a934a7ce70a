/*
 * Turns the attacker's action of a round into queued animations. AnimateActions picks the
 * animation by ActionType. Sounds, damage and revival run in callbacks of these animations rather
 * than while queueing, and effects supplies their delays and speed. Strikes of weapon and paladin
 * share QueueStrike, and a minion's attack goes through QueueMinion.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Queues what the attacker of a round does.</summary>
/// <param name="endBeat">Whatever is queued behind it waits for everything before.</param>
sealed class AttackSteps(FightRound round, FightCharacterAnimations attacker, FightCharacterAnimations defender, BlowEffects effects, Action endBeat)
{
    const float DefaultAnimationDuration = 1.2f;

    /// <summary>Its sounds are those of fire that is thrown.</summary>
    public static readonly Item FireballItem = new(ItemType.Weapon, 6, 2, Class.Mage);

    /// <param name="attackClass">The class whose moves the attacker makes.</param>
    public void AnimateActions(Class attackClass)
    {
        // Set for every action, so that the catapult disappears again when the next action is
        // another one.
        attacker.mushroomCatapultImage.Enabled = round.ActionType == AttackerActionType.MushroomCatapult;
        // An action without a case here queues nothing.
        switch (round.ActionType)
        {
            case AttackerActionType.Normal or AttackerActionType.Critical or AttackerActionType.SwoopAttack or AttackerActionType.SwoopAttackCritical
                or AttackerActionType.NormalSecondary or AttackerActionType.CriticalSecondary:
                QueueStrike(attackClass);
                break;
            case AttackerActionType.MushroomCatapult:
                FightAnimation.Queue(attacker.mushroomCatapult, () =>
                {
                    effects.Sound("sounds/catapult/catapult_launch");
                    effects.Damage("sounds/catapult/catapult_hit", effects.CatapultHitSoundDelay, round.Damage, defender, critical: false);
                });
                break;
            case AttackerActionType.Fireball:
                attacker.fireball.QueueFireballAnimation(() =>
                {
                    // The sound is looked up for FireballItem, not for the weapon that the
                    // attacker carries.
                    effects.Sound(WeaponSounds.GetName(FireballItem, WeaponMode.Attack, Class.None), effects.AttackSoundDelay);
                    attacker.body.Cast(effects.Speed);
                });
                break;
            // Without a minion in the attacker's state this case does not match: nothing is queued
            // and endBeat is not called.
            case AttackerActionType.MinionSummon when round.AttackerState.TryGetStatusEffect(StatusEffectType.NecromancerMinion, out var summoned):
                attacker.statusAnimator.Minion.QueueNecromancerSpawnMinion(summoned);
                // What is queued next has to wait until the minion has arrived.
                endBeat();
                break;
            case AttackerActionType.MinionAttack or AttackerActionType.MinionCrit:
                QueueMinion();
                break;
            case AttackerActionType.Revive:
                // The dummy's animation serves as the carrier: its callback runs Revive after
                // PotionDelay.
                FightAnimation.Queue(attacker.dummy, () => effects.RunAction(effects.PotionDelay, Revive));
                break;
            case AttackerActionType.PaladinAttack or AttackerActionType.PaladinCriticalAttack:
                QueueStrike(attackClass, PaladinHelper.PlayWeaponSound);
                // The sign's shine is queued in addition to the strike and follows the weapon's
                // rect.
                attacker.statusAnimator.PaladinStance.QueuePaladinStance3Attack(attacker.weaponImage.Rect, attacker.shine);
                break;
        }
    }

    /// <summary>
    /// The started action runs just before the weapon's sound is requested, both from the callback
    /// of the weapon animation.
    /// </summary>
    void QueueStrike(Class attackClass, Action? started = null) => FightAnimation.Queue(attacker.weapon, () =>
    {
        started?.Invoke();
        effects.Sound(attacker.WeaponLook.Sound, effects.AttackSoundDelay);
    }, attackClass);

    void QueueMinion()
    {
        if (!round.AttackerState.TryGetStatusEffect(StatusEffectType.NecromancerMinion, out var minion))
        {
            // A missing minion costs only its animation. The round goes on.
            Log.Warning("Cannot animate necromancer minion attack as round has no data about minion");
            return;
        }
        // A renewed minion counts one less: with a Duration of 3 the marker gets 2, without
        // renewal 3.
        int remaining = minion.Transition == FightTransition.Renew ? minion.Duration - 1 : minion.Duration;
        // LetMinionStrike does not queue itself, so this delay of 1.2 seconds holds its place in
        // the queue.
        attacker.statusAnimator.Queue.AddAnimation(new DelayAnimation(DefaultAnimationDuration, () =>
        {
            attacker.statusAnimator.Minion.LetMinionStrike();
            attacker.statusAnimator.PlayDurationMarkerAttack(remaining, () => attacker.TryPlayPortraitAttack(effects.Speed));
        }));
    }

    void Revive()
    {
        SoundPlayer.LoadAndPlay("sounds/misc/drink");
        SoundPlayer.LoadAndPlay("sounds/misc/town_crystals", volume: 0.5f);
        // If the icons are not available, Picture receives null.
        BlowEffects.Picture(ContentManager.GetContent<PlayerIconSprites>()?.GetClassIconSprite(Class.DemonHunter, large: true), attacker);
        // The glow starts with an alpha of 1.5 and loses 1 a second: full for half a second, gone
        // after 1.5.
        attacker.healingGlow.Show(effects.DemonhunterReviveColor);
    }
}
