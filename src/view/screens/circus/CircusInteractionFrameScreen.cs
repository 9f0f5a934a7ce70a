/*
 * Runs the ring, where currentState decides whose monster, levels, rewards and price are shown.
 * OnOpenScreen draws everything behind the curtains and OnAfterOpenedScreen opens them. Later
 * changes of the circus or the resources arrive through UpdateData, while OnUpdate keeps the
 * countdown going and notices the end of the circus. A fight goes from OnFightButtonClicked
 * through a request to the replay, and IsFighting blocks redraws and switches in between.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The ring: the artist who is on or the director, what beating him brings, and the button that begins the fight.</summary>
public sealed partial class CircusInteractionFrameScreen : AVQScreen<CircusScreenProperties>
{
    /// <summary>The replay of the fight releases them.</summary>
    static readonly string[] results = ["ownplayersave", "resources", "achievement", "unlockfeature", "circustrashreward"];

    [Bound] Image circusFrameImage = null!;
    [Bound] Image innerContentBackgroundImage = null!;
    [Bound] Image headerBackgroundImage = null!;
    [Bound] Image progressBarImage = null!;
    [Bound] LocaText titleText = null!;
    [Bound] LocaText resetDescriptionText = null!;
    [Bound] CircusMonsterView monsterView = null!;
    [Bound] CircusPlaybill playbill = null!;
    [Bound] CircusCounters counters = null!;
    [Bound] List<RewardEntry> monsterRewards = [];
    [Bound] KestroButton fightButton = null!;
    [Bound] LocaText fightButtonText = null!;
    /// <summary>Everything that gives way to <see cref="infoBox"/> when the circus has closed.</summary>
    [Bound] List<SceneObject> performance = [];
    [Bound] SceneObject infoBox = null!;

    /// <summary>
    /// Taken from Properties on opening and changed afterwards by SwitchState, so it can differ
    /// from Properties.State.
    /// </summary>
    CircusScreenState currentState;
    /// <summary>
    /// The first two outlast the closing of the screen and are reset at logout, which keeps the
    /// introduction from coming back; waitForFightScreen is cleared by the next opening.
    /// </summary>
    bool wasTutorialDialogOpened, hasAlreadyFight, waitForFightScreen;

    public override ScreenType Type => ScreenType.CircusInteractionFrame;
    public override NavigationSection NavigationSection => CircusHelper.SectionOf(currentState);
    public override string AmbientSound => CircusHelper.Ambient;
    public override float AmbientVolumeFactor => CircusHelper.AmbientVolume;
    protected override ReturnKey ReturnKey => ReturnKey.Pressed;

    /// <summary>
    /// Both monsters are loaded, whichever is shown first, because the rope can bring in the other.
    /// A FaceId of -1 is left out, and other negative ones are loaded by their absolute value, as
    /// CircusMonsterView shows them.
    /// </summary>
    public override ContentIdentifier[] PreloadList =>
    [
        ElementalSprites.GetContentIdentifier(), ContentIdentifierHelper.GetCircusBackgroundSprites(), ContentIdentifierHelper.GetCircusInteractionSprites(),
        ContentIdentifierHelper.GetCircusMonsterBackgroundSprites(), ContentIdentifierHelper.GetCircusRewardSprites(),
        .. from monster in new[] { Circus.CurrentCircusTrashEnemy, Circus.CurrentCircusBossEnemy }
           where Circus.IsActive && monster is { FaceId: not -1 }
           select MonsterSprites.GetIdentifier(Math.Abs(monster.FaceId)),
    ];

    Circus Circus => GameModel.Circus;
    bool IsBoss => currentState == CircusScreenState.Boss;
    bool IsAnimated => GameModel.Settings.EventAnimations;
    CircusCurrentEnemyData? Monster => IsBoss ? Circus.CurrentCircusBossEnemy : Circus.CurrentCircusTrashEnemy;
    /// <summary>
    /// The boss costs a super ticket even when there is none left, which disables the button. For
    /// an artist it falls back from tickets to mushrooms: with 0 tickets and 3 mushrooms the price
    /// is one mushroom.
    /// </summary>
    CircusCurrency UsedCurrency => IsBoss ? CircusCurrency.SuperTicket : Circus.Tickets > 0 ? CircusCurrency.Ticket : CircusCurrency.Mushroom;

    /// <summary>From the click until the replay opens; the ring must not give its outcome away.</summary>
    bool IsFighting => fightButton.Locked || waitForFightScreen;

    // ---- opening and closing

    public override void RegisterEvents()
    {
        Follow(Circus, UpdateData);
        Follow(GameModel.Ressources, UpdateData);
    }

    public override void OnOpenScreen()
    {
        currentState = Properties.State;
        waitForFightScreen = false;
        resetDescriptionText.SetTextIDs("circus_day", "daily_event_reset");
        ShowPhase();
        SetupUI();
        if (!Circus.IsActive) return;
        ShowMonster();
        ShowCountdown();
        counters.Show(countUp: IsAnimated);
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        if (!Circus.IsActive) return;
        // Comes before OpenCurtains, which chooses how to open by whether a dialog is up.
        ExplainToNewcomer();
        OpenCurtains();
    }

    void ExplainToNewcomer()
    {
        if (wasTutorialDialogOpened || hasAlreadyFight) return;
        // Holds only for a player who has joined, has no points at all and still faces the first
        // artist; a missing artist fails the pattern too.
        if (Circus is not { Joined: true, RankingPointsDaily: 0, RankingPointsTotal: 0, CurrentCircusTrashEnemy.EnemyCurrentRank: 1 }) return;
        wasTutorialDialogOpened = true;
        new OpenInfoCommand(InfoType.Circus, PopupType.UserTriggered, expandedTab: 0).Execute();
    }

    public override void OnPlayerLogout() => wasTutorialDialogOpened = hasAlreadyFight = false;

    public override void UpdateNavigation()
    {
        // In landscape the ring stands beside the ranking, so it leaves the navigation alone
        // there.
        if (ScreenManager.IsPortrait) base.UpdateNavigation();
    }

    // ---- what is shown

    void ShowPhase()
    {
        foreach (var part in performance) part.Active = Circus.IsActive;
        ropeButton.Object.Active = Circus.IsActive && !ScreenManager.IsPortrait;
        infoBox.Active = !Circus.IsActive;
        if (!Circus.IsActive) CloseForGood();
    }

    /// <summary>A round that ended in a fight whose answer was lost leads on to the choice.</summary>
    void UpdateData()
    {
        // While a fight is under way even the counters stay as they are, since a new amount could
        // betray the result.
        if (IsFighting || !Circus.IsActive) return;
        if (CircusHelper.AwaitsChoice(Circus) is { } state) new OpenCircusSelectionModeScreenCommand(state).Execute();
        counters.Show(countUp: IsAnimated);
        // currentState already names the next monster while the curtains are still closing, so
        // drawing now would change the ring in full view. EndSwitch draws it with the newest data.
        if (isSwitchBlocked) return;
        SetupUI();
        ShowMonster();
    }

    /// <summary>
    /// The scenery comes before the check because the closed curtains need their sprites even when
    /// the circus is over. The monster itself is not drawn here; callers follow up with
    /// ShowMonster.
    /// </summary>
    void SetupUI()
    {
        ShowScenery();
        if (!Circus.IsActive) return;
        titleText.TextID = IsBoss ? "circus_boss_interaction_title" : CircusHelper.GetCircusHeaderTrashTitleTextID(Circus.Type);
        if (IsBoss) monsterView.ShowLevels(Circus.CurrentBossMonsterMultiplierLevel, Circus.CurrentBossLootLevel);
        else monsterView.ShowLevels(Circus.CurrentTrashMonsterMultiplierLevel, Circus.CurrentTrashLootLevel);
        playbill.Show(Circus, IsBoss);
        // The empty list hides the reward slots for the boss, whose rewards the playbill shows.
        ShowRewards(IsBoss ? [] : [.. Circus.TrashRewards.Select(reward => new Reward(reward.Key, reward.Value))]);
        SetupFightButton();
    }

    void ShowScenery()
    {
        var parts = ContentManager.GetContent<CircusInteractionSprites>(ContentIdentifierHelper.GetCircusInteractionSprites());
        var lights = ContentManager.GetContent<CircusMonsterBackgroundSprites>(ContentIdentifierHelper.GetCircusMonsterBackgroundSprites());
        var tent = ContentManager.GetContent<CircusBackgroundSprites>(ContentIdentifierHelper.GetCircusBackgroundSprites());
        circusFrameImage.Sprite = tent?.CircusBackgroundRight;
        innerContentBackgroundImage.Sprite = IsBoss ? lights?.CircusBossBackground : lights?.CircusMonsterBackground;
        headerBackgroundImage.Sprite = IsBoss ? parts?.HeaderOverlay02 : parts?.HeaderOverlay01;
        circusCurtains.DoorLeft.Sprite = parts?.Curtain01;
        circusCurtains.DoorRight.Sprite = parts?.Curtain02;
        ropeButton.Image!.Sprite = parts?.Rope;
        progressBarImage.Sprite = parts?.ProgressBoard;
        // The icon is that of the ticket used on the other side, where the rope leads.
        ropeIcon.Sprite = IsBoss ? IconProvider.CircusTicket : IconProvider.CircusSuperTicket;
    }

    void ShowMonster()
    {
        if (Monster is { } monster) monsterView.ShowMonster(monster);
    }

    /// <summary>
    /// Slots without a reward are hidden, and rewards beyond the last slot are not shown: two
    /// rewards in three slots leave the third inactive.
    /// </summary>
    void ShowRewards(Reward[] rewards)
    {
        foreach (var (index, slot) in monsterRewards.Index())
        {
            slot.Object.Active = index < rewards.Length;
            if (!slot.Object.Active) continue;
            RewardHelper.SetupReward(rewards[index], slot.Image, slot.AmountText, shortText: true);
            CircusHelper.SetRewardTooltip(slot.Tooltip!, rewards[index]);
        }
    }

    void SetupFightButton()
    {
        // The ticket case can always be paid, because UsedCurrency yields Ticket only while
        // Tickets is above 0.
        var (cost, canPay) = UsedCurrency switch
        {
            CircusCurrency.SuperTicket => (ResourceLocaHelper.LocalizeCircusSuperTicketCost(1), Circus.SuperTickets > 0),
            CircusCurrency.Mushroom => (ResourceLocaHelper.ToMushroomCost(1), GameModel.Ressources.Mushrooms > 0),
            _ => (ResourceLocaHelper.LocalizeCircusTicketCost(1), true),
        };
        fightButton.ShowCost(costsMushrooms: UsedCurrency == CircusCurrency.Mushroom);
        fightButton.Interactable = canPay;
        // RemoveColor takes off the price's own colour first, so that the red of an unpayable
        // price shows.
        fightButtonText.ShowAsItIs($"{LocaProvider.Localize("fight_free")} ({(canPay ? cost.MakeWhite() : cost.RemoveColor().MakeRed())})");
    }

    /// <summary>
    /// The two inner lists belong to the two text IDs set in OnOpenScreen: the first text takes no
    /// values, the second the countdown. The IDs must therefore be set before.
    /// </summary>
    void ShowCountdown() =>
        resetDescriptionText.SetValues([[], [$"<b>{TimeLocaHelper.LocalizeCountdown(Circus.SecondsLeftDelevel).MakeYellow()}</b>"]]);

    protected override void OnUpdate()
    {
        HandleInput();
        // Catches the circus ending while the screen is open. ShowPhase activates infoBox, so this
        // branch runs once and not in every frame.
        if (Circus.IsActive) ShowCountdown();
        else if (!infoBox.Active) ShowPhase();
    }

    // ---- the fight

    protected override void OnReturn() => OnFightButtonClicked();

    public void OnFightButtonClicked()
    {
        // The return key also ends up here without touching the button, so Interactable has to be
        // checked again; it carries the result of the price check from SetupFightButton.
        if (!fightButton.Interactable || IsFighting || isSwitchBlocked || !Circus.IsActive || Monster is not { } monster) return;
        var type = IsBoss ? FightType.CircusBoss : FightType.CircusTrash;
        // Ranks count from 1 and the list from 0, so rank 3 reads index 2. A rank outside the list
        // gives false, as does the boss.
        Circus.HasCurrentFightGoldenTicket = !IsBoss && Circus.CircusTrashGoldenTickets.ElementAtOrDefault(monster.EnemyCurrentRank - 1);
        var replay = new OpenFightScreenCommand(type, isReplay: false, level: 0, DungeonType.None, isShadow: false) { UserTriggered = true };
        // The results named in HeldBack are kept until the replay, so that the model doesn't show
        // the outcome early.
        var request = new CircusStartBattleRequest(UsedCurrency == CircusCurrency.Mushroom, monster.FaceId, IsBoss) { HeldBack = results };
        // The replay also opens for a player who has left meanwhile, since only it hands over the results.
        request.ResponseAction = response =>
        {
            if (!response.Success) return;
            hasAlreadyFight = waitForFightScreen = true;
            replay.Execute();
        };
        // Redraws the ring after the answer, unless IsFighting still holds, as it does once a
        // successful answer has set waitForFightScreen.
        Send(fightButton, request, _ => UpdateData());
    }
}
