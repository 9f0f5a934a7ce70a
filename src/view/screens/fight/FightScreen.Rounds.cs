/*
 * Plays the battle as a loop driven by events. StartBattle or EndFight sets up a fight,
 * StartCurrentRound gives a round to the controller, and when its animations end,
 * OnAnimationsEnded picks the next round, or EndFight the next fight, until EndBattle shows the
 * result. currentFightIdx and currentRoundIdx are the shared position and are set before SetFight
 * or StartCurrentRound reads them. The skip methods stop what is playing, move this position and
 * join the same loop.
 */
namespace KestroGames.Varnquist.View.Screens;

// The replay itself: one step leads to the next, also after jumps.
partial class FightScreen
{
    void StartBattle()
    {
        CurrentFightIdx = CurrentRoundIdx = 0;
        if (CurrentBattle is not { } battle) return;
        groupTitlePlate.Active = Properties.FightType is FightType.Battle or FightType.PetsAttack or FightType.PetsDefend;
        if (groupTitlePlate.Active) groupTitle.SetValues([.. battle.OrderedGuildNames.Select(RichText.Escape)]);
        if (battle.GetFight(0) is not { } fight) return;
        SetFight(fight, resetHealth: true, isEndOfBattle: false);
        SetUnitPanels();
        StartCurrentRound(fight);
    }

    void StartCurrentRound(Fight fight)
    {
        // Without a round or a fighter there is nothing to play and no end of animations to wait
        // for, so the error is logged and the next fight begins.
        if (fight.GetRound(currentRoundIdx) is not { } round || fight is not { LeftCombatant: { } left, RightCombatant: { } right })
        {
            Log.Error($"Fight {currentFightIdx} cannot be shown in round {currentRoundIdx}");
            EndFight(0);
            return;
        }
        // Makes up for a round whose life changes were not shown. With round 3 shown last, round 4
        // starts directly, but a jump to round 9 first shows round 8.
        if (currentRoundIdx > 0 && currentRoundIdx != lastLifeUpdateRoundIndex + 1) ShowLifeBarChanges(fight, currentRoundIdx - 1);
        if (round.LegacySkipAnimation)
        {
            // This call has moved on, perhaps through several rounds, before it returns. The
            // indices in the next line therefore name the place now reached, and battleEnded
            // covers a battle that ended meanwhile.
            OnAnimationsEnded();
            if ((round.AttackerState.ResetTriggered || round.DefenderState.ResetTriggered) && !battleEnded) UpdateCombatants(currentFightIdx, currentRoundIdx);
            return;
        }

        var (attacker, defender) = round.IsLeftAttack ? (left, right) : (right, left);
        var weapon = round.GetWeapon(attacker);
        controller.GameModel = GameModel;
        controller.SetWeapon(round.IsLeftAttack, weapon, attacker.Class);
        // The hit is taken from the attacker but set for the side that is struck, like the shield.
        controller.SetHit(!round.IsLeftAttack, round.GetHit(attacker), attacker.Class);
        controller.SetShield(!round.IsLeftAttack, defender.Shield, weapon);

        // Unsubscribing first keeps it to one subscription, as two would skip a round. While
        // DebugPanel holds fights there is none, and ContinueFight takes the next step.
        controller.AllAnimationsEnded -= OnAnimationsEnded;
        if (!DebugPanel.HoldsFights) controller.AllAnimationsEnded += OnAnimationsEnded;
        bool isLast = fight.RoundAmount == currentRoundIdx + 1;
        // Not immediate, unlike in UpdateCombatants, which puts the state before a round in place
        // at a stroke.
        statusEffectAnimators[0].SetupCombatantState(left, round.LeftState, immediately: false);
        statusEffectAnimators[1].SetupCombatantState(right, round.RightState, immediately: false);
        // In the last round the life changes are handed along as a callback, since no later round
        // of this fight could make up for them.
        controller.SetRoundAnimations(fight, currentRoundIdx, isLast ? () => ShowLifeBarChanges(fight, currentRoundIdx) : null,
            round.IsLeftAttack, GetAnimationClass(attacker, weapon));
        FightDataHelper.ShowFightData(roundDataText, CurrentBattle!, currentFightIdx, currentRoundIdx);
    }

    static Class GetAnimationClass(Combatant attacker, Item? weapon)
    {
        if (ClassValues.TryGet(attacker.Class, out var values)) return values.GetAnimationClass(weapon);
        Log.Warning("No class info given for animation class. Using fallback solution.");
        // Without class values the weapon's class decides, and without a weapon the attacker's
        // own.
        return weapon?.Class ?? attacker.Class;
    }

    void OnRoundActionsEnded()
    {
        if (CurrentBattle?.GetFight(currentFightIdx) is { } fight) ShowLifeBarChanges(fight, currentRoundIdx);
    }

    void ShowLifeBarChanges(Fight fight, int roundIndex)
    {
        if (fight.GetRound(roundIndex) is not { } round) return;
        lastLifeUpdateRoundIndex = roundIndex;
        var (attacker, defender) = round.IsLeftAttack ? (leftPanel, rightPanel) : (rightPanel, leftPanel);
        // Life is the value after the round, not a difference, so showing a round twice leads to
        // the same bar.
        if (round.DefenderState.LifeChange != 0) defender.MoveTo(round.DefenderState.Life);
        if (round.AttackerState.LifeChange != 0) attacker.MoveTo(round.AttackerState.Life);
    }

    /// <summary>Advances the replay by hand while it is shown step by step.</summary>
    public void ContinueFight() => OnAnimationsEnded();

    void OnAnimationsEnded()
    {
        controller.AllAnimationsEnded -= OnAnimationsEnded;
        controller.ClearAnimations();
        if (CurrentBattle?.GetFight(currentFightIdx) is not { } fight) return;
        // With five rounds, index 4 is the last. A fight without rounds ends at once.
        if (currentRoundIdx >= fight.RoundAmount - 1) EndFight(0);
        else
        {
            CurrentRoundIdx++;
            StartCurrentRound(fight);
        }
    }

    void EndFight(int startWithRound)
    {
        if (CurrentBattle is not { } battle) return;
        // Going one past the last fight finds nothing, which is how a battle ends.
        CurrentFightIdx++;
        if (battle.GetFight(currentFightIdx) is not { } fight)
        {
            EndBattle(wasSkipped: false);
            return;
        }
        // startWithRound is above 0 after a jump to a later revival. The order counts: SetFight
        // resets the life bars, UpdateCombatants then moves them to where that round begins, and
        // StartCurrentRound plays from there.
        CurrentRoundIdx = startWithRound;
        StopPortraitShakes();
        SetFight(fight, resetHealth: true, isEndOfBattle: false);
        SetUnitPanels();
        UpdateCombatants(currentFightIdx, currentRoundIdx);
        StartCurrentRound(fight);
    }

    /// <summary>Brings class specials and life bars to where they stand before a round.</summary>
    void UpdateCombatants(int fightIndex, int roundIndex)
    {
        if (CurrentBattle is not { } battle || battle.GetFight(fightIndex) is not { } fight || fight.GetRound(roundIndex) is not { } round
            || !battle.TryGetPreviousRound(fightIndex, roundIndex, out _, out var previous)) return;
        Update(0, fight.LeftCombatant, round.LeftState, previous.LeftState);
        Update(1, fight.RightCombatant, round.RightState, previous.RightState);
        // At round 0 the bars keep the life that SetFight gave them; at round 5 they go to the
        // life after round 4.
        if (roundIndex == 0) return;
        leftPanel.MoveTo(previous.LeftState.Life);
        rightPanel.MoveTo(previous.RightState.Life);

        void Update(int side, Combatant? combatant, CombatantState now, CombatantState before)
        {
            // A reset in this round clears the effects carried over instead of restoring them.
            if (now.ResetTriggered || combatant == null) statusEffectAnimators[side].Reset();
            else statusEffectAnimators[side].SetupCombatantState(combatant, before, immediately: true);
        }
    }

    // ---- the end

    void EndBattle(bool wasSkipped)
    {
        // A skip and the last animation can both lead here, but the result is given once.
        if (battleEnded || CurrentBattle is not { } battle) return;
        battleEnded = true;
        controller.ClearAnimations();
        controller.AllAnimationsEnded -= OnAnimationsEnded;
        controller.EndRage();
        StopPortraitShakes();
        okContainer.Active = bottomPanel.Active = true;
        crest.Active = false;
        if (ScreenManager.IsPortrait) ShowBoards(false);
        foreach (var hidden in (ReadOnlySpan<SceneObject>)[skipBattleButton.Object, skipFightButton.Object, speedButton.Object, leftPanel.unitList,
            rightPanel.unitList, groupTitlePlate]) hidden.Active = false;
        var last = battle.LastFight;
        resultDescription.TextID = QuestLocaHelper.FightResultTextID(last?.FightType ?? Properties.FightType, RemainingShare(battle), battle.Won);
        VQAnalyticsHelper.FightSpeedEvent(wasSkipped, controller.GetFightSpeedTier(GameModel.Settings.FightSpeed) + 1, battle.FightType);

        if (!keepMessagesPostponed) Release("unlockfeature");
        resultStats.SetStats(battle, GameModel, Properties.IsReplay,
            Properties.FightType == FightType.Expeditions ? GameModel.Expeditions.RewardItems : battle.RewardItems);
        resultStats.Object.Active = true;
        Release("circustrashreward");
        if (battle.Won && !Properties.IsReplay && FightScreenHelper.PollScrapbookForFight(Properties.FightType)) new PlayerPollScrapbookRequest().Execute();
        okButton.Interactable = true;
        if (last != null) ShowOutcome(battle, last);

        // Copied before Release, because the results let go there may change the fruits;
        // ShowFruitsWon gets this copy and the new amounts.
        long[] fruitsBefore = [.. GameModel.Ressources.Fruits];
        Release(resultsAtOnce);
        if (!keepMessagesPostponed) Release(resultsUnlessExpedition);
        if (Properties.FightType.IsPetFight()) resultStats.ShowFruitsWon(fruitsBefore, GameModel.Ressources.Fruits);
        Device.KeepsAwake = false;
    }

    /// <summary>On a narrow screen the banner needs their place.</summary>
    void ShowBoards(bool shown) => leftPanel.Object.Active = rightPanel.Object.Active = crest.Active = shown;

    /// <summary>How clearly it was decided: the winner's life, and the fighters on his side who never had to fight.</summary>
    static float RemainingShare(Battle battle)
    {
        var side = battle.Won ? battle.LeftFighters : battle.RightFighters;
        float left = battle.LastFight?.RemainingLifeWinner ?? 0;
        return side.Count == 0 ? left : (left + side.Count(fighter => fighter.IsAdditional)) / side.Count;
    }

    void ShowOutcome(Battle battle, Fight last)
    {
        // EndFight may have counted past the end, so both indices go back to the last round before
        // SetFight reads them: with three fights, 3 becomes 2.
        CurrentFightIdx = battle.FightAmount - 1;
        CurrentRoundIdx = Math.Max(0, last.RoundAmount - 1);
        SetFight(last, resetHealth: false, isEndOfBattle: true);
        if (last.GetRound(currentRoundIdx) is { } round)
        {
            leftPanel.MoveTo(round.LeftState.Life);
            rightPanel.MoveTo(round.RightState.Life);
        }
        if (Properties.FightType == FightType.DungeonOfTerror)
        {
            resultComponent.Hide();
            OnCloseClicked();
            return;
        }
        bool isOpponentLeft = last.Combatants[1]?.ID == GameModel.Players.Own.ID || last.FightType == FightType.FortDefend;
        var opponent = isOpponentLeft ? leftPanel : rightPanel;
        // The right side has won if the battle was won with the opponent on the left, or lost with
        // him on the right: both flags are then equal.
        var (winner, loser) = battle.Won == isOpponentLeft ? (controller.RightSide, controller.LeftSide) : (controller.LeftSide, controller.RightSide);
        winner.End(won: true);
        loser.End(won: false);
        resultComponent.ShowEndFX(GameModel, opponent.MaxLife, opponent.TargetLife, opponent.nameText.Text, last.FightType);
        if (ScreenManager.IsPortrait) FloatingTextManager.HideAll();
    }

    // ---- jumps

    void StopAnimationsAndFx()
    {
        // Unsubscribed before the stop, so that an end reported by it does not start another
        // round.
        controller.AllAnimationsEnded -= OnAnimationsEnded;
        controller.StopAnimations(clearFollowingAnimations: true);
        StopPortraitShakes();
    }

    void StopPortraitShakes()
    {
        leftPanel.portraitShake.StopShake();
        rightPanel.portraitShake.StopShake();
    }

    void OnSkipFightClicked()
    {
        StopAnimationsAndFx();
        EndFight(0);
    }

    void OnSkipBattleClicked()
    {
        // Stops where the player still has something of his own to see: his fight in a group
        // battle, or else his next revival. Failing both, it goes to the end.
        if (TrySkipToPlayerFight() || TrySkipToNextReviveOfPlayer()) return;
        StopAnimationsAndFx();
        EndBattle(wasSkipped: true);
    }

    bool TrySkipToPlayerFight()
    {
        if (!IsGroupFight || CurrentBattle is not { } battle) return false;
        int target = battle.FindFightWithPlayer(GameModel.Players.Own.ID);
        if (target <= currentFightIdx) return false;
        PassFightsBefore(target, updateUnits: true);
        StopAnimationsAndFx();
        EndFight(0);
        return true;
    }

    /// <summary>Nobody wants to miss how he rises again.</summary>
    bool TrySkipToNextReviveOfPlayer()
    {
        if (CurrentBattle is not { } battle || !battle.TryFindNextReviveAction(currentFightIdx, currentRoundIdx,
            GameModel.Players.Own.ID, out int fightIndex, out int round)
            || fightIndex < currentFightIdx || fightIndex == currentFightIdx && currentRoundIdx >= round) return false;
        if (fightIndex > currentFightIdx)
        {
            PassFightsBefore(fightIndex, IsGroupFight);
            StopAnimationsAndFx();
            // A round below 0 becomes the start of that fight.
            EndFight(Math.Max(0, round));
            return true;
        }
        // The target lies in the same fight, so EndFight is left out: position first, then the
        // state before that round, then play.
        CurrentRoundIdx = round;
        StopAnimationsAndFx();
        UpdateCombatants(currentFightIdx, round);
        StartCurrentRound(battle.GetFight(currentFightIdx)!);
        return true;
    }

    /// <summary>As if all of them had been seen.</summary>
    void PassFightsBefore(int target, bool updateUnits)
    {
        // Stops one short, since EndFight steps onto the target: from 2 to 6 this passes 3, 4 and
        // 5. SetUnitPanels runs at each stop because it takes one loser at a time from the queues.
        while (currentFightIdx < target - 1)
        {
            CurrentFightIdx++;
            if (updateUnits) SetUnitPanels();
        }
    }
}
