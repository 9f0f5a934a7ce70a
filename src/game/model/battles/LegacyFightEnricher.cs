/*
 * Rebuilds both combatants' states round by round from an attacker, a code and the defender's
 * life. Follow copies each last state into the new round and drops what has ended. SetLifeChanges
 * then applies the reported life and translates the code into an action and a reaction, which
 * ApplyClassRules needs before it can refine them. Several rules look ahead at the raw codes of
 * later rounds, because a rage, swoop or song shows only by what follows it. LegacyPreparing is
 * the one flag that outlives a round.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>Completes a battle of the older form, whose rounds tell only the attacker, a code and the defender's life.</summary>
public sealed class LegacyFightEnricher(GameModel model, Battle battle) : AFightEnricher(model, battle)
{
    protected override void Begin(FightRound round) => (round.AttackerState, round.DefenderState) = (new(), new());

    protected override void Follow(int combatant, CombatantState? last)
    {
        long life = Fight.Combatants[combatant]!.LifeStart;
        // The copy is needed because the steps below change durations and flags that must stay as
        // they were in the earlier round.
        var state = last?.Clone() ?? new() { Life = life, ResetTriggered = true };
        if (Fight.Combatants[combatant]!.ID == Round.AttackerID) Round.AttackerState = state;
        else Round.DefenderState = state;
        if (last == null) return;

        state.LifeChange = 0;
        // A last state in round 0 comes from an earlier fight, whose mode and effects do not last
        // against a mage.
        state.ResetTriggered = RoundIndex == 0 && FacesMage(combatant);
        if (state.ResetTriggered)
        {
            state.Mode = FightMode.None;
            state.StatusEffects.Clear();
        }
        // The End flag belongs to the round before, so the mode drops only now. This must come
        // before the next line, which wipes that flag.
        if (state.Transition.HasFlag(FightTransition.End)) state.Mode = FightMode.None;
        state.Transition &= FightTransition.LegacyPreparing;
        foreach (var effect in state.StatusEffects) effect.Transition &= FightTransition.LegacyPreparing;
        // An effect with duration 0 was still present in its last round and goes here.
        state.StatusEffects.RemoveAll(e => e.Duration < 1);
        // A new fight sets life to its own starting value instead of the one carried over.
        if (RoundIndex == 0) state.Life = life;
    }

    protected override void SetLifeChanges()
    {
        // A buff round leaves the defender's life as carried over. Otherwise the change is taken
        // before life is overwritten: 500 carried and 420 reported gives -80.
        if (Round.LegacyRawAttackType != AttackType.Buff)
        {
            var state = Round.DefenderState;
            state.LifeChange = Round.LegacyRawDefenderLife - state.Life;
            state.Life = Round.LegacyRawDefenderLife;
        }
        (Round.ActionType, Round.ReactionType) = Translate(Round.LegacyRawAttackType);
    }

    /// <summary>
    /// LegacySpecial is provisional: the rules for Warlock, Druid and Necromancer turn it into
    /// their own action. Codes without an entry, Buff among them, give None for both.
    /// </summary>
    static (AttackerActionType, DefenderActionType) Translate(AttackType attack) => attack switch
    {
        AttackType.NormalHit or AttackType.BerserkerNormalHit => (AttackerActionType.Normal, DefenderActionType.None),
        AttackType.CriticalHit or AttackType.BerserkerCriticalHit => (AttackerActionType.Critical, DefenderActionType.None),
        AttackType.Catapult => (AttackerActionType.MushroomCatapult, DefenderActionType.None),
        AttackType.Blocked or AttackType.BerserkerBlocked => (AttackerActionType.Normal, DefenderActionType.Blocked),
        AttackType.Evaded or AttackType.BerserkerEvaded => (AttackerActionType.Normal, DefenderActionType.Evaded),
        AttackType.Special or AttackType.SpecialAttackCrit => (AttackerActionType.LegacySpecial, DefenderActionType.None),
        AttackType.SpecialAttackBlocked => (AttackerActionType.LegacySpecial, DefenderActionType.Blocked),
        AttackType.SpecialAttackEvaded => (AttackerActionType.LegacySpecial, DefenderActionType.Evaded),
        AttackType.CriticalBlocked => (AttackerActionType.Critical, DefenderActionType.Blocked),
        AttackType.CriticalEvaded => (AttackerActionType.Critical, DefenderActionType.Evaded),
        AttackType.NormalHitSecondary => (AttackerActionType.NormalSecondary, DefenderActionType.None),
        AttackType.CriticalHitSecondary => (AttackerActionType.CriticalSecondary, DefenderActionType.None),
        AttackType.BlockedSecondary => (AttackerActionType.NormalSecondary, DefenderActionType.Blocked),
        AttackType.EvadedSecondary => (AttackerActionType.NormalSecondary, DefenderActionType.Evaded),
        AttackType.BattleMageAttack => (AttackerActionType.Fireball, DefenderActionType.None),
        AttackType.BattleMageCounter => (AttackerActionType.Fireball, DefenderActionType.BlockedMagic),
        AttackType.DemonHunterRevivalPotion => (AttackerActionType.Revive, DefenderActionType.None),
        _ => (AttackerActionType.None, DefenderActionType.None),
    };

    protected override void ApplyClassRules(Combatant attacker, Combatant defender)
    {
        switch (attacker.Class)
        {
            case Class.Warlock: ThrowFire(defender); break;
            case Class.Berserker: Rage(); break;
            case Class.Druid: ChangeForm(); break;
            case Class.Bard: Sing(); break;
            case Class.Necromancer when Round.LegacyRawAttackType == AttackType.Buff: Summon(); break;
            case Class.Necromancer when Round.ActionType == AttackerActionType.LegacySpecial: SendMinion(); break;
        }
        // Comes after the attacker's rules, so it sees the action and reaction that they have
        // settled on.
        switch (defender.Class)
        {
            case Class.DemonHunter when Round.ActionType == AttackerActionType.Revive:
                // The one who rises is the one who acts.
                Round.AttackerID = defender.ID;
                // Side and states must turn together with the ID, or LeftState and RightState
                // would show the wrong combatant.
                Round.IsLeftAttack = !Round.IsLeftAttack;
                (Round.AttackerState, Round.DefenderState) = (Round.DefenderState, Round.AttackerState);
                break;
            case Class.Necromancer when Round.ReactionType == DefenderActionType.Blocked:
                Round.ReactionType = DefenderActionType.NecromancerMinionBlock;
                break;
            case Class.Druid:
                var state = Round.DefenderState;
                // Being attacked ends the flight; Follow clears the mode in the next round.
                if (state.Mode == FightMode.DruidEagle) state.Transition = FightTransition.End;
                // An evaded attack prepares the rage. The flag is carried through the rounds until
                // ChangeForm finds it on the druid's own attack.
                if (Round.ReactionType == DefenderActionType.Evaded && state.Mode is FightMode.DruidEagle or FightMode.None)
                    state.Transition |= FightTransition.LegacyPreparing;
                break;
        }
    }

    /// <summary>
    /// Null when the opponent acts next or the fight ends, so a value means two turns in a row.
    /// </summary>
    FightRound? NextTurnOfAttacker => Fight.GetNextRound(RoundIndex) is { } next && next.AttackerID == Round.AttackerID ? next : null;

    /// <summary>
    /// Used as a search condition to step over revival rounds, which may lie between an attack and
    /// its buff.
    /// </summary>
    static bool IsNoRevival(FightRound round) => round.LegacyRawAttackType != AttackType.DemonHunterRevivalPotion;

    void ThrowFire(Combatant defender)
    {
        if (Round.ActionType == AttackerActionType.LegacySpecial) Round.ActionType = AttackerActionType.Fireball;
        if (Round.ActionType != AttackerActionType.Fireball) return;
        // A mage blocks the fire whatever the reaction was; against others, a block or an evasion
        // is kept.
        if (defender.Class == Class.Mage) Round.ReactionType = DefenderActionType.BlockedMagic;
        else if (Round.ReactionType == DefenderActionType.None) Round.ReactionType = DefenderActionType.BattleMageCometTakeDamage;
    }

    void Rage()
    {
        var state = Round.AttackerState;
        // Rage shows in the code of the next turn, so it starts one round before the first raging
        // hit and ends in the round that no such hit follows.
        bool goesOn = NextTurnOfAttacker is { } next && next.LegacyRawAttackType.IsBerserkerRage();
        if (state.Mode == FightMode.None && goesOn)
        {
            state.Mode = FightMode.BerserkerRage;
            state.Transition = FightTransition.Start;
        }
        else if (state.Mode == FightMode.BerserkerRage && !goesOn) state.Transition = FightTransition.End;
    }

    void ChangeForm()
    {
        var state = Round.AttackerState;
        // Compared as a whole value: Follow has removed the other flags, so a prepared druid holds
        // exactly this one.
        if (state.Transition == FightTransition.LegacyPreparing)
        {
            state.Mode = FightMode.DruidRage;
            state.Transition = FightTransition.Start;
        }
        else if (state.Mode == FightMode.DruidRage) state.Transition = FightTransition.End;

        bool isSpecial = Round.ActionType == AttackerActionType.LegacySpecial;
        // The second attack of a swoop: if round 4 was the swoop and the druid also attacks in
        // round 5 without a special, the eagle ends there.
        if (state.Mode == FightMode.DruidEagle && !isSpecial && Fight.GetPreviousRound(RoundIndex) is { AttackerState.Mode: FightMode.DruidEagle } previous
            && previous.AttackerID == Round.AttackerID)
        {
            state.Transition |= FightTransition.End;
            return;
        }
        // A plain attack counts as a swoop when the same attacker also has the next round; a
        // special always does.
        if (!isSpecial && NextTurnOfAttacker == null) return;
        state.Mode = FightMode.DruidEagle;
        state.Transition = FightTransition.Start;
        Round.ActionType = Round.LegacyRawAttackType == AttackType.SpecialAttackCrit ? AttackerActionType.SwoopAttackCritical : AttackerActionType.SwoopAttack;
    }

    /// <summary>A song arrives in a round of its own behind the attack that it belongs to. That round is not shown.</summary>
    void Sing()
    {
        var effects = Round.AttackerState.StatusEffects;
        if (Round.LegacyRawAttackType == AttackType.Buff)
        {
            // Duration and type both 0 mean that the song is over.
            if (Round is { LegacyRawBuffDuration: 0, LegacyRawBuffType: 0 }) effects.Clear();
            Round.LegacySkipAnimation = true;
            return;
        }
        // The attack looks ahead for its song, so that the effect already shows in this round.
        if (!Fight.TryGetNextRound(RoundIndex, out var song, IsNoRevival) || song.AttackerID != Round.AttackerID
            || song.LegacyRawAttackType != AttackType.Buff) return;

        // A song of another tier replaces the old one in its place; the index is -1 when there was
        // none.
        if (!Round.AttackerState.TryGetStatusEffect(StatusEffectType.BardLute, out var lute, out int index) || lute.Tier != song.LegacyRawBuffType)
        {
            lute = new() { Type = StatusEffectType.BardLute, Transition = FightTransition.Start, OriginalBuffDuration = song.LegacyRawBuffDuration };
            if (index < 0) effects.Add(lute);
            else effects[index] = lute;
        }
        // This attack uses up one round of the song: a reported 3 leaves 2, and a reported 1
        // leaves 0 and ends it at once.
        lute.Duration = song.LegacyRawBuffDuration - 1;
        lute.Tier = song.LegacyRawBuffType;
        if (song.LegacyRawBuffDuration == 1) lute.Transition |= FightTransition.End;
    }

    void Summon()
    {
        Round.ReactionType = DefenderActionType.None;
        if (Round.AttackerState.TryGetStatusEffect(StatusEffectType.NecromancerMinion, out var minion))
        {
            // A minion that is still in the list is being revived, so it keeps its tier and gets
            // the new duration.
            Round.ActionType = AttackerActionType.MinionRevival;
            minion.Duration = Round.LegacyRawBuffDuration;
            return;
        }
        Round.ActionType = AttackerActionType.MinionSummon;
        Round.AttackerState.StatusEffects.Add(new()
        {
            Type = StatusEffectType.NecromancerMinion,
            Transition = FightTransition.Start,
            Duration = Round.LegacyRawBuffDuration,
            OriginalBuffDuration = Round.LegacyRawBuffDuration,
            Tier = Round.LegacyRawBuffType,
        });
    }

    void SendMinion()
    {
        Round.ActionType = Round.LegacyRawAttackType == AttackType.SpecialAttackCrit ? AttackerActionType.MinionCrit : AttackerActionType.MinionAttack;
        if (!Round.AttackerState.TryGetStatusEffect(StatusEffectType.NecromancerMinion, out var minion)) return;
        minion.Duration--;
        if (minion.Duration > 0) return;
        // The last attack is spent, but a buff by the same attacker follows, so the minion rises
        // again instead of ending.
        if (Battle.TryGetNextRound(FightIndex, RoundIndex, out _, out var next, IsNoRevival) && next.AttackerID == Round.AttackerID
            && next.LegacyRawAttackType == AttackType.Buff)
        {
            minion.Transition = FightTransition.Renew;
            // Back to 1, or Follow would remove the minion and Summon would take the coming round
            // for a first summoning.
            minion.Duration = 1;
            next.LegacySkipAnimation = true;
        }
        else
        {
            minion.Transition |= FightTransition.End;
        }
    }
}
