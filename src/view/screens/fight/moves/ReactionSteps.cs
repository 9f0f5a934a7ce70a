namespace KestroGames.Varnquist.View.Components;

/// <summary>Queues what becomes of the defender of a round.</summary>
sealed class ReactionSteps(FightRound round, FightCharacterAnimations defender, BlowEffects effects)
{
    const int FireHit = 65;

    static readonly Item magicShieldBlockItem = new(ItemType.Shield, 52, 1, Class.Warrior);

    public void AnimateReactions()
    {
        switch (round.ReactionType)
        {
            case DefenderActionType.None when round.Damage > 0:
                FightAnimation.Queue(defender.hit, () =>
                {
                    // A mushroom brings its own noise and number.
                    if (round.ActionType != AttackerActionType.MushroomCatapult) TellHit();
                    effects.RunAction(effects.HitSoundDelay, () => defender.HitLook.PlayCustomHitAnimation());
                });
                break;
            case DefenderActionType.Blocked:
                QueueBlock(fadeIn: 1, defender.BlockSound);
                break;
            case DefenderActionType.Evaded:
                FightAnimation.Queue(defender.dummy, () =>
                {
                    effects.Word("", effects.EvadeDelay, "fight_strike_evaded", defender);
                    effects.RunAction(effects.EvadeDelay / 2, () => defender.Evade(effects.Speed));
                });
                break;
            case DefenderActionType.BlockedMagic:
                string counterspell = WeaponSounds.GetName(magicShieldBlockItem, WeaponMode.Critical, Class.None);
                defender.magicShield.QueueMagicShieldAnimation(() =>
                    effects.Word(counterspell, effects.ShieldSoundDelay, "fight_strike_counterspell", defender));
                break;
            case DefenderActionType.BlockedHealed:
                QueueHealingBlock();
                break;
            case DefenderActionType.NecromancerMinionBlock:
                defender.statusAnimator.Minion.QueueNecromancerMinionBlock(() => TellBlock(NecromancerHelper.BlockSoundName));
                break;
            case DefenderActionType.BattleMageCometTakeDamage:
                QueueFire();
                break;
            case DefenderActionType.PaladinRayDamage:
                defender.paladinRay.QueueTakeRayDamage();
                FightAnimation.Queue(defender.hit, TellHit);
                break;
        }
    }

    void QueueBlock(float fadeIn, string sound) => defender.shield.QueueBlockAnimation(fadeIn, () =>
    {
        defender.body.Parry(effects.Speed);
        TellBlock(sound);
    });

    void QueueHealingBlock()
    {
        const float healed = 1.342f;
        var shield = defender.shield.RectTransform;
        defender.statusAnimator.PaladinStance.QueuePaladinBlock(shield, defender.shine);
        QueueBlock(fadeIn: 0.5f, PaladinHelper.GetBlockSound());
        defender.paladinHeal.QueuePaladinHeal(shield);
        FightAnimation.Queue(defender.dummy, () => effects.RunAction(healed, () => defender.healingGlow.Show(effects.PaladinHealColor)));
    }

    void QueueFire()
    {
        string sound = WeaponSounds.GetName(AttackSteps.FireballItem, WeaponMode.Critical, Class.None);
        defender.HitLook.Set(AttackSteps.FireballItem, Class.Mage);
        FightSprites.LoadMageHit(defender.hitImage, FireHit);
        FightAnimation.Queue(defender.hit, () => effects.Damage(sound, effects.HitSoundDelay, round.Damage, defender, critical: false));
    }

    void TellBlock(string sound) => effects.Word(sound, effects.ShieldSoundDelay, "fight_strike_blocked", defender);

    void TellHit()
    {
        var look = defender.HitLook;
        string sound = round.IsCrit ? look.CriticalSound : look.Sound;
        effects.Damage(sound, effects.HitSoundDelay, round.Damage, defender, round.IsCrit);
        if (look.RuneSound != "" && look.RuneSound != sound) effects.Sound(look.RuneSound, effects.HitSoundDelay);
    }
}
