/*
 * Drives the replay as a chain of events: StartBattle opens the first fight, StartCurrentRound has
 * the view play a round, and the controller's AllAnimationsEnded calls Continue, which starts the
 * next round or hands over to EndFight. Past the last fight, EndFight calls EndBattle, which
 * reports through ended. FightIndex and RoundIndex hold the position that the chain reads, and the
 * skips move it before they join the same path. StartBattle must come first, since it subscribes
 * to the controller; Leave undoes that.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Goes through a decided battle, fight by fight and round by round. One step leads to the next, also after jumps.</summary>
/// <param name="isGroupFight">Many against many: the own hero may have to wait for his fight.</param>
/// <param name="ended">Told whether the player has cut it short.</param>
sealed class FightReplay(Battle battle, BattleView view, long ownID, bool isGroupFight, Action<bool> ended)
{
    /// <summary>
    /// The round whose life changes were shown last, so that one passed over can be made up for.
    /// </summary>
    int lastLifeUpdateRoundIndex;
    bool isOver;

    public int FightIndex { get; private set; }
    public int RoundIndex { get; private set; }

    FightAnimationController Controller => view.controller;

    public void StartBattle()
    {
        Controller.OnActionsEnded += OnRoundActionsEnded;
        if (battle.GetFight(0) is not { } fight) return;
        view.ShowFight(fight, 0);
        view.SetUnitPanels(0);
        StartCurrentRound(fight, 0);
    }

    void StartCurrentRound(Fight fight, int roundIndex)
    {
        RoundIndex = roundIndex;
        view.ShowNumbers(FightIndex, RoundIndex);
        if (fight.GetRound(RoundIndex) is not { } round || fight.LeftCombatant == null || fight.RightCombatant == null)
        {
            Log.Error($"Fight {FightIndex} cannot be shown in round {RoundIndex}");
            EndFight(0);
            return;
        }
        // With round 3 shown last, round 4 starts directly, but round 5 first shows the changes of
        // round 4.
        if (RoundIndex > 0 && RoundIndex != lastLifeUpdateRoundIndex + 1) ShowLifeBarChanges(fight, RoundIndex - 1);
        if (round.LegacySkipAnimation)
        {
            // Continue has already moved the replay on when it returns, so the indices below name
            // the new place, and the battle may be over.
            Continue();
            if ((round.AttackerState.ResetTriggered || round.DefenderState.ResetTriggered) && !isOver) view.UpdateCombatants(FightIndex, RoundIndex);
            return;
        }
        // Removed before it is added, so that it is subscribed once at most. While DebugPanel
        // holds fights it is not added, and Continue has to be called by hand.
        Controller.AllAnimationsEnded -= Continue;
        if (!DebugPanel.HoldsFights) Controller.AllAnimationsEnded += Continue;
        bool isLast = fight.RoundAmount == RoundIndex + 1;
        view.Play(fight, FightIndex, RoundIndex, isLast ? () => ShowLifeBarChanges(fight, RoundIndex) : null);
    }

    void OnRoundActionsEnded()
    {
        if (battle.GetFight(FightIndex) is { } fight) ShowLifeBarChanges(fight, RoundIndex);
    }

    void ShowLifeBarChanges(Fight fight, int roundIndex)
    {
        if (fight.GetRound(roundIndex) is not { } round) return;
        lastLifeUpdateRoundIndex = roundIndex;
        view.ShowLifeChanges(round);
    }

    /// <summary>To the next round, or the next fight.</summary>
    public void Continue()
    {
        Controller.AllAnimationsEnded -= Continue;
        Controller.ClearAnimations();
        if (battle.GetFight(FightIndex) is not { } fight) return;
        // Of five rounds, index 4 is the last; a fight without rounds ends at once.
        if (RoundIndex >= fight.RoundAmount - 1) EndFight(0);
        else StartCurrentRound(fight, RoundIndex + 1);
    }

    void EndFight(int startWithRound)
    {
        // One past the last fight finds nothing, which is how the battle ends.
        FightIndex++;
        if (battle.GetFight(FightIndex) is not { } fight)
        {
            EndBattle(wasSkipped: false);
            return;
        }
        lastLifeUpdateRoundIndex = 0;
        view.ShowFight(fight, FightIndex);
        view.SetUnitPanels(FightIndex);
        view.UpdateCombatants(FightIndex, startWithRound);
        StartCurrentRound(fight, startWithRound);
    }

    void EndBattle(bool wasSkipped)
    {
        if (isOver) return;
        isOver = true;
        // EndFight may have counted past the end: with three fights, 3 goes back to 2.
        FightIndex = battle.FightAmount - 1;
        RoundIndex = Math.Max(0, (battle.LastFight?.RoundAmount ?? 0) - 1);
        Leave();
        view.End();
        ended(wasSkipped);
    }

    /// <summary>Whatever still moves no longer leads on.</summary>
    public void Leave()
    {
        Controller.AllAnimationsEnded -= Continue;
        Controller.OnActionsEnded -= OnRoundActionsEnded;
    }

    // ---- jumps

    void StopAnimationsAndFx()
    {
        // Unsubscribed before the stop, so that an end reported by it does not start another
        // round.
        Controller.AllAnimationsEnded -= Continue;
        view.Stop();
    }

    public void SkipFight() => JumpToNextFight(0);

    public void SkipBattle()
    {
        if (!TrySkipToPlayerFight() && !TrySkipToNextReviveOfPlayer()) SkipToEnd();
    }

    public void SkipToEnd()
    {
        StopAnimationsAndFx();
        EndBattle(wasSkipped: true);
    }

    void JumpToNextFight(int startWithRound)
    {
        StopAnimationsAndFx();
        EndFight(startWithRound);
    }

    bool TrySkipToPlayerFight()
    {
        if (!isGroupFight) return false;
        int target = battle.FindFightWithPlayer(ownID);
        if (target <= FightIndex) return false;
        // Stops one short of the target, because EndFight steps onto it: from 2 to 6, this passes
        // 3, 4 and 5.
        PassFightsBefore(target, updateQueues: true);
        JumpToNextFight(0);
        return true;
    }

    /// <summary>Nobody wants to miss how he rises again.</summary>
    bool TrySkipToNextReviveOfPlayer()
    {
        if (!battle.TryFindNextReviveAction(FightIndex, RoundIndex, ownID, out int fightIndex, out int round)
            || fightIndex < FightIndex || (fightIndex == FightIndex && RoundIndex >= round)) return false;
        if (fightIndex > FightIndex)
        {
            PassFightsBefore(fightIndex, isGroupFight);
            JumpToNextFight(Math.Max(0, round));
            return true;
        }
        // The target lies in this fight, so no new one is opened: the combatants are updated, then
        // play resumes there.
        StopAnimationsAndFx();
        view.UpdateCombatants(FightIndex, round);
        StartCurrentRound(battle.GetFight(FightIndex)!, round);
        return true;
    }

    /// <summary>As if all of them had been seen.</summary>
    void PassFightsBefore(int target, bool updateQueues)
    {
        while (FightIndex < target - 1)
        {
            FightIndex++;
            if (updateQueues) view.SetUnitPanels(FightIndex);
        }
    }
}
