/*
 * Derives transitions, life changes and class-specific actions for rounds that already carry both
 * states. Follow compares a combatant's state with the last one, and FollowMode and FollowEffect
 * turn the differences into Start and End flags. The end of a mode is written back to the last
 * state, so a round can still change after its successor is read. SetLifeChanges takes the
 * difference in life, and ApplyClassRules then adjusts modes, flags, actions and reactions by
 * class.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>Completes a battle whose rounds carry both combatants' states.</summary>
public sealed class FightEnricher(GameModel model, Battle battle) : AFightEnricher(model, battle)
{
    protected override void Follow(int combatant, CombatantState? last)
    {
        var state = StateOf(combatant, Round);
        // Set before FollowMode runs, which reads it: after a reset, a mode that is gone puts no
        // End flag on the last state.
        state.ResetTriggered = last == null || FacesMage(combatant);
        FollowMode(state, last);
        foreach (var effect in state.StatusEffects) FollowEffect(effect, last);
    }

    static void FollowMode(CombatantState state, CombatantState? last)
    {
        if (state.Mode == (last?.Mode ?? FightMode.None)) return;
        if (state.Mode is not (FightMode.None or FightMode.DruidHidden)) state.Transition = FightTransition.Start;
        else if (last != null && !state.ResetTriggered) last.Transition |= FightTransition.End;
    }

    static void FollowEffect(FightStatusEffect effect, CombatantState? last)
    {
        // A duration that has not grown means the same effect goes on: 3 then 2 keeps the original
        // duration, while 1 then 3 counts as a new start.
        if (last != null && last.TryGetStatusEffect(effect.Type, out var before) && before.Duration >= effect.Duration)
        {
            effect.OriginalBuffDuration = before.OriginalBuffDuration;
        }
        else
        {
            effect.Transition = FightTransition.Start;
            // A song is used at once, in the round that it begins in.
            effect.OriginalBuffDuration = effect.Duration + (effect.Type == StatusEffectType.BardLute ? 1 : 0);
        }
        // Added with or, so an effect that begins and runs out in one round carries both flags,
        // which equals StartEnd.
        if (effect.Duration == 0) effect.Transition |= FightTransition.End;
    }

    protected override void SetLifeChanges()
    {
        for (int i = 0; i < 2; i++)
        {
            var state = StateOf(i, Round);
            // Without a last state the starting life is the base: 500 at the start and 420 now
            // gives -80.
            state.LifeChange = state.Life - (LastState(i)?.Life ?? Fight.Combatants[i]!.LifeStart);
        }
    }

    protected override void ApplyClassRules(Combatant attacker, Combatant defender)
    {
        switch (attacker.Class)
        {
            case Class.Warlock when Round is { ActionType: AttackerActionType.Fireball, ReactionType: DefenderActionType.None }:
                Round.ReactionType = DefenderActionType.BattleMageCometTakeDamage;
                break;
            // The rage covers this attack too, so the End flag that FollowMode puts on the
            // previous round is taken off and the mode is carried over.
            case Class.Berserker when PreviousAttackOf(attacker) is { Mode: FightMode.BerserkerRage } raging:
                raging.Transition &= ~FightTransition.End;
                Round.AttackerState.Mode = FightMode.BerserkerRage;
                break;
            case Class.Druid:
                FlyOn();
                break;
            case Class.Necromancer when Round.AttackerState.TryGetStatusEffect(StatusEffectType.NecromancerMinion, out var minion)
                && HasRisenAgain(minion, attacker):
                minion.Transition = FightTransition.Renew;
                break;
            case Class.Paladin when Round.AttackerState is { Mode: FightMode.PaladinStance3, Transition: not FightTransition.End }:
                Round.ActionType = Round.ActionType switch
                {
                    AttackerActionType.Normal => AttackerActionType.PaladinAttack,
                    AttackerActionType.Critical => AttackerActionType.PaladinCriticalAttack,
                    var other => other,
                };
                // A reaction that is already set, such as a block, is kept.
                if (Round.ReactionType == DefenderActionType.None) Round.ReactionType = DefenderActionType.PaladinRayDamage;
                break;
        }
        // Runs after the attacker's rules, which replace a reaction of None but leave Blocked
        // alone.
        if (defender.Class == Class.Necromancer && Round.ReactionType == DefenderActionType.Blocked)
            Round.ReactionType = DefenderActionType.NecromancerMinionBlock;
    }

    CombatantState? PreviousAttackOf(Combatant attacker) =>
        Fight.GetPreviousRound(RoundIndex) is { } previous && previous.AttackerID == attacker.ID ? previous.AttackerState : null;

    /// <summary>An eagle stays in the air for one more attack.</summary>
    void FlyOn()
    {
        var state = Round.AttackerState;
        if (Round.ActionType.IsSwoopAttack())
        {
            state.Mode = FightMode.DruidEagle;
            state.Transition = FightTransition.Start;
        }
        else if (LastState(AttackerIndex) is { Mode: FightMode.DruidEagle } last && last.Transition.HasFlag(FightTransition.Start))
        {
            // The flight is not over yet, so the End flag from FollowMode goes. This round gets no
            // Start flag, so a further plain attack fails the condition above and the eagle lands.
            last.Transition &= ~FightTransition.End;
            state.Mode = FightMode.DruidEagle;
        }
    }

    /// <summary>A zombie whose last round had come goes on for one more.</summary>
    bool HasRisenAgain(FightStatusEffect minion, Combatant necromancer)
    {
        // A duration of 1 in both this round and the previous one means that the count did not go
        // down, so the minion was renewed. FollowEffect alone would take it for the same effect
        // going on.
        const int zombie = 1;
        if (!Round.ActionType.IsMinionAttack() || minion is not { EffectSubType: zombie, Duration: 1 }
            || Fight.GetPreviousRound(RoundIndex) is not { } previous) return false;
        // The necromancer may have defended in the previous round, so the state is picked by role.
        var before = previous.AttackerID == necromancer.ID ? previous.AttackerState : previous.DefenderState;
        return before.TryGetStatusEffect(StatusEffectType.NecromancerMinion, out var last) && last.Duration == 1;
    }
}
