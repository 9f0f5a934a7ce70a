/*
 * Lets the player pick soldiers with a slider and send them against the next enemy, or look for
 * another one. The opponent is looked up on the server, read back by KnownOpponent and stored by
 * SetOpponentData, from which OpponentFortress, the advice and the buttons follow. OnUpdate
 * repeats the look-up on a timer, and changes of the own fortress come in through
 * OnFortressModelChanged. Each change of opponent or slider ends in OnSoldierSliderChanged, which
 * refreshes the buttons and the sergeant's opinion.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The neighbour's fortress through the spyglass, and the sergeant's opinion of how many soldiers should call on it.</summary>
public sealed class FortressAttackScreen : AVQScreen<NullScreenProperties>
{
    /// <summary>Seconds to the first new look at the opponent, and between the others; they are rarer once the player has been idle for a while.</summary>
    const double FirstLook = 1, BusyLook = 2, IdleLook = 5, IdleAfter = 15;

    /// <summary>Seconds that the scouts take when they have found nobody before.</summary>
    const float SearchDelay = 3;

    /// <summary>
    /// What Advice is asked about, passed on as its detail.
    /// </summary>
    const int Chance = 0, Loot = 1, Losses = 2;
    /// <summary>
    /// The shader's numbered stops that can move. With _Color1 as the start, these four make room
    /// for the five colours below.
    /// </summary>
    const int FirstStop = 2, LastStop = 5;

    /// <summary>By the chance of winning, from a sure victory to a sure defeat.</summary>
    static readonly Color[] colors = [.. new[] { "#78D060", "#C0DC68", "#FFD868", "#F0A060", "#B87060" }.Select(hex => Color.Parse(hex))];

    [Bound] Spyglass spyglass = null!;
    [Bound] KestroSlider soldierSlider = null!;
    [Bound] PortraitComponent opponentPortrait = null!;
    [Bound] LocaText infoText = null!;
    [Bound] LocaText woodText = null!;
    [Bound] LocaText stoneText = null!;
    [Bound] LocaText rerollText = null!;
    [Bound] LocaText attackWithText = null!;
    [Bound] LocaText adviceText = null!;
    [Bound] KestroButton attackButton = null!;
    [Bound] KestroButton changeOpponentButton = null!;
    [Bound] KestroButton minusOneButton = null!;
    [Bound] KestroButton plusOneButton = null!;
    [Bound] Image smileyImage = null!;

    /// <summary>
    /// The moment in Time.Real at which the next look is due, not a time left.
    /// </summary>
    double opponentUpdateTimer;
    Player? currentOpponent;

    public override ScreenType Type => ScreenType.FortressAttack;
    public override NavigationSection NavigationSection => NavigationSection.Fortress;
    public override ContentIdentifier[] PreloadList =>
        [ContentIdentifierHelper.GetIdentifier(typeof(FortressSprites)), .. Spyglass.ContentFor(OpponentFortress)];

    OwnFortress Fortress => GameModel.Fortresses.Own;
    long NextEnemyID => Fortress.NextEnemyID;
    int Soldiers => (int)soldierSlider.Value;
    /// <summary>
    /// Null without an opponent, and also while the player is known but the fortress is not; the
    /// attack stays locked in both cases.
    /// </summary>
    OtherFortress? OpponentFortress => currentOpponent != null && GameModel.Fortresses.TryGetFortress(currentOpponent.Identity, out var found) ? found : null;

    /// <summary>The dialog opens also when the opponent cannot be looked up; it then offers to look for another.</summary>
    public override void DoLoadData()
    {
        if (NextEnemyID == 0) CheckPreloadData();
        else WhenLookedUp(CheckPreloadData);
    }

    public override void CheckPreloadData()
    {
        // Must precede OnLoadedData, since PreloadList takes the spyglass's content from this
        // opponent.
        currentOpponent = KnownOpponent();
        OnLoadedData();
    }

    public override void RegisterEvents() => Follow(Fortress, OnFortressModelChanged);

    public override void OnOpenScreen()
    {
        opponentUpdateTimer = Time.Real + FirstLook;
        changeOpponentButton.Interactable = true;
        InitSoldierSlider();
        OnFortressModelChanged();
    }

    public override void HandleKeyInput()
    {
        if (!InputHandler.ListenToKeys(this)) return;
        if (Input.WentUp(Key.Up) || Input.WentUp(Key.Down)) OnChangeOpponentClicked();
        // While the slider has the focus, left and right are not handled here.
        if (soldierSlider.HasFocus()) return;
        if (Input.WentUp(Key.Left)) OnMinusClicked();
        if (Input.WentUp(Key.Right)) OnPlusClicked();
    }

    public void OnMinusClicked() => soldierSlider.Value--;

    public void OnPlusClicked() => soldierSlider.Value++;

    public void OnSoldierSliderChanged()
    {
        bool hasTarget = OpponentFortress != null;
        // Needs a target and at least one soldier. The slider's Max equals the soldiers at home,
        // so plus is locked once all are chosen.
        attackButton.Interactable = Soldiers > 0 && hasTarget;
        minusOneButton.Interactable = hasTarget && Soldiers > 0;
        plusOneButton.Interactable = hasTarget && Soldiers < soldierSlider.Max;
        attackWithText.SetValues(UnitLocaHelper.Count(UnitType.Soldier, Soldiers), $"{Fortress.GetUnitLevel(UnitType.Soldier)}");
        SetAdviceSmiley();
    }

    public void OnChangeOpponentClicked()
    {
        // The arrow keys call this directly, so the state of the button is checked here as well.
        // An attack under way also blocks it, or the opponent could change beneath it.
        if (!changeOpponentButton.Interactable || attackButton.Locked) return;
        if (NextEnemyID > 0) ChangeOpponent();
        else Run(ChangeOpponentDelayed());
    }

    public void OnAttackClicked()
    {
        // The return key comes here without the button, hence the check. A pending change of
        // opponent or a model that is not up to date also stops the attack.
        if (!attackButton.Interactable || changeOpponentButton.Locked || !PollingSystem.IsUpToDate()) return;
        var replay = new OpenFightScreenCommand(FightType.FortAttack, isReplay: false, level: 0, DungeonType.None, isShadow: false) { UserTriggered = true };
        Send(attackButton, new FightFortressCommand(Soldiers, replay));
    }

    protected override void OnReturn() => OnAttackClicked();

    protected override void OnUpdate()
    {
        // The price shows when the free try is used up and there is an enemy to exchange.
        rerollText.Object.Active = !Fortress.HasFreeTry && NextEnemyID > 0;
        if (rerollText.Object.Active)
            rerollText.SetValues(TimeLocaHelper.LocalizeDuration((long)Fortress.NextFreeTryTimeLeft, showMinuteZeros: true),
                ResourceLocaHelper.LocalizeCoins(GameModel.RerollTimes.FortressRerollPrice));
        HandleInput();
        if (Visible && Time.Real > opponentUpdateTimer) LookAgain();
    }

    void OnFortressModelChanged()
    {
        // The slider goes back to 0 just when the number of soldiers has changed; other news of
        // the fortress leaves the player's choice alone.
        if (soldierSlider.Max != Fortress.Soldiers) InitSoldierSlider();
        // Compared before SetOpponentData replaces currentOpponent. An opponent not yet known
        // counts as new too, which starts a look-up at once.
        bool isNew = currentOpponent?.ID != NextEnemyID;
        SetOpponentData(KnownOpponent());
        if (isNew) LookAgain();
    }

    /// <summary>
    /// Reads what the model already holds and sends nothing; null if the player is not there.
    /// </summary>
    Player? KnownOpponent()
    {
        var players = GameModel.Players;
        return players.HasPlayer(NextEnemyID) && players.TryGetPlayer(NextEnemyID, null, out var known, useUpToDatePlayerData: false) ? known : null;
    }

    void LookAgain()
    {
        // With input 10 seconds ago the next look comes after 2 seconds, with input 20 seconds ago
        // after 5. The timer moves on even when there is no enemy to look up.
        opponentUpdateTimer = Time.Real + (Time.Real - PollingSystem.LastUserInteraction < IdleAfter ? BusyLook : IdleLook);
        if (NextEnemyID > 0) WhenLookedUp(HandleOpponentUpdate);
    }

    /// <summary>
    /// The outcome is ignored: the action runs whenever the request reports its end, and
    /// KnownOpponent then tells whether there is anybody.
    /// </summary>
    void WhenLookedUp(Action then) => new PlayerLookAtRequest($"{NextEnemyID}") { Ended = _ => then() }.Execute();

    void HandleOpponentUpdate()
    {
        // The answer may come after the dialog has gone out of sight.
        if (Visible) SetOpponentData(KnownOpponent());
    }

    void ChangeOpponent() => Send(changeOpponentButton, new FortressChangeOpponentCommand(InitSoldierSlider));

    IEnumerable<Wait> ChangeOpponentDelayed()
    {
        // Locks the button for the wait, so that further clicks or keys cannot start a second
        // search.
        changeOpponentButton.Interactable = false;
        yield return Wait.Seconds(SearchDelay);
        changeOpponentButton.Interactable = true;
        ChangeOpponent();
    }

    void InitSoldierSlider()
    {
        // Max comes first, because the gradient drawn below spreads over it.
        soldierSlider.Max = Fortress.Soldiers;
        soldierSlider.Value = 0;
        soldierSlider.UpdateTicks();
        SetSoldierSliderGradient();
        OnSoldierSliderChanged();
    }

    void SetOpponentData(Player? opponent)
    {
        // Has to be stored before OpponentFortress is read, which looks up the fortress of this
        // very player.
        currentOpponent = opponent;
        var own = GameModel.Players.Own;
        var theirs = OpponentFortress;
        opponentPortrait.Object.Active = opponent != null;
        if (opponent != null) opponentPortrait.SetPlayer(opponent, ScreenType.Fortress);
        infoText.TextID = theirs != null ? "fort_attack_player_label" : NextEnemyID > 0 ? "fort_attack_looking" : "error_no_enemy_fortress_found_text";
        if (opponent != null && theirs != null)
            infoText.SetValues(opponent.Name.ToPlayerNameLink(), $"{opponent.Level}", theirs.Level.ToNumberString(), opponent.FortressRank.ToNumberString(),
                own.FortressRank.ToNumberString(), Fortress.Level.ToNumberString(), $"{own.Level}");
        woodText.Text = Stock(theirs?.Wood);
        stoneText.Text = Stock(theirs?.Stone);
        spyglass.SetDefense(theirs);
        SetSoldierSliderGradient();
        OnSoldierSliderChanged();

        // An unknown stock shows a question mark, an empty one a red 0.
        static string Stock(long? amount) => amount switch { null => "?", < 1 => "0".MakeRed(), _ => amount.Value.ToNumberString() };
    }

    /// <returns>0 is best; -1 without an opponent, and before the server has advised.</returns>
    int Advice(int soldiers, int detail) => OpponentFortress?.GetStrategyAdvice(Fortress, soldiers, detail) ?? -1;

    /// <summary>Colours the track by the chance at each number of soldiers; it is black while nothing is known.</summary>
    void SetSoldierSliderGradient()
    {
        var material = soldierSlider.GradientMaterial!;
        int most = (int)soldierSlider.Max;
        soldierSlider.Interactable = OpponentFortress != null;
        int chance = Advice(1, Chance);
        int stop = FirstStop;
        material.Set("_Color1", chance < 0 ? Color.Black : colors[chance]);
        // Parks the movable stops at the far end, so that those left over from the last opponent
        // do not colour the track.
        for (int unused = FirstStop; unused <= LastStop; unused++) material.Set($"_Pos{unused}", 1f);
        for (int soldiers = 2; soldiers <= most && stop <= LastStop; soldiers++)
        {
            // Lower is better, so a stop is set just where another soldier improves the chance.
            // With 9 soldiers, a chance of 4 that becomes 2 at the fifth puts the stop at 5 / 10 =
            // 0.5 with colors[2]. An unknown chance of -1 cannot be undercut, and the track stays
            // black.
            if (Advice(soldiers, Chance) >= chance) continue;
            chance = Advice(soldiers, Chance);
            material.Set($"_Pos{stop}", (float)soldiers / (most + 1));
            material.Set($"_Color{stop++}", colors[chance]);
        }
        Main.MarkDirty();
    }

    void SetAdviceSmiley()
    {
        int chance = Advice(Soldiers, Chance);
        int losses = Advice(Soldiers, Losses);
        bool hasOpinion = Soldiers > 0 && chance >= 0;
        // An index of -1 lies outside the faces and so yields the default one.
        smileyImage.Sprite = ContentManager.GetContent<FortressSprites>()?.GetSmileySprite(hasOpinion ? chance : -1);
        // An empty loss text leaves two spaces in a row, which this joins; it is set once and
        // kept.
        adviceText.PostProcess ??= text => text.Replace("  ", " ");
        adviceText.TextID = hasOpinion ? $"strategy_advice_popup_{chance}" : "fort_attack_how_many";
        if (!hasOpinion) return;
        adviceText.SetValues(LocaProvider.Localize($"strategy_advice_winning_chance_{chance}"),
            LocaProvider.Localize($"strategy_advice_possible_loot_{Advice(-1, Loot)}"),
            losses > 0 ? LocaProvider.Localize($"strategy_advice_soldier_loss_{losses}") : "");
    }
}
