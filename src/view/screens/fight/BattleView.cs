/*
 * Puts a battle's data on the stage: place, fighters, waiting units, numbers, life bars and the
 * blows of a round. Prepare has to come first, as it sets the battle, model, cast and queues that
 * the other methods use. ShowFight then brings on a pair, Play starts a round's animations and
 * ShowLifeChanges moves the bars, while UpdateCombatants jumps to a round without playing those
 * before it. End marks the battle as over, and ShowOutcome shows how the last fight left its two
 * fighters. OnUpdate keeps the life bars moving until Clear drops the battle.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>A battle at one moment: where it takes place, who fights and how they are, and who still waits.</summary>
public sealed class BattleView : Component
{
    [Bound] internal FightAnimationController controller = null!;
    [Bound] internal FighterPanel leftPanel = null!;
    [Bound] internal FighterPanel rightPanel = null!;
    [Bound] List<WaitingFighters> waitingFighters = [];
    [Bound] FightWardrobe wardrobe = null!;
    [Bound] Image background = null!;
    [Bound] RectTransform overlayContainer = null!;
    [Bound] LocaText fightNumberText = null!;
    [Bound] KestroText roundNumberText = null!;
    [Bound] KestroText roundDataText = null!;
    [Bound] LocaText groupTitle = null!;
    [Bound] SceneObject groupTitlePlate = null!;

    /// <summary>
    /// Null before Prepare and after Clear. OnUpdate and UpdateCombatants then do nothing, but
    /// ShowFight and ShowOutcome expect it to be set.
    /// </summary>
    Battle? battle;
    GameModel model = null!;
    FightCast cast = null!;
    FighterQueues queues = null!;
    bool isOver;

    /// <summary>
    /// Place and the two sides are built at first use, because the bound fields they take are still
    /// null while this object is constructed. Later battles reuse the same instances.
    /// </summary>
    FightPlace Place => field ??= new(background, overlayContainer);
    FightSide Left => field ??= new(isLeft: true, leftPanel, controller.LeftSide, wardrobe);
    FightSide Right => field ??= new(isLeft: false, rightPanel, controller.RightSide, wardrobe);

    public void Prepare(Battle shown, GameModel gameModel, FightScreenProperties opening)
    {
        battle = shown;
        model = gameModel;
        isOver = false;
        controller.GameModel = gameModel;
        cast = new(Left, Right, shown, gameModel, opening);
        queues = new(shown, leftPanel, rightPanel);
        leftPanel.Clear();
        rightPanel.Clear();
        roundDataText.Object.Active = DebugPanel.IsEnabled;
        ShowNumbers(0, 0);
        if (shown.GetFight(0) is { } fight) Place.Show(fight, gameModel);
        Stop();
        // The title needs one of these three fight types and no empty guild name. The pattern's
        // "or" binds more tightly than &&, so the test of the names holds for each of the types.
        groupTitlePlate.Active = opening.FightType is FightType.Battle or FightType.PetsAttack or FightType.PetsDefend && !shown.GuildNames.Contains("");
        if (groupTitlePlate.Active) groupTitle.SetValues([.. shown.OrderedGuildNames.Select(RichText.Escape)]);
    }

    public void Stop()
    {
        controller.StopAnimations(clearFollowingAnimations: true);
        StopPortraitShakes();
    }

    void StopPortraitShakes()
    {
        leftPanel.portraitShake.StopShake();
        rightPanel.portraitShake.StopShake();
    }

    public void Clear()
    {
        Stop();
        battle = null;
        Place.Clear();
        foreach (var side in (ReadOnlySpan<FightSide>)[Left, Right])
        {
            side.Board.ClearUnits();
            side.Fighter.statusAnimator.Reset();
        }
    }

    // ---- who fights

    public void ShowNumbers(int fightIndex, int roundIndex)
    {
        fightNumberText.SetValues($"{fightIndex + 1}");
        roundNumberText.Text = $"{roundIndex + 1}";
    }

    public void ShowFight(Fight fight, int fightIndex)
    {
        StopPortraitShakes();
        Place.Show(fight, model);
        cast.SetCombatants(fight, isOver);
        foreach (var side in waitingFighters) side.Show(battle!, fightIndex, battle!.OwnID(model));
        // Once the battle is over the panels are not asked to reset health, since ShowOutcome
        // shows the last fight again and then sets the life of its final round.
        if (fight.LeftCombatant is { } left) leftPanel.SetStats(left, resetHealth: !isOver);
        if (fight.RightCombatant is { } right) rightPanel.SetStats(right, resetHealth: !isOver);
    }

    public void SetUnitPanels(int fightIndex) => queues.SetUnitPanels(fightIndex);

    // ---- how they are

    /// <summary>The blows of a round. The life bars follow when they have landed.</summary>
    public void Play(Fight fight, int fightIndex, int roundIndex, Action? lastRoundAction)
    {
        // Without both fighters and the round nothing is played, and lastRoundAction is not handed
        // on either, so a caller must not count on it in that case.
        if (fight is not { LeftCombatant: { } left, RightCombatant: { } right } || fight.GetRound(roundIndex) is not { } round) return;
        var (attacker, defender) = round.IsLeftAttack ? (left, right) : (right, left);
        var weapon = round.GetWeapon(attacker);
        controller.SetWeapon(round.IsLeftAttack, weapon, attacker.Class);
        // Hit and shield belong to the side that is struck, hence the negated flag. When the left
        // attacks, the weapon goes to the left side and both of these to the right, though the
        // hit's look comes from the attacker.
        controller.SetHit(!round.IsLeftAttack, round.GetHit(attacker), attacker.Class);
        controller.SetShield(!round.IsLeftAttack, defender.Shield, weapon);
        Left.Fighter.statusAnimator.SetupCombatantState(left, round.LeftState, immediately: false);
        Right.Fighter.statusAnimator.SetupCombatantState(right, round.RightState, immediately: false);
        controller.SetRoundAnimations(fight, roundIndex, lastRoundAction, round.IsLeftAttack, GetAnimationClass(attacker, weapon));
        FightDataHelper.ShowFightData(roundDataText, battle!, fightIndex, roundIndex);
    }

    static Class GetAnimationClass(Combatant attacker, Item? weapon)
    {
        if (ClassValues.TryGet(attacker.Class, out var values)) return values.GetAnimationClass(weapon);
        Log.Warning("No class info given for animation class. Using fallback solution.");
        // An armed attacker falls back to the weapon's class, an unarmed one to his own.
        return weapon?.Class ?? attacker.Class;
    }

    public void ShowLifeChanges(FightRound round)
    {
        var (attacker, defender) = round.IsLeftAttack ? (leftPanel, rightPanel) : (rightPanel, leftPanel);
        // The change only decides whether a bar moves; its goal is the absolute life after the
        // round. A bar without a change is left alone.
        if (round.DefenderState.LifeChange != 0) defender.MoveTo(round.DefenderState.Life);
        if (round.AttackerState.LifeChange != 0) attacker.MoveTo(round.AttackerState.Life);
    }

    /// <summary>Brings class specials and life bars to where they stand before a round, as if all before had been seen.</summary>
    public void UpdateCombatants(int fightIndex, int roundIndex)
    {
        // Does nothing without a battle, without this fight or round, or when no round came
        // before.
        if (battle?.GetFight(fightIndex) is not { } fight || fight.GetRound(roundIndex) is not { } round
            || !battle.TryGetPreviousRound(fightIndex, roundIndex, out _, out var previous)) return;
        Update(Left, fight.LeftCombatant, round.LeftState, previous.LeftState);
        Update(Right, fight.RightCombatant, round.RightState, previous.RightState);
        // At round 0 this fight has no earlier round whose life the bars could show, so they are
        // left as they are.
        if (roundIndex > 0) ShowLife(previous);

        static void Update(FightSide side, Combatant? combatant, CombatantState now, CombatantState before)
        {
            // A reset in the coming round, or an empty place, clears the specials. Otherwise the
            // state after the previous round is set up at once, without its animation.
            if (now.ResetTriggered || combatant == null) side.Fighter.statusAnimator.Reset();
            else side.Fighter.statusAnimator.SetupCombatantState(combatant, before, immediately: true);
        }
    }

    void ShowLife(FightRound round)
    {
        leftPanel.MoveTo(round.LeftState.Life);
        rightPanel.MoveTo(round.RightState.Life);
    }

    protected override void OnUpdate()
    {
        if (battle == null) return;
        leftPanel.UpdateLifeBar(model.Settings.FightSpeed, isOver);
        rightPanel.UpdateLifeBar(model.Settings.FightSpeed, isOver);
    }

    /// <summary>
    /// The flag names the side that was hit, as Fx in the controller passes it, so the victim's
    /// portrait shakes and not the attacker's.
    /// </summary>
    protected override void OnWake() =>
        controller.PlayerDamagedAction += (isLeft, damage, isCritical) => (isLeft ? leftPanel : rightPanel).ShakePortrait(damage, isCritical);

    // ---- the end

    /// <summary>Nothing more happens. Nobody waits any longer.</summary>
    public void End()
    {
        // Stays set until the next Prepare; ShowFight and the life bars behave differently from
        // here on.
        isOver = true;
        controller.ClearAnimations();
        controller.EndRage();
        StopPortraitShakes();
        leftPanel.unitList.Active = rightPanel.unitList.Active = groupTitlePlate.Active = false;
    }

    /// <summary>The two of the last fight as it has left them.</summary>
    /// <returns>The opponent's board.</returns>
    /// <param name="lift">What the result needs of the fighters' ground.</param>
    public FighterPanel ShowOutcome(Fight last, bool won, float lift)
    {
        int fightIndex = battle!.FightAmount - 1;
        // A fight without rounds would give 0 - 1 = -1, so the index is raised to 0. If there is
        // no such round, the bars are not moved below.
        int roundIndex = Math.Max(0, last.RoundAmount - 1);
        ShowNumbers(fightIndex, roundIndex);
        ShowFight(last, fightIndex);
        if (last.GetRound(roundIndex) is { } round) ShowLife(round);
        // The opponent stands on the left when the player's own ID is at index 1, or in a
        // FortDefend fight.
        bool isOpponentLeft = last.Combatants[1]?.ID == battle.OwnID(model) || last.FightType == FightType.FortDefend;
        // Equal flags mean that the right side won. A victory over an opponent on the left makes
        // right the winner (true, true), and so does a defeat by one on the right (false, false).
        // Unequal flags make it the left.
        var (winner, loser) = won == isOpponentLeft ? (Right, Left) : (Left, Right);
        winner.Fighter.End(won: true, lift);
        loser.Fighter.End(won: false, lift);
        return isOpponentLeft ? leftPanel : rightPanel;
    }
}
