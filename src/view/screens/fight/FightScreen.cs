/*
 * Plays a decided battle through a FightReplay, shows the result sheet, then leads the player back
 * to where the fight belongs. OnOpenScreen builds the replay and notes the player's level, Begin
 * starts it, and the replay calls ShowResult when the battle ends or is skipped. Server responses
 * stay held in GameModel.PostponedResponses meanwhile. ShowResult releases them in steps, and
 * OnCloseScreen releases what is left, except what a following result screen still has to show.
 * Leaving goes through Leave, which locks the screen for a while and falls back to the town on a
 * second attempt.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Shows a battle that the server has decided, and what came of it. What the server said about the outcome is held back until then.</summary>
public sealed class FightScreen : AVQScreen<FightScreenProperties>
{
    /// <summary>The next screen may never come: its answer is lost, or it cannot open.</summary>
    const float PatienceForWayBack = 4;

    /// <summary>
    /// Message types as they are named in PostponedResponses. The first list is released with the
    /// result; the second too, except after the last crossroad of an expedition, when it waits for
    /// OnCloseScreen.
    /// </summary>
    static readonly string[] resultsAtOnce = ["ownplayersave"], resultsUnlessExpedition = ["achievement", "resources"];

    [Bound] BattleView battleView = null!;
    [Bound] SceneObject fightNumberPlate = null!;
    [Bound] SceneObject crest = null!;
    [Bound] FightResultSheet resultSheet = null!;
    [Bound] FightResultComponent resultComponent = null!;
    [Bound] RectTransform buttonsContainer = null!;
    [Bound] KestroButton skipFightButton = null!;
    [Bound] KestroButton skipBattleButton = null!;
    [Bound] MultiSelectionButton speedButton = null!;

    FightReplay? replay;
    /// <summary>
    /// The level before the held responses are released. A higher level later means a level-up is
    /// still to be celebrated; -1 marks one already handed on.
    /// </summary>
    int playerLevelOnOpen;
    bool keepMessagesPostponed, playerIsLoggingOut, isLeaving, hasWaitedForWayBack;

    public override ScreenType Type => ScreenType.Fight;
    public override bool AllowsShowingQueuedPopups => false;
    public override ACommand? AfterCloseClickedAction => new ExecuteActionAction(Leave);
    public override bool StopScreenClosing => isLeaving;

    public int CurrentFightIdx => replay?.FightIndex ?? 0;
    public int CurrentRoundIdx => replay?.RoundIndex ?? 0;
    public long PlayerTargetLife => battleView.leftPanel.TargetLife;
    public long EnemyTargetLife => battleView.rightPanel.TargetLife;

    FightAnimationController Controller => battleView.controller;
    Battle? CurrentBattle => Properties.Battle;
    PostponedResponses Held => GameModel.PostponedResponses;

    // ---- opening

    public override ContentIdentifier[] PreloadList
    {
        get
        {
            // Without a battle or a first fight there is nothing to preload. DoLoadData meets the
            // same case afterwards and leaves the screen.
            if (CurrentBattle is not { } battle || battle.GetFight(0) is not { } fight) return [];
            var place = FightScreenContentHelper.GetBackgroundIdentifier(fight, GameModel);
            List<ContentIdentifier> list =
            [
                .. BgOverlayProvider.WithOverlay(place), ContentIdentifierHelper.GetIdentifier(typeof(PlayerIconSprites)), FightSprites.FightSpritesID
            ];
            if (battle.FightType is FightType.Tower or FightType.Shadow) list.Add(ContentIdentifierHelper.GetIdentifier(typeof(CompanionSprites)));
            return [.. list];
        }
    }

    public override void DoLoadData()
    {
        // Both failures fall through to LeaveUnseen; only a battle with a first fight reports
        // OnLoadedData.
        if (CurrentBattle is not { } battle) Log.Error("Fight screen: battle is null, can't open screen!");
        else if (battle.GetFight(0) == null) Log.Error("Fight screen: fight[0] is null, can't open screen!");
        else
        {
            OnLoadedData();
            return;
        }
        LeaveUnseen();
    }

    /// <summary>Nothing may stay held for a replay that never comes, and the player goes on as if he had seen it.</summary>
    void LeaveUnseen()
    {
        Held.ClearPostponedMessageTypes(true);
        // Read only after the held types are cleared, so whatever that did to the level is already
        // counted and no level-up counts as pending.
        playerLevelOnOpen = GameModel.Players.Own.Level;
        GetAfterCloseAction().Execute();
        screenManager.DoDelayed(PatienceForWayBack, () =>
        {
            // Opens the town only if the player is still stuck here unseen. Had another screen
            // opened within the four seconds, this would tear him away from it.
            if (screenManager.CurrentScreen == this && !Visible) new OpenTownCommand().Execute();
        });
    }

    public override void OnStartScreen()
    {
        // Unless the player wants his speed kept, each battle starts again at the speed of tier 0.
        if (!GameModel.Settings.SaveSpeed) GameModel.Settings.FightSpeed = Controller.GetFightSpeed(0);
    }

    public override void OnOpenScreen()
    {
        // Must be read before ShowResult releases "ownplayersave", or the old level is lost and no
        // rise can be noticed.
        playerLevelOnOpen = GameModel.Players.Own.Level;
        isLeaving = hasWaitedForWayBack = false;
        if (CurrentBattle is not { } battle)
        {
            ReportMissingBattle();
            return;
        }
        // An earlier replay has to let go of battleView before a new one plays on the same view.
        replay?.Leave();
        replay = new(battle, battleView, battle.OwnID(GameModel),
            isGroupFight: Properties.FightType is FightType.Battle or FightType.Raid or FightType.GuildPortal or FightType.GuildTournamentRaid, ShowResult);
        battleView.Prepare(battle, GameModel, Properties);
        resultComponent.Hide();
        resultSheet.Prepare(battle, Properties.IsReplay);
        ShowBoards(true);
        skipBattleButton.Object.Active = speedButton.Object.Active = true;
        // With a single fight, skipping the fight and skipping the battle would come to the same,
        // and a number plate would say nothing.
        skipFightButton.Object.Active = fightNumberPlate.Active = battle.FightAmount > 1;
        Device.KeepsAwake = true;
        // Called before the speed button is set, because it may change FightSpeed and the button
        // has to show the tier that results.
        OnStartScreen();
        speedButton.SetSelectionOption(Controller.GetFightSpeedTier(GameModel.Settings.FightSpeed));
        // Decided once on opening and kept for ShowResult, so the releases there agree with each
        // other.
        keepMessagesPostponed = Properties.FightType == FightType.Expeditions && GameModel.Expeditions.IsLastCrossroad;
    }

    void ReportMissingBattle()
    {
        // Collected before the clearing below, since the dialog lists the types that were held,
        // one on each line.
        string held = string.Concat(Held.PostponedMessageTypes.Select(type => type + "\n"));
        Held.ClearPostponedMessageTypes(true);
        new OpenDialogAction(new() { Title = "Missing Fight Data", Message = held, ForceShowCancelButton = true, OKAction = OnCloseClicked },
            PopupType.Automatic, hideChat: false).Execute();
    }

    public override void RegisterEvents() => EventBus.Instance.OnPreLogoutEvent += OnPreLogout;
    public override void UnregisterEvents() => EventBus.Instance.OnPreLogoutEvent -= OnPreLogout;

    /// <summary>The sound of the screen before goes on.</summary>
    public override void OnAfterOpenedScreen()
    {
        // OnOpenScreen may have hidden or shown the skip button, so the row is laid out anew
        // before the battle starts.
        Layout.Rebuild(buttonsContainer);
        Run(Begin());
    }

    /// <summary>Upright the chat covers the screen. Whoever is there sees the fight once he has closed it.</summary>
    IEnumerable<Wait> Begin()
    {
        // Remembers which replay this wait belongs to. If the screen closes or opens another
        // battle while the chat is up, the comparison below fails and this wait starts nothing.
        var begun = replay;
        while (ScreenManager.IsPortrait && ConsoleController.Instance is { IsShown: true }) yield return Wait.Frame;
        if (replay == begun) replay?.StartBattle();
    }

    /// <summary>On a narrow screen the banner needs their place.</summary>
    void ShowBoards(bool shown) => battleView.leftPanel.Object.Active = battleView.rightPanel.Object.Active = crest.Active = shown;

    // ---- while it lasts

    protected override void OnUpdate()
    {
        if (Visible && CurrentBattle != null) HandleInput();
    }

    /// <summary>
    /// Goes by the type of the battle's last fight, not by Properties. A missing battle or fight
    /// gives Released.
    /// </summary>
    protected override ReturnKey ReturnKey => CurrentBattle?.LastFight?.FightType == FightType.GuildTournament ? ReturnKey.Pressed : ReturnKey.Released;

    protected override void OnReturn()
    {
        // The first press during the battle jumps to its end, and the next one, with the sheet up,
        // leaves.
        if (resultSheet.IsShown) OnCloseClicked();
        else replay?.SkipToEnd();
    }

    /// <summary>Advances by hand while the battle is shown step by step.</summary>
    public void ContinueFight() => replay?.Continue();

    void OnSkipFightClicked() => replay?.SkipFight();
    void OnSkipBattleClicked() => replay?.SkipBattle();
    void OnSpeedSelected(int tier) => Controller.OnSpeedTierChanged(tier);

    // ---- the result

    void ShowResult(bool wasSkipped)
    {
        if (CurrentBattle is not { } battle) return;
        // Upright, "All right" comes up where "Skip" was.
        Input.Spend();
        crest.Active = false;
        if (ScreenManager.IsPortrait) ShowBoards(false);
        skipBattleButton.Object.Active = skipFightButton.Object.Active = speedButton.Object.Active = false;
        // Tiers count from 0, so the slowest is reported as 1.
        VQAnalyticsHelper.FightSpeedEvent(wasSkipped, Controller.GetFightSpeedTier(GameModel.Settings.FightSpeed) + 1, battle.FightType);

        if (!keepMessagesPostponed) Release("unlockfeature");
        resultSheet.Show(battle, GameModel, Properties);
        Release("circustrashreward");
        // Only a victory that counted can have brought an album entry; a replay asks for nothing.
        if (battle.Won && !Properties.IsReplay && FightScreenHelper.PollScrapbookForFight(Properties.FightType)) new PlayerPollScrapbookRequest().Execute();
        if (battle.LastFight is { } last) ShowOutcome(battle, last);

        // A copy, because the releases below may change the fruits and ShowFruitsWon needs the
        // amounts from before and after. With 3 before and 4 after, one was won.
        long[] fruitsBefore = [.. GameModel.Ressources.Fruits];
        Release(resultsAtOnce);
        if (!keepMessagesPostponed) Release(resultsUnlessExpedition);
        if (Properties.FightType.IsPetFight()) resultSheet.ShowFruitsWon(fruitsBefore, GameModel.Ressources.Fruits);
        Device.KeepsAwake = false;
    }

    void ShowOutcome(Battle battle, Fight last)
    {
        var opponent = battleView.ShowOutcome(last, battle.Won, resultSheet.Lift);
        // This dungeon goes straight back without end effects. ShowResult still carries on after
        // the return and releases the held results.
        if (Properties.FightType == FightType.DungeonOfTerror)
        {
            OnCloseClicked();
            return;
        }
        resultComponent.ShowEndFX(GameModel, battle.Won, opponent.MaxLife, opponent.TargetLife, opponent.nameText.Text, last.FightType);
        if (ScreenManager.IsPortrait) FloatingTextManager.HideAll();
    }

    // ---- leaving

    ACommand GetAfterCloseAction() => FightScreenHelper.GetAfterCloseAction(GameModelManager.CurrentGameModel, Properties,
        hasPendingLevelUp: playerLevelOnOpen < GameModelManager.CurrentGameModel.Players.Own.Level) ?? new OpenTownCommand();

    public override void OnCloseClicked()
    {
        // Further clicks while a way back is opening would save the fight and run the command
        // again.
        if (isLeaving) return;
        if (resultSheet.WantsToSave) new SaveLastFightCommand().Execute();
        Leave();
    }

    /// <summary>The way back may take a while to open. Until then it is not asked for again.</summary>
    void Leave()
    {
        // Set before the command runs, so that StopScreenClosing already holds while it executes.
        isLeaving = true;
        resultSheet.CanLeave = false;
        // The way back failed once: the town is always there.
        if (hasWaitedForWayBack) new OpenTownCommand().Execute();
        else GetAfterCloseAction().Execute();
        Run(OfferAnotherWayOut());
    }

    /// <summary>
    /// Gives the button back if the screen is still here after the wait. A click at 0 seconds takes
    /// the normal way; from 4 seconds on another click is accepted, and that one opens the town.
    /// </summary>
    IEnumerable<Wait> OfferAnotherWayOut()
    {
        yield return Wait.RealSeconds(PatienceForWayBack);
        isLeaving = false;
        resultSheet.CanLeave = hasWaitedForWayBack = true;
    }

    /// <summary>
    /// True when the screen now opening is the result screen for this very fight. The commands for
    /// both screens are told of a pending level-up, so this screen must not celebrate it as well.
    /// </summary>
    bool IsOpeningExpeditionsOrCircusBossResultScreen()
    {
        var next = screenManager.OpeningScreen;
        return (next == ScreenType.ExpeditionsResult && Properties.FightType == FightType.Expeditions && GameModel.Expeditions.IsLastCrossroad)
            || (next == ScreenType.CircusBossReward && Properties.FightType == FightType.CircusBoss);
    }

    public override void OnCloseScreen()
    {
        FtaPanel.CloseIfOpen();
        // The replay goes before the view it plays on is cleared. Setting it to null also keeps a
        // waiting Begin from starting it.
        replay?.Leave();
        replay = null;
        battleView.Clear();
        if (GameModel.Settings.SaveSpeed) GameModel.Settings.SaveGameplaySettings();
        bool isResultNext = IsOpeningExpeditionsOrCircusBossResultScreen();
        // Repeats releases from ShowResult, because the screen may close before the result was
        // shown, or "resources" may have been kept back. "achievement" and "unlockfeature" stay
        // held if a result screen follows.
        Release("ownplayersave", "resources", "circustrashreward");
        if (!isResultNext) Release("achievement", "unlockfeature");
        if (!playerIsLoggingOut && !isResultNext) ShowWhatWasReached();
        Device.KeepsAwake = false;
        ReportDungeonProgress();
    }

    void ShowWhatWasReached()
    {
        var own = GameModel.Players.Own;
        // Opened at level 41 and now at 42, the level-up appears. The check above 0 rules out both
        // a level never read and the -1 set below, so it is not celebrated twice. Feature unlocks
        // get their turn only when no level-up is due.
        if (playerLevelOnOpen > 0 && playerLevelOnOpen < own.Level)
        {
            playerLevelOnOpen = -1;
            // An open dialog lies above the screen, so it counts as the source first.
            var source = screenManager.CurrentDialogType != ScreenType.None ? screenManager.CurrentDialogType : screenManager.CurrentScreenType;
            new OpenPlayerLevelUpCommand(new() { SourceScreenType = source }) { ForceOpen = true }.Execute();
        }
        else if (OpenFeatureUnlockedCommand.TryCreate(own.FeatureUnlocks, GameModel, out var unlocked)) unlocked.Execute();
    }

    void Release(params ReadOnlySpan<string> messageTypes)
    {
        foreach (string type in messageTypes) Held.RemovePostponedMessageType(type, true);
    }

    /// <summary>
    /// Reports a classic or shadow dungeon fight once the screen closes, even if the battle was not
    /// watched to its end, since battle.Won is known from the start. The level sent is one lower
    /// than in Properties: 10 is reported as "9".
    /// </summary>
    void ReportDungeonProgress()
    {
        if (Properties.IsReplay || Properties.FightType is not (FightType.ClassicDungeon or FightType.Shadow) || CurrentBattle is not { } battle) return;
        string world = Properties.IsShadow ? "shadow" : "light";
        string level = (Properties.Level - 1).ToString(CultureInfo.InvariantCulture);
        if (battle.Won) VQAnalytics.NewProgressionCompleteEvent(world, $"{Properties.DungeonType}", level, GameModel.Players.Own.Level);
        else VQAnalytics.NewProgressionFailEvent(world, $"{Properties.DungeonType}", level, GameModel.Players.Own.Level);
    }

    /// <summary>
    /// Keeps OnCloseScreen from opening a level-up or unlock on the way out; OnPlayerLogout resets
    /// it for the next login.
    /// </summary>
    void OnPreLogout(Player player) => playerIsLoggingOut = true;

    public override void OnPlayerLogout()
    {
        playerIsLoggingOut = false;
        base.OnPlayerLogout();
    }
}
