/*
 * Queues what surrounds the blow of a round, going by the transition flags of modes and status
 * effects. The controller calls AnimateRoundStart before it queues the attack, and AnimateRoundEnd
 * behind the reactions, except in the last round. Calling endBeat evens out the queues, so it is
 * used where a step must be over before the next begins.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Queues how forms, stances, songs and minions begin before the blow of a round, and end behind it.</summary>
/// <param name="endBeat">Whatever is queued behind it waits for everything before.</param>
sealed class FormSteps(FightRound round, FightCharacterAnimations left, FightCharacterAnimations right, BlowEffects effects, Action endBeat)
{
    FightCharacterAnimations Attacker => round.IsLeftAttack ? left : right;

    public void AnimateRoundStart()
    {
        // Forms begin on both sides, even in a round without an attack; songs need one.
        BeginMode(left, round.LeftState);
        BeginMode(right, round.RightState);
        if (round.ActionType == AttackerActionType.None) return;
        foreach (var song in round.AttackerState.StatusEffects.Where(effect => effect.Type == StatusEffectType.BardLute))
        {
            // The instrument is played only when the song starts, while the marker below comes in
            // each round that the song is there.
            if (song.Transition.HasFlag(FightTransition.Start))
            {
                Attacker.statusAnimator.QueuePlayBardInstrument(song);
                endBeat();
            }
            Attacker.statusAnimator.QueuePlayDurationMarkerAttack(song.Duration, null);
        }
    }

    public void AnimateRoundEnd()
    {
        EndMode(left, round.LeftState);
        EndMode(right, round.RightState);
        foreach (var minion in round.AttackerState.StatusEffects.Where(effect => effect.Type == StatusEffectType.NecromancerMinion))
        {
            // A minion that neither ends nor renews stays in view.
            if ((minion.Transition & (FightTransition.End | FightTransition.Renew)) == 0) continue;
            Attacker.statusAnimator.Minion.QueueNecromancerMinionHide();
            // Hidden first, then shown anew. This asks for Renew alone: combined with another
            // flag, the minion is only hidden.
            if (minion.Transition == FightTransition.Renew) Attacker.statusAnimator.Minion.QueueNecromancerRenew(minion);
        }
    }

    void BeginMode(FightCharacterAnimations side, CombatantState state)
    {
        // A state can carry several flags, so a form that starts and ends in one round passes both
        // here and in EndMode.
        if (!state.Transition.HasFlag(FightTransition.Start)) return;
        switch (state.Mode)
        {
            case FightMode.DruidRage or FightMode.DruidEagle:
                side.statusAnimator.QueueDruidPawStart(state.Mode);
                break;
            case FightMode.PaladinStance2 or FightMode.PaladinStance3:
                side.statusAnimator.PaladinStance.QueuePaladinStanceStart();
                endBeat();
                break;
            // A rage of one round only is over before it could be shown.
            case FightMode.BerserkerRage when state.Transition == FightTransition.Start:
                FightAnimation.Queue(side.rage, () => effects.Sound("sounds/misc/berserker_rage"));
                break;
        }
    }

    /// <summary>
    /// Rage has no case here, since its red overlay is ended by the controller.
    /// </summary>
    void EndMode(FightCharacterAnimations side, CombatantState state)
    {
        if (!state.Transition.HasFlag(FightTransition.End)) return;
        switch (state.Mode)
        {
            case FightMode.DruidRage or FightMode.DruidEagle:
                side.statusAnimator.QueueDruidPawEnd(state.Mode);
                break;
            case FightMode.PaladinStance2 or FightMode.PaladinStance3:
                side.statusAnimator.PaladinStance.QueuePaladinStanceEnd();
                endBeat();
                break;
        }
    }
}
