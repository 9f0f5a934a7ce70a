/*
 * Asks the player to confirm a duel or the luring of a hero into the underworld, and sends the
 * fight. Each frame ChooseState works out whether the fight is free, costs a mushroom or may also
 * be paid with a video; texts are rebuilt only when that state changes. OK sends the matching
 * command. The video takes a longer way: a click marks it as meant for this opponent,
 * UpdateVideoSkip notices that it was watched, and RedeemVideo sends the fight. A duel closes the
 * dialog if the arena's opponents change meanwhile.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The opponent leans into the picture, and the player says whether he means it. In the arena impatience has its price.</summary>
public sealed class PvPPrefightScreen : AVQScreen<PvPPrefightScreenProperties>
{
    /// <summary>
    /// None holds only until the first choice after opening. Paid and PaidAndSkip both cost a
    /// mushroom on OK; the latter offers the video as well.
    /// </summary>
    enum UIState { None, Free, Paid, PaidAndSkip }

    [Bound] LocaText titleText = null!;
    [Bound] LocaText contentText = null!;
    [Bound] PersonView figure = null!;
    [Bound] PortraitComponent portrait = null!;
    [Bound] LocaText nameText = null!;
    [Bound] KestroText guildText = null!;
    [Bound] Image classImage = null!;
    [Bound] ToolTip enemyTooltip = null!;
    [Bound] KestroButton okButton = null!;
    [Bound] SceneObject findHeroButton = null!;
    [Bound] LocaText skipArenaVideoText = null!;
    [Bound] KestroButton skipArenaVideoButton = null!;

    readonly VideoClaim videoClaim = new();

    UIState currentState;
    /// <summary>
    /// The arena's reroll time at opening. A different value later means that the opponents have
    /// changed, or that a fight with a lost answer took place.
    /// </summary>
    long offeredUntil;
    /// <summary>
    /// The first is set once the question about videos has been answered and starts one as soon as
    /// it is ready. The second is set by the fight command and blocks OK from then on.
    /// </summary>
    bool autoPlaySkipVideoIfAvailable, waitForFightScreen;

    /// <summary>A video that was watched for another opponent pays for this one only when the player says so.</summary>
    bool isPaidByVideo;

    public override ScreenType Type => ScreenType.PvPPrefightDialog;
    public override ContentIdentifier[] PreloadList => [ContentIdentifierHelper.GetIdentifier(typeof(PlayerIconSprites))];

    /// <summary>
    /// None if the dialog was opened without the arena; then no figure has to step aside.
    /// </summary>
    static ArenaScreen? ArenaBelow => screenManager.GetScreen<ArenaScreen>(ScreenType.Arena);
    Player Enemy => Properties.Enemy;
    Arena Arena => GameModel.Arena;
    TV TV => GameModel.TV;
    bool IsDuel => Properties.FightType == FightType.PVP;
    bool HasWatchedVideo => TV.RewardedPlacement == PlacementType.SkipArena;
    bool ShowVideoSkipButton => DeviceInfo.IsMobile && GameModel is { Server.SkipAllowVideo: true, Settings.TVOn: true, Arena.CanSkipWithVideo: true };
    static bool IsFightUnderWay => ARequest.IsRequestInProgress("PlayerArenaFight") || ARequest.IsRequestInProgress("UnderworldAttack");

    UIState CurrentState
    {
        set
        {
            // The state is set every frame, so without this check all texts and pictures would be
            // rebuilt each time. It also means that the waiting time in the text stands still
            // while the state lasts.
            if (currentState == value) return;
            currentState = value;
            ShowTexts();
        }
    }

    // ---- opening and closing

    public override void RegisterEvents()
    {
        if (IsDuel) Follow(GameModel.RerollTimes, OnRerollTimesChanged);
    }

    public override void OnOpenScreen()
    {
        waitForFightScreen = autoPlaySkipVideoIfAvailable = isPaidByVideo = false;
        offeredUntil = GameModel.RerollTimes.ArenaEnemy;
        // Written to the field, past the setter, so that no texts are made for None. ChooseState
        // never picks None, so it then finds a change and draws the new enemy even if the last one
        // had the same state.
        currentState = UIState.None;
        ChooseState();
        if (!IsDuel) return;
        ArenaBelow?.BeginTalk(Enemy);
        videoClaim.Reset();
    }

    public override void OnCloseScreen() => ArenaBelow?.EndTalk();

    /// <summary>Others stand in the arena by now.</summary>
    void OnRerollTimesChanged()
    {
        if (GameModel.RerollTimes.ArenaEnemy != offeredUntil) CloseDialog();
    }

    // ---- what is asked

    void ChooseState()
    {
        // Luring counts as free here. For a duel the free try comes first, and only without one
        // does the video matter.
        CurrentState = !IsDuel || Arena.HasFreeTry ? UIState.Free : ShowVideoSkipButton ? UIState.PaidAndSkip : UIState.Paid;
        // A paid fight needs one mushroom. Because this is asked every frame, the button follows
        // the purse and any fight request under way.
        bool canPay = currentState == UIState.Free || GameModel.Ressources.Mushrooms >= 1;
        okButton.Interactable = canPay && !waitForFightScreen && !IsFightUnderWay;
    }

    void ShowTexts()
    {
        string name = RichText.Escape(Enemy.Name);
        string level = Enemy.Level.ToNumberString();
        findHeroButton.Active = Properties.FightType == FightType.Underworld;
        skipArenaVideoButton.Object.Active = IsDuel && ShowVideoSkipButton && currentState == UIState.PaidAndSkip;
        if (IsDuel) ShowDuel(name, level);
        else ShowLuring(name, level);

        enemyTooltip.UseText = true;
        // Attribute numbers run from 0 to 4, their text ids from 1 to 5.
        enemyTooltip.ToolTipTextID = string.Join('\n', Enumerable.Range(0, 5).Select(i =>
            $"{LocaProvider.Localize($"attribute_{i + 1}").WithColon()} {CalculatedStats.GetDisplayAttribute(Enemy, (AttributeType)i).ToNumberString()}"));
        figure.Show(Enemy, "ready");
        portrait.SetPlayer(Enemy, Type);
        nameText.SetValues(name, level);
        guildText.Text = Enemy.GuildName == "" ? "" : $"[{RichText.Escape(Enemy.GuildName)}]";
        classImage.Sprite = ContentManager.GetContent<PlayerIconSprites>()?.GetClassIconSprite(Enemy.Class, large: true);
    }

    void ShowDuel(string name, string level)
    {
        bool isFree = currentState == UIState.Free;
        string fightsLeft = (Arena.MaxDailyPVPFightsXP - Arena.XPPvPFightsToday).ToNumberString();
        titleText.TextID = "attack_player_arena_title";
        // The values must fit the text chosen below: three for a free fight, four for a paid one,
        // where the waiting time comes before the fights left. With 10 fights a day and 3 done, 7
        // are left.
        if (isFree) contentText.SetValues(name, level, fightsLeft);
        else contentText.SetValues(name, level, TimeLocaHelper.LocalizeArenaDuration(Arena.EstimatedPvPNextFreeFight), fightsLeft);
        contentText.TextID = currentState switch
        {
            UIState.Free => "attack_player_confirmation_text_free",
            UIState.Paid => "attack_player_confirmation_text_paid",
            _ => "attack_player_confirmation_text_skip",
        };
        string ok = LocaProvider.Localize("ok");
        // The price has to be put together here, so the label gets a finished text and no id.
        ShowOk("", isFree ? ok : $"{ok} ({ResourceLocaHelper.ToMushroomCost(1)})", isFree ? "accept" : "mushrooms");
    }

    void ShowLuring(string name, string level)
    {
        var underworld = GameModel.Underworld;
        titleText.TextID = "dungeon_pull_confirmation_title";
        contentText.SetValues(name, level, underworld.EnemyLevel.ToNumberString(), underworld.BattlesToday.ToNumberString(),
            underworld.HeroesLuredMax.ToNumberString());
        contentText.TextID = "dungeon_pull_confirmation_text";
        ShowOk("ok", "", "accept");
    }

    void ShowOk(string textID, string text, string look)
    {
        okButton.SetFace($"panel/button/{look}");
        // A button without a label still gets its look.
        if (okButton.Text is not { } label) return;
        label.TextID = textID;
        // Only written when there is no id, so that it does not replace the localized text.
        if (textID == "") label.Text = text;
    }

    // ---- every frame

    protected override void OnUpdate()
    {
        HandleInput();
        // Input may just have closed the dialog, and then there is nothing left to choose.
        if (!Visible) return;
        ChooseState();
        if (IsDuel && skipArenaVideoButton.Object.Active) UpdateVideoSkip();
    }

    protected override ReturnKey ReturnKey => ReturnKey.Pressed;
    protected override void OnReturn() => OnOkClicked();

    // ---- what the player decides

    public void OnOkClicked()
    {
        // The return key comes this way too, so it obeys the same locks as the button. Before the
        // first choice of a state a duel has no command.
        if (!waitForFightScreen && okButton.Interactable && GetOkCommand() is { } command) Send(okButton, command);
    }

    /// <summary>None before the first look at the arena's clock.</summary>
    public ACommand? GetOkCommand() => Properties.FightType == FightType.Underworld ? new LurePlayerCommand(Enemy, ShowFight())
        : currentState == UIState.None ? null
        : new FightPlayerCommand(Enemy, currentState == UIState.Free ? SkipFlag.None : SkipFlag.Paid, ShowFight(), _ => waitForFightScreen = true);

    OpenFightScreenCommand ShowFight() => new(Properties.FightType, Properties.FightOrigin) { UserTriggered = true };

    public void OnRankingClicked()
    {
        // Only the underworld has this way to the ranking, which opens at the enemy's rank.
        if (Properties.FightType == FightType.Underworld) new OpenRankingCommand(RankingType.Heroes, (int)Enemy.HeroRank, showLureButton: true).Execute();
    }

    // ---- a video instead of the mushroom

    public void OnSkipVideoClicked()
    {
        if (!TV.CanShowVideo())
        {
            // The click is remembered by the callback, and UpdateVideoSkip plays the video in a
            // later frame.
            new AskForVideoPermissionCommand(() => autoPlaySkipVideoIfAvailable = true).Execute();
            return;
        }
        // Marks the video as meant for this opponent. If one has already been watched, none is
        // shown and the next update redeems it.
        isPaidByVideo = true;
        if (!HasWatchedVideo) new ShowVideoCommand(PlacementType.SkipArena).Execute();
    }

    void UpdateVideoSkip()
    {
        bool hasVideo = HasWatchedVideo || TV.HasVideo();
        bool isAllowed = TV.CanShowVideo();
        // Both are needed: a video watched earlier is not spent until the player clicks for this
        // opponent.
        bool isRedeeming = HasWatchedVideo && isPaidByVideo;
        skipArenaVideoText.TextID = isRedeeming ? "" : "ok";
        if (isRedeeming)
        {
            skipArenaVideoText.Text = "...";
            RedeemVideo();
            // Keeps the automatic start below from running while a video is being redeemed.
            hasVideo = false;
        }
        // Stays clickable while videos are not allowed, because the click is what leads to the
        // question for permission.
        skipArenaVideoButton.Interactable = !autoPlaySkipVideoIfAvailable && (hasVideo || !isAllowed);
        if (!autoPlaySkipVideoIfAvailable || !hasVideo || !isAllowed || !GameModel.Settings.TVOn) return;
        // Permission is certain at this point, so the click goes on to the video and does not ask
        // again. Clearing the flag afterwards limits the automatic start to one.
        OnSkipVideoClicked();
        autoPlaySkipVideoIfAvailable = false;
    }

    void RedeemVideo()
    {
        // Reached every frame while a watched video is waiting. A running fight request or a
        // refused claim ends the attempt, and a later frame tries again.
        if (IsFightUnderWay || !videoClaim.TryBegin()) return;
        new FightPlayerCommand(Enemy, SkipFlag.VideoAd, ShowFight(), _ => waitForFightScreen = true) { Ended = EndVideoFight }.Execute();
    }

    /// <summary>A fight whose answer was lost has counted all the same; the player learns where to see it.</summary>
    void EndVideoFight(Response? response)
    {
        // Worked out before End gets the response, as it depends on what the claim knew until
        // then. With no answer, a changed reroll time shows that the fight took place; with a
        // refusal, an earlier unanswered try does.
        bool wasFoughtUnseen = response == null ? GameModel.RerollTimes.ArenaEnemy != offeredUntil : videoClaim.WasUnanswered && !response.Success;
        videoClaim.End(response);
        if (wasFoughtUnseen) new OpenDialogAction(new() { TitelTextID = "error_request_timeout_title", ContentTextID = "arena_fight_unseen_text" }).Execute();
    }
}
