namespace KestroGames.Varnquist.View.Screens;

/// <summary>The porter's key board: all guilds by rank, or the own one's members. In landscape the lift stands beside it.</summary>
public sealed class GuildTournamentRankingScreen : AVQScreen<GuildTournamentScreenProperties>
{
    const int GuildsTab = 0, OwnGuildTab = 1;

    [Bound] TabController tabController = null!;
    [Bound] LocaText timeRemainingText = null!;
    [Bound] KestroScrollList guildList = null!;
    [Bound] EventBracketItem bracketItemTemplate = null!;
    [Bound] KestroInputField guildSearchInput = null!;
    [Bound] KestroButton rewardButton = null!;
    [Bound] OwnGuildStanding ownGuild = null!;
    [Bound] DailyChestSection dailySection = null!;

    EventScrollList? guildEventScrollList;
    (bool IsActive, long Rank, long Points, int GuildPointsToday) standingOfRows;

    public override ScreenType Type => ScreenType.GuildTournamentRanking;
    public override NavigationSection NavigationSection => NavigationSection.GuildTournamentRanking;
    public override string AmbientSound => LiftHelper.Ambient;
    public override float AmbientVolumeFactor => LiftHelper.AmbientVolume;

    public override ContentIdentifier[] PreloadList =>
        [ContentIdentifierHelper.GetGTBracketSprites(), ContentIdentifierHelper.GetEventRankingSprites(), ContentIdentifierHelper.GetGTDailyRewardSprites()];

    static EventBracketSprites BracketSprites => ContentManager.GetContent<EventBracketSprites>(ContentIdentifierHelper.GetGTBracketSprites())!;
    GuildTournament Tournament => GameModel.GuildTournament;
    GuildTournamentRanking Ranking => GameModel.Ranking.GuildTournament;
    EventBracket? OwnBracket => Tournament.GetBracketOfRank(Tournament.Rank);

    public override void OpenSubscreens()
    {
        if (!ScreenManager.IsPortrait) OpenSubscreen(ScreenType.GuildTournamentInteractionFrame, Properties, ScreenPosition.Right);
    }

    public override void RegisterEvents()
    {
        Follow(Tournament, OnTournamentChanged);
        Follow(Ranking, OnRankingChanged);
        FollowSearch(guildSearchInput, OnSearchClicked);
    }

    public override void OnOpenScreen()
    {
        bool hasOwnTab = Tournament.IsActive ? GameModel.Guilds.HasOwnGuild : Tournament.Rank > 0;
        tabController.SetTabInteractable(OwnGuildTab, hasOwnTab);
        guildSearchInput.Text = Properties.ShowGuild;
        ExpireOldRows();
        if (hasOwnTab && Properties.ShowGuild == "") OnOwnGuildClicked();
        else OnGuildsClicked();
        OnLateUpdate();
    }

    /// <summary>From the upright menu.</summary>
    public void OnButtomButton(GuildTournamentScreenState newState)
    {
        Properties.State = newState;
        if (ScreenManager.IsPortrait) LiftHelper.Open(ScreenType.GuildTournamentInteractionFrame, Properties);
        else GetSubScreen<GuildTournamentInteractionFrameScreen>(ScreenType.GuildTournamentInteractionFrame)?.OnButtomButton(newState);
    }

    void OnTournamentChanged()
    {
        bool hasMoved = ExpireOldRows();
        if (tabController.Tab == OwnGuildTab)
        {
            if (hasMoved) ownGuild.Refresh();
            dailySection.Show();
        }
        else if (hasMoved) SetupGuildsList();
    }

    /// <summary>There are more or fewer guilds than was thought.</summary>
    void OnRankingChanged()
    {
        if (tabController.Tab == GuildsTab) SetupGuildsList();
    }

    /// <summary>Rows that were fetched before the own guild moved on would show the points of then. Tells whether it has.</summary>
    bool ExpireOldRows()
    {
        var standing = (Tournament.IsActive, Tournament.Rank, Tournament.Points, Tournament.DailyGroupPoints);
        if (standing == standingOfRows) return false;
        standingOfRows = standing;
        Ranking.Expire();
        return true;
    }

    protected override void OnLateUpdate()
    {
        timeRemainingText.Object.Active = Tournament.SecondsLeft > 0;
        timeRemainingText.SetValues(LiftHelper.Countdown(Tournament.SecondsLeft));
        tabController.SetTabTextAlpha(OwnGuildTab, Tournament.CanClaimDailyReward ? 0.6f + 0.4f * MathF.Sin(5 * Time.Wave) : 1);
        if (Tournament.CanClaimDailyReward) GlintHelper.UpdateGlint(MaterialProvider.Glint);
    }

    public void OnOwnGuildClicked()
    {
        tabController.SetTabWithoutNotify(OwnGuildTab);
        guildSearchInput.Text = "";
        ownGuild.Open(Properties.ReachedNewLevel);
        dailySection.Show();
    }

    // ---- all guilds

    public void OnGuildsClicked()
    {
        tabController.SetTabWithoutNotify(GuildsTab);
        SetupGuildsList();
        OnSearchClicked();
    }

    void SetupGuildsList()
    {
        guildEventScrollList ??= new(Tournament, bracketItemTemplate, guildList) { OwnName = () => GameModel.Guilds.Own?.Name };
        guildEventScrollList.SetupScrollList(Ranking, Tournament.Brackets, Tournament.Rank, Tournament.HighestBracketRank, EventRankingHelper.Sprites,
            BracketSprites, IconProvider.GTRanking);
        rewardButton.Icon!.Sprite = BracketSprites.GetBracketIcon(OwnBracket?.Number ?? 0);
    }

    public void OnSearchClicked()
    {
        Input.Selected = null;
        string typed = guildSearchInput.Text = guildSearchInput.Text.Trim();
        if (typed != "") ScrollToRank(Ranking.SearchForEntry(typed, ScrollToRank));
        else guildList.ScrollToIndex(Tournament.Rank < Ranking.MaxRank ? 0 : (int)Math.Max(0, Tournament.Rank - 1));
    }

    void ScrollToRank(EventRankItem? entry)
    {
        if (entry != null) guildList.ScrollToIndex((int)entry.Rank - 1);
    }

    public void OnInputFieldDeselected(string text) => InputHandler.IgnoreKeysAfterSearch();

    public void OnRewardClicked() => Send(rewardButton, new GroupTournamentPreviewRequest(), response =>
    {
        if (response is { Success: true })
            EventRankingHelper.OpenRewards(BracketSprites, Tournament.Brackets, OwnBracket, "gt_reward_title", "gt_reward_info");
    });
}
