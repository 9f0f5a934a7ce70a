/*
 * Shows three rankings in one scroll list, and Shown gathers what differs between the tabs.
 * ShowTab hides the list and sends the request for the tab; only a successful answer leads to
 * ShowList, which sets the row template, fills the list and scrolls. Later changes of the
 * WorldBoss model refill a visible list through SetupList. Since answers can arrive after the
 * player has moved on, each callback checks that its tab or ranking is still the one on show.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The notice board of the siege: the own world's players, the fallen giants, and all worlds. In landscape the fight stands beside it.</summary>
public sealed class WBRankingScreen : AWbScreen
{
    const int WorldRankingTab = 0, FightResultTab = 1, InternationalTab = 2, FirstFights = 4, WorldsAround = 10;

    /// <param name="Word">Stands in the ID of the tab's headline.</param>
    sealed record Page(string Word, EventRankListItem Row, IRanking<EventRankItem> Ranking, List<EventBracket> Brackets, long OwnRank, long HighestRank,
        Sprite ScoreIcon);

    [Bound] Image background = null!;
    [Bound] SceneObject backgroundOverlay = null!;
    [Bound] TabController tabController = null!;
    [Bound] LocaText headlineText = null!;
    [Bound] LocaText timerText = null!;
    /// <summary>The timer, the search and the reward button, which the fights have none of.</summary>
    [Bound] List<SceneObject> rankingParts = [];
    [Bound] CenterIconText rewardButton = null!;
    [Bound] KestroScrollList scrollList = null!;
    [Bound] EventBracketItem bracketItemTemplate = null!;
    [Bound] EventRankListItem rankingTemplate = null!;
    [Bound] FightRankListItem fightResultTemplate = null!;
    [Bound] ServerRankListItem internationalTemplate = null!;
    [Bound] GuildTournamentRewardPreviewItem rewardTemplate = null!;
    [Bound] KestroInputField searchInput = null!;
    [Bound] SceneObject noFightsHint = null!;

    /// <summary>
    /// Made at the first SetupList and used again for all tabs.
    /// </summary>
    EventScrollList? eventScrollList;
    (long Medals, long Fights) standingOfRows;

    public override ScreenType Type => ScreenType.WorldBossRanking;
    public override NavigationSection NavigationSection => NavigationSection.WorldBossRanking;
    public override string AmbientSound => WbFightScreen.Ambient;

    public override ContentIdentifier[] PreloadList => [ContentIdentifierHelper.GetWorldBossBracketSprites(), ContentIdentifierHelper.GetEventRankingSprites()];

    static WBBracketSprites BracketSprites => ContentManager.GetContent<WBBracketSprites>(ContentIdentifierHelper.GetWorldBossBracketSprites())!;

    int Tab => tabController.Tab;
    /// <summary>
    /// Follows the tab and the model at each read. The fights have no brackets to find one in.
    /// </summary>
    EventBracket? OwnBracket => WorldBoss.GetBracketOfRank(Shown.Brackets, Shown.OwnRank);

    /// <summary>
    /// Built anew at each read, so a method that needs several matching values should take it once.
    /// The fights give 1 as the own rank, which makes an empty search scroll to the top. The
    /// worlds' highest rank is at least the number of brackets: 5 brackets and a highest rank of 3
    /// give 5.
    /// </summary>
    Page Shown => Tab switch
    {
        FightResultTab => new("fight", fightResultTemplate, WorldBoss.FightRanking, [], 1, WorldBoss.FightRanking.MaxRank, IconProvider.WorldBossIcon),
        InternationalTab => new("international", internationalTemplate, WorldBoss.InternationalRanking, WorldBoss.InternationalBrackets,
            WorldBoss.InternationalRank, Math.Max(WorldBoss.InternationalBrackets.Count, WorldBoss.HighestInternationalBracketRank),
            IconProvider.WorldBossIcon),
        _ => new("world", rankingTemplate, WorldBoss.WorldRanking, WorldBoss.WorldBrackets, WorldBoss.Rank, WorldBoss.HighestWorldBracketRank,
            IconProvider.WorldBossMedals),
    };

    ARequest RewardsRequest => Tab == InternationalTab ? new WorldBossPreviewInternationalRewardRequest() : new WorldBossPreviewWorldRewardRequest();

    public void SetBackground(Sprite? sprite) => background.Sprite = sprite;

    public void SetBackgroundOverlayActive(bool active) => backgroundOverlay.Active = active;

    public override void OpenSubscreens()
    {
        if (!ScreenManager.IsPortrait) new OpenWbFightAction().Execute();
    }

    public override void RegisterEvents()
    {
        Follow(WorldBoss, OnWorldBossChanged);
        FollowSearch(searchInput, OnSearchClicked);
    }

    public override void OnOpenScreen()
    {
        // In landscape the screen on the right plays its own.
        AutoPlayAmbientSound = ScreenManager.IsPortrait;
        ShowTab(WorldRankingTab);
    }

    protected override void OnUpdate()
    {
        timerText.Object.Active = WorldBoss.SecondsLeft >= 1;
        if (timerText.Object.Active) timerText.SetValues(TimeLocaHelper.LocalizeCountdown(WorldBoss.SecondsLeft));
        base.OnUpdate();
    }

    // ---- the tabs

    /// <summary>A tab whose list did not come asks for it again.</summary>
    public void OnTabClicked(int tab)
    {
        // The list is inactive from ShowTab until a successful answer, so a click on the current
        // tab counts only in that time.
        if (tab != Tab || !scrollList.Object.Active) ShowTab(tab);
    }

    void ShowTab(int tab)
    {
        // The tab comes first, because Shown, OwnBracket and RewardsRequest all read it.
        tabController.SetTabWithoutNotify(tab);
        headlineText.TextID = $"wb_ranking_{Shown.Word}_headline";
        foreach (var part in rankingParts) part.Active = tab != FightResultTab;
        // An inactive list also keeps OnWorldBossChanged from filling it before the answer is
        // here.
        scrollList.Object.Active = noFightsHint.Active = false;
        searchInput.Text = "";
        UpdateRewardButton();
        // The worlds need two requests. This one fetches the rows around the own world and has no
        // callback here; the list waits for the rewards request below.
        if (tab == InternationalTab)
            new WorldBossRankingInternationalRequest { Rank = WorldBoss.InternationalRank, HigherRanks = WorldsAround, LowerRanks = WorldsAround }.Execute();
        var request = tab == FightResultTab ? new WorldBossRankingFighterRequest { Rank = 1, HigherRanks = FirstFights } : RewardsRequest;
        request.ResponseAction = response =>
        {
            // An answer for a tab that was left is dropped, as it would show the list of the new
            // tab too early.
            if (response.Success && tab == Tab) ShowList();
        };
        request.Execute();
    }

    void ShowList()
    {
        // The list takes the room of the foot where there is none.
        Layout.Rebuild(Rect);
        // The template has to fit the tab before the list is filled. SetupList alone does not
        // change it, which is enough while the tab stays the same.
        scrollList.SetListItemTemplate(Shown.Row);
        SetupList();
        scrollList.Object.Active = true;
        // ShowTab emptied the search, so this scrolls to the own row, or to whatever was typed
        // while the answer was awaited.
        OnSearchClicked();
    }

    void SetupList()
    {
        var page = Shown;
        // Comes before the list is set up, so that it does not take over outdated rows.
        ExpireOldRows();
        noFightsHint.Active = Tab == FightResultTab && page.Ranking.MaxRank == 0;
        eventScrollList ??= new(WorldBoss, bracketItemTemplate, scrollList);
        eventScrollList.SetupScrollList(page.Ranking, page.Brackets, page.OwnRank, (int)page.HighestRank, EventRankingHelper.Sprites,
            BracketSprites, page.ScoreIcon);
    }

    /// <summary>New medals move the own row, and a fallen giant moves all others down.</summary>
    void ExpireOldRows()
    {
        // Compares with the standing at the last setup. If the fights went from 3 to 4 and the
        // medals stayed the same, only the fight ranking expires. The first standing is (0, 0), so
        // any medals or fights expire their ranking at the first setup.
        if (standingOfRows.Medals != WorldBoss.Medals) WorldBoss.WorldRanking.Expire();
        if (standingOfRows.Fights != WorldBoss.FightRanking.MaxRank) WorldBoss.FightRanking.Expire();
        standingOfRows = (WorldBoss.Medals, WorldBoss.FightRanking.MaxRank);
    }

    void OnWorldBossChanged()
    {
        // A hidden list is left alone, since ShowList sets it up in any case.
        if (scrollList.Object.Active) SetupList();
        UpdateRewardButton();
    }

    // ---- the rewards

    void UpdateRewardButton() => EventRankingHelper.ShowCup(rewardButton, OwnBracket, BracketSprites);

    /// <summary>An answer for the tab that was left meanwhile opens nothing.</summary>
    public void OnRewardButtonClicked()
    {
        // Keeps the tab of the click, to compare it with the tab at the time of the answer.
        int tab = Tab;
        var isStillHere = OpeningRequests.WatchPlace();
        Send(rewardButton.Get<KestroButton>()!, RewardsRequest, response =>
        {
            if (response is not { Success: true } || tab != Tab || !isStillHere()) return;
            var (title, info, row) = tab == InternationalTab
                ? ("wb_reward_dialog_title", "wb_international_ranking_reward_info", rewardTemplate)
                : ("reward_dialog_title", "circus_ranking_reward_total_info", null);
            // Brackets and own bracket are read only now, with the answer in, and not at the
            // click.
            EventRankingHelper.OpenRewards(BracketSprites, Shown.Brackets, OwnBracket, title, info, row);
        });
    }

    // ---- the search

    /// <summary>Looks for a rank, a player or a world; without any, for the own row.</summary>
    public void OnSearchClicked()
    {
        Input.Selected = null;
        var page = Shown;
        string typed = searchInput.Text = searchInput.Text.Trim();
        // Ranks count from 1 and list places from 0: typing 7 scrolls to place 6. A number is
        // always taken as a rank, never as a world's number, and one below 1 or above MaxRank does
        // nothing. Other text goes to the ranking, which gets ScrollTo as a callback as well; a
        // null entry does not scroll.
        if (typed == "") scrollList.ScrollToIndex((int)Math.Max(0, page.OwnRank - 1));
        else if (!int.TryParse(typed, out int rank)) ScrollTo(page.Ranking.TryGetRank(NameInList(typed), ScrollTo, out var entry) ? entry : null);
        else if (rank >= 1 && rank <= page.Ranking.MaxRank) scrollList.ScrollToIndex(rank - 1);

        void ScrollTo(EventRankItem? found)
        {
            // The find may come late, so the list must still be visible and show the ranking that
            // was searched.
            if (found != null && Visible && Shown.Ranking == page.Ranking) scrollList.ScrollToIndex((int)found.Rank - 1);
        }
    }

    /// <summary>The list knows the worlds by their numbers. The player knows their short names, and those that it shows.</summary>
    string NameInList(string typed)
    {
        if (Tab != InternationalTab) return typed;
        var world = GameModel.Config.servers?.Find(one =>
            IsTyped(WorldSelectLocaHelper.GetShortWorldName(one.d, out _)) || IsTyped(WorldSelectLocaHelper.GetLocalizedWorldName(one.d)));
        // An unknown world is looked up as "0".
        return (world?.i ?? 0).ToDigits();

        bool IsTyped(string name) => typed.Equals(name, StringComparison.OrdinalIgnoreCase);
    }
}
