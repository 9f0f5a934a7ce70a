/*
 * Shows either the daily or the total ranking in one shared scroll list. The selected tab is the
 * source for everything: Shown gathers that tab's ranking, brackets, own rank and icon, and the
 * other methods read from it. ShowTab redraws the whole page, while arriving ranking data only
 * triggers Redraw. When points or the reset date change, ExpireOldRows discards the rows of both
 * rankings before SetupList uses them again.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>The poster with the day's ranking and that of the whole show. In landscape the ring stands beside it.</summary>
public sealed class CircusRankingScreen : AVQScreen<CircusScreenProperties>
{
    /// <summary>
    /// These numbers also go to the server in CircusPreviewRewardRequest, so they can't be
    /// reordered for the display alone.
    /// </summary>
    const int DailyRankingTabIndex = 0, TotalRankingTabIndex = 1;

    /// <param name="Word">Stands in the tab's text IDs.</param>
    sealed record Page(string Word, IRanking<EventRankItem> Ranking, List<EventBracket> Brackets, long OwnRank, int HighestBracketRank, Sprite ScoreIcon);

    [Bound] Image backgroundImage = null!;
    [Bound] TabController tabController = null!;
    [Bound] LocaText headerText = null!;
    [Bound] LocaText timeRemainingText = null!;
    [Bound] KestroScrollList playerList = null!;
    [Bound] EventBracketItem bracketItemTemplate = null!;
    [Bound] CenterIconText rewardButton = null!;
    [Bound] KestroInputField searchInput = null!;

    /// <summary>
    /// Created by the first SetupList and then reused; Redraw does nothing before that.
    /// </summary>
    EventScrollList? eventScrollList;
    (int DailyPoints, int TotalPoints, long DayEnd) standingOfRows;

    public override ScreenType Type => ScreenType.CircusRanking;
    public override NavigationSection NavigationSection => NavigationSection.CircusRanking;
    public override string AmbientSound => CircusHelper.Ambient;
    public override float AmbientVolumeFactor => CircusHelper.AmbientVolume;

    public override ContentIdentifier[] PreloadList =>
    [
        ContentIdentifierHelper.GetCircusBracketSprites(), ContentIdentifierHelper.GetCircusBackgroundSprites(),
        ContentIdentifierHelper.GetEventRankingSprites(),
    ];

    static EventBracketSprites BracketSprites => ContentManager.GetContent<EventBracketSprites>(ContentIdentifierHelper.GetCircusBracketSprites())!;
    Circus Circus => GameModel.Circus;
    bool IsTotal => tabController.Tab == TotalRankingTabIndex;
    EventBracket? OwnBracket => Circus.GetBracketOfRank(Shown.Brackets, Shown.OwnRank);

    /// <summary>
    /// Builds a new Page at every reading, from the tab and model of that moment. Code that must
    /// stay with one tab keeps the page in a local variable.
    /// </summary>
    Page Shown => IsTotal
        ? new("total", GameModel.Ranking.CircusTotal, Circus.TotalBrackets, Circus.OwnTotalRank, Circus.HighestTotalBracketRank,
            IconProvider.CircusRankingPoint)
        : new("daily", GameModel.Ranking.CircusDaily, Circus.DailyBrackets, Circus.OwnDailyRank, Circus.HighestDailyBracketRank,
            IconProvider.CircusRankingDailyPoint);

    public override void OpenSubscreens()
    {
        if (ScreenManager.IsPortrait) return;
        // The ring knows only artists and boss, so a state of Ranking opens it with the artists.
        var state = Properties.State == CircusScreenState.Ranking ? CircusScreenState.Trash : Properties.State;
        OpenSubscreen(ScreenType.CircusInteractionFrame, new CircusScreenProperties(state), ScreenPosition.Right);
    }

    public override void RegisterEvents()
    {
        Follow(GameModel.Ranking.CircusDaily, Redraw);
        Follow(GameModel.Ranking.CircusTotal, Redraw);
        Follow(Circus, OnCircusChanged);
        FollowSearch(searchInput, OnSearchClicked);
    }

    public override void OnOpenScreen()
    {
        backgroundImage.Sprite = ContentManager.GetContent<CircusBackgroundSprites>(ContentIdentifierHelper.GetCircusBackgroundSprites())?.CircusBackgroundLeft;
        // Has to be empty before OpenDailyRanking, whose search would otherwise look for the old
        // name instead of going to the player's own place.
        searchInput.Text = "";
        ExpireOldRows();
        OpenDailyRanking();
    }

    void OnCircusChanged()
    {
        SetRewardButtonSprite();
        // Other changes of the circus, such as a new ticket, leave the list and its scroll
        // position alone.
        if (ExpireOldRows()) SetupList();
    }

    /// <summary>Rows that were fetched before a fight, or before the day ended, would show the points of then. Tells whether there were such.</summary>
    bool ExpireOldRows()
    {
        // A daily score going from 120 to 130 is enough to make the tuples differ. The new
        // standing is stored at once, so the next call returns false until something changes
        // again.
        var standing = (Circus.RankingPointsDaily, Circus.RankingPointsTotal, Circus.NextResetDate);
        if (standing == standingOfRows) return false;
        standingOfRows = standing;
        GameModel.Ranking.CircusDaily.Expire();
        GameModel.Ranking.CircusTotal.Expire();
        return true;
    }

    public void OpenDailyRanking() => ShowTab(DailyRankingTabIndex);

    public void OpenTotalRanking() => ShowTab(TotalRankingTabIndex);

    void ShowTab(int tab)
    {
        // Must come first, since Shown and IsTotal read the tab from the controller.
        tabController.SetTabWithoutNotify(tab);
        headerText.TextID = $"circus_ranking_{Shown.Word}_title";
        SetRewardButtonSprite();
        ShowCountdown();
        SetupList();
        OnSearchClicked();
    }

    void SetupList()
    {
        var page = Shown;
        eventScrollList ??= new(Circus, bracketItemTemplate, playerList);
        eventScrollList.SetupScrollList(page.Ranking, page.Brackets, page.OwnRank, page.HighestBracketRank, EventRankingHelper.Sprites,
            BracketSprites, page.ScoreIcon);
    }

    void Redraw() => eventScrollList?.ForceScrollListUpdate();

    void SetRewardButtonSprite() => EventRankingHelper.ShowCup(rewardButton, OwnBracket, BracketSprites);

    protected override void OnUpdate() => ShowCountdown();

    void ShowCountdown()
    {
        timeRemainingText.Object.Active = Circus.IsActive;
        // The total ranking runs until the circus ends, the daily one until the next daily reset.
        timeRemainingText.SetValues(TimeLocaHelper.LocalizeCountdown(IsTotal ? Circus.SecondsLeft : Circus.SecondsLeftDelevel));
    }

    /// <summary>An answer for the tab that was left meanwhile opens nothing.</summary>
    public void OnRewardClicked()
    {
        // Remembers the tab of the click, to be compared with the open one when the answer
        // arrives.
        int tab = tabController.Tab;
        Send(rewardButton.Get<KestroButton>()!, new CircusPreviewRewardRequest(tab), response =>
        {
            if (response is not { Success: true } || tab != tabController.Tab) return;
            EventRankingHelper.OpenRewards(BracketSprites, Shown.Brackets, OwnBracket,
                $"circus_ranking_reward_{Shown.Word}_title", $"circus_ranking_reward_{Shown.Word}_info");
        });
    }

    /// <summary>
    /// Serves the search field and also ShowTab, where an empty field brings the list to its
    /// starting position.
    /// </summary>
    public void OnSearchClicked()
    {
        Input.Selected = null;
        var page = Shown;
        string typed = searchInput.Text = searchInput.Text.Trim();
        // The entry may be returned at once or handed to ScrollTo later, so both ways end in the
        // same function, which ignores null.
        if (typed != "") ScrollTo(page.Ranking.SearchForEntry(typed, ScrollTo));
        else playerList.ScrollToIndex(page.OwnRank < page.Ranking.MaxRank ? 0 : (int)Math.Max(0, page.OwnRank - 1));

        void ScrollTo(EventRankItem? entry)
        {
            // A late result must not move a list that now belongs to the other tab or a hidden
            // screen. The rankings are compared because they stay the same objects, while Shown
            // makes a new Page each time.
            if (entry != null && Visible && Shown.Ranking == page.Ranking) playerList.ScrollToIndex((int)entry.Rank - 1);
        }
    }

    public void OnInputFieldDeselected(string text) => InputHandler.IgnoreKeysAfterSearch();
}
