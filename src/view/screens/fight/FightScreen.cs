namespace KestroGames.Varnquist.View.Screens;

/// <summary>
/// Replays a battle that the server has decided, fight by fight and round by round, and shows what came of it. What the server said about
/// the outcome is held back until the end.
/// </summary>
public sealed partial class FightScreen : AVQScreen<FightScreenProperties>
{
    static readonly string[] resultsAtOnce = ["ownplayersave"], resultsUnlessExpedition = ["achievement", "resources"];

    [Bound] FightAnimationController controller = null!;
    [Bound] FighterPanel leftPanel = null!;
    [Bound] FighterPanel rightPanel = null!;
    [Bound] Image background = null!;
    [Bound] RectTransform overlayContainer = null!;
    [Bound] LocaText fightNumberText = null!;
    [Bound] SceneObject fightNumberPlate = null!;
    [Bound] SceneObject crest = null!;
    [Bound] KestroText roundNumberText = null!;
    [Bound] KestroText roundDataText = null!;
    [Bound] SceneObject bottomPanel = null!;
    [Bound] LocaText resultDescription = null!;
    [Bound] LocaText groupTitle = null!;
    [Bound] SceneObject groupTitlePlate = null!;
    [Bound] FightResultStats resultStats = null!;
    [Bound] FightResultComponent resultComponent = null!;
    [Bound] RectTransform buttonsContainer = null!;
    [Bound] KestroButton skipFightButton = null!;
    [Bound] KestroButton skipBattleButton = null!;
    [Bound] MultiSelectionButton speedButton = null!;
    [Bound] SceneObject okContainer = null!;
    [Bound] KestroButton okButton = null!;
    [Bound] KestroToggle saveFightToggle = null!;

    int currentFightIdx, currentRoundIdx, lastLifeUpdateRoundIndex, playerLevelOnOpen;
    bool battleEnded, keepMessagesPostponed, playerIsLoggingOut, hasWaitedForWayBack;

    public override ScreenType Type => ScreenType.Fight;
    public override bool AllowsShowingQueuedPopups => false;
    public override ACommand? AfterCloseClickedAction => GetAfterCloseAction();

    public int CurrentFightIdx
    {
        get => currentFightIdx;
        set
        {
            currentFightIdx = value;
            fightNumberText.SetValues($"{value + 1}");
        }
    }

    public int CurrentRoundIdx
    {
        get => currentRoundIdx;
        set
        {
            currentRoundIdx = value;
            roundNumberText.Text = $"{value + 1}";
        }
    }

    public long PlayerStartLife { get => leftPanel.StartLife; set => leftPanel.StartLife = value; }
    public long PlayerTargetLife { get => leftPanel.TargetLife; set => leftPanel.TargetLife = value; }
    public long EnemyStartLife { get => rightPanel.StartLife; set => rightPanel.StartLife = value; }
    public long EnemyTargetLife { get => rightPanel.TargetLife; set => rightPanel.TargetLife = value; }

    FightStatusEffectAnimator[] statusEffectAnimators => field ??= [controller.LeftSide.statusAnimator, controller.RightSide.statusAnimator];
    FighterBody leftBody => controller.LeftSide.body;
    FighterBody rightBody => controller.RightSide.body;

    Battle? CurrentBattle => GameModelManager.CurrentGameModel.Battles.CurrentBattle;
    PostponedResponses Held => GameModel.PostponedResponses;
    bool IsGroupFight => Properties.FightType is FightType.Battle or FightType.Raid or FightType.GuildPortal or FightType.GuildTournamentRaid;

    // ---- opening

    public override ContentIdentifier[] PreloadList
    {
        get
        {
            if (CurrentBattle is not { } battle || battle.GetFight(currentFightIdx) is not { } fight) return [];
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
        CurrentFightIdx = 0;
        if (CurrentBattle is not { } battle) Log.Error("Fight screen: battle is null, can't open screen!");
        else if (battle.GetFight(currentFightIdx) == null) Log.Error($"Fight screen: fight[{currentFightIdx}] is null, can't open screen!");
        else
        {
            OnLoadedData();
            return;
        }
        // Nothing may stay held for a replay that never comes.
        Held.ClearPostponedMessageTypes(true);
        new OpenTownCommand().Execute();
    }

    public override void OnStartScreen()
    {
        if (!GameModel.Settings.SaveSpeed) GameModel.Settings.FightSpeed = controller.GetFightSpeed(0);
    }

    public override void OnOpenScreen()
    {
        playerLevelOnOpen = GameModel.Players.Own.Level;
        leftPanel.ShownID = rightPanel.ShownID = 0;
        if (CurrentBattle is not { } battle)
        {
            ReportMissingBattle();
            return;
        }
        battleEnded = hasWaitedForWayBack = false;
        controller.GameModel = GameModel;
        foreach (var panel in (ReadOnlySpan<FighterPanel>)[leftPanel, rightPanel])
        {
            panel.unitPicture.Sprite = SpriteProvider.DefaultSprite;
            panel.unitBackground.Sprite = SpriteProvider.PortraitGlowSprite;
            panel.portrait.ParentScreenType = ScreenType.Fight;
            panel.portrait.ImagesEnabled = false;
        }
        roundDataText.Object.Active = DebugPanel.IsEnabled;
        resultComponent.Hide();
        SetBackground();
        StopAnimationsAndFx();
        SetupSaveToggle(battle);
        ShowBoards(true);
        bottomPanel.Active = resultStats.Object.Active = okContainer.Active = false;
        skipBattleButton.Object.Active = speedButton.Object.Active = true;
        skipFightButton.Object.Active = fightNumberPlate.Active = battle.FightAmount > 1;
        Device.KeepsAwake = true;
        OnStartScreen();
        speedButton.SetSelectionOption(controller.GetFightSpeedTier(GameModel.Settings.FightSpeed));
        keepMessagesPostponed = Properties.FightType == FightType.Expeditions && GameModel.Expeditions.IsLastCrossroad;
    }

    void ReportMissingBattle()
    {
        string held = string.Concat(Held.PostponedMessageTypes.Select(type => type + "\n"));
        Held.ClearPostponedMessageTypes(true);
        new OpenDialogAction(new() { Title = "Missing Fight Data", Message = held, ForceShowCancelButton = true, OKAction = OnCloseClicked },
            PopupType.Automatic, hideChat: false).Execute();
    }

    void SetupSaveToggle(Battle battle)
    {
        saveFightToggle.Object.Active = !Properties.IsReplay && !battle.IsTimeMachineBattle
            && battle.FightType is not (FightType.PVP or FightType.GuildPortal or FightType.FortAttack
            or FightType.FortDefend or FightType.Underworld or FightType.GuildPet or FightType.FortDefendNoRevenge or FightType.Expeditions);
        saveFightToggle.IsOn = !Properties.IsReplay && battle.Won && battle.FightType.IsDungeonFight();
    }

    public override void RegisterEvents()
    {
        controller.PlayerDamagedAction += ShakePlayerPortraitOnDamge;
        controller.OnActionsEnded += OnRoundActionsEnded;
        EventBus.Instance.OnPreLogoutEvent += OnPreLogout;
    }

    public override void UnregisterEvents()
    {
        controller.PlayerDamagedAction -= ShakePlayerPortraitOnDamge;
        controller.OnActionsEnded -= OnRoundActionsEnded;
        EventBus.Instance.OnPreLogoutEvent -= OnPreLogout;
    }

    /// <summary>The sound of the screen before goes on.</summary>
    public override void OnAfterOpenedScreen()
    {
        Layout.Rebuild(buttonsContainer);
        StartBattle();
    }

    // ---- every frame

    protected override void OnUpdate()
    {
        if (!Visible || CurrentBattle == null) return;
        leftPanel.UpdateLifeBar(GameModel.Settings.FightSpeed, battleEnded);
        rightPanel.UpdateLifeBar(GameModel.Settings.FightSpeed, battleEnded);
        HandleInput();
    }

    protected override ReturnKey ReturnKey => CurrentBattle?.LastFight?.FightType == FightType.GuildTournament ? ReturnKey.Pressed : ReturnKey.Released;

    protected override void OnReturn()
    {
        if (okContainer.Active) OnCloseClicked();
        else
        {
            StopAnimationsAndFx();
            EndBattle(wasSkipped: true);
        }
    }

    void ShakePlayerPortraitOnDamge(bool isLeft, long damage, bool isCritical)
    {
        var panel = isLeft ? leftPanel : rightPanel;
        float share = panel.MaxLife > 0 ? MathF.Abs(damage) / panel.MaxLife : 1;
        float strength = share < 0.2f ? 0.5f : 2.5f * MathF.Min(share, 0.6f);
        panel.portraitShake.StartShake(isCritical ? strength * 1.5f : strength);
    }

    void OnSpeedSelected(int tier) => controller.OnSpeedTierChanged(tier);

    // ---- leaving

    ACommand GetAfterCloseAction() => FightScreenHelper.GetAfterCloseAction(GameModelManager.CurrentGameModel, Properties.IsReplay,
        Properties.FightOrigin, Properties.FightType,
        Properties.DungeonType, Properties.Level, Properties.IsShadow,
        hasPendingLevelUp: playerLevelOnOpen < GameModelManager.CurrentGameModel.Players.Own.Level) ?? new OpenTownCommand();

    public override void OnCloseClicked()
    {
        if (saveFightToggle.Object.Active && saveFightToggle.IsOn) new SaveLastFightCommand().Execute();
        okButton.Interactable = false;
        // The way back failed once: the town is always there.
        if (hasWaitedForWayBack) new OpenTownCommand().Execute();
        else GetAfterCloseAction().Execute();
        Run(OfferAnotherWayOut());
    }

    /// <summary>The next screen may never come: its answer is lost, or it cannot open.</summary>
    IEnumerable<Wait> OfferAnotherWayOut()
    {
        const double patience = 4;
        yield return Wait.RealSeconds(patience);
        okButton.Interactable = hasWaitedForWayBack = true;
    }

    bool IsOpeningExpeditionsOrCircusBossResultScreen()
    {
        var next = screenManager.OpeningScreen;
        return next == ScreenType.ExpeditionsResult && Properties.FightType == FightType.Expeditions && GameModel.Expeditions.IsLastCrossroad
            || next == ScreenType.CircusBossReward && Properties.FightType == FightType.CircusBoss;
    }

    public override void OnCloseScreen()
    {
        FtaPanel.CloseIfOpen();
        StopAnimationsAndFx();
        if (GameModel.Settings.SaveSpeed) GameModel.Settings.SaveGameplaySettings();
        bool isResultNext = IsOpeningExpeditionsOrCircusBossResultScreen();
        Release("ownplayersave", "resources", "circustrashreward");
        if (!isResultNext) Release("achievement", "unlockfeature");
        if (!playerIsLoggingOut && !isResultNext) ShowWhatWasReached();
        background.Sprite = null;
        BgOverlayProvider.ClearOverlay(overlayContainer);
        foreach (var panel in (ReadOnlySpan<FighterPanel>)[leftPanel, rightPanel]) panel.ClearUnits();
        foreach (var animator in statusEffectAnimators) animator.Reset();
        Device.KeepsAwake = false;
        ReportDungeonProgress();
    }

    void ShowWhatWasReached()
    {
        var own = GameModel.Players.Own;
        if (playerLevelOnOpen > 0 && playerLevelOnOpen < own.Level)
        {
            playerLevelOnOpen = -1;
            var source = screenManager.CurrentDialogType != ScreenType.None ? screenManager.CurrentDialogType : screenManager.CurrentScreenType;
            new OpenPlayerLevelUpCommand(new() { SourceScreenType = source }) { ForceOpen = true }.Execute();
        }
        else if (OpenFeatureUnlockedCommand.TryCreate(own.FeatureUnlocks, GameModel, out var unlocked)) unlocked.Execute();
    }

    void Release(params ReadOnlySpan<string> messageTypes)
    {
        foreach (string type in messageTypes) Held.RemovePostponedMessageType(type, true);
    }

    void ReportDungeonProgress()
    {
        if (Properties.IsReplay || Properties.FightType is not (FightType.ClassicDungeon or FightType.Shadow) || CurrentBattle is not { } battle) return;
        string world = Properties.IsShadow ? "shadow" : "light", level = (Properties.Level - 1).ToString(CultureInfo.InvariantCulture);
        if (battle.Won) VQAnalytics.NewProgressionCompleteEvent(world, $"{Properties.DungeonType}", level, GameModel.Players.Own.Level);
        else VQAnalytics.NewProgressionFailEvent(world, $"{Properties.DungeonType}", level, GameModel.Players.Own.Level);
    }

    void OnPreLogout(Player player) => playerIsLoggingOut = true;

    public override void OnPlayerLogout()
    {
        playerIsLoggingOut = false;
        base.OnPlayerLogout();
    }
}
