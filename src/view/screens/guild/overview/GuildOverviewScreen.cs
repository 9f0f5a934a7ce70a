/*
 * Shows a guild's arms, its six seals and its texts, and leaves the foot of the page to
 * guildInteraction. OnOpenScreen sets up what stays fixed while the charter is open, then calls
 * ShowGuild, which redraws the rest and runs again when GameModel.Guilds reports a change. The
 * member button opens the list as a dialog in portrait and as a subscreen on the left in
 * landscape, where the two screens stand side by side and share the button's icon.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>A guild's charter: arms, six figures, description and terms. Of another guild also what the player can do about it.</summary>
public sealed class GuildOverviewScreen : AGuildScreen<GuildScreenProperties>
{
    const int DescriptionTab = 0;

    [Bound] COAView view = null!;
    [Bound] SceneObject editArmsButton = null!;
    [Bound] SceneObject infoButton = null!;
    [Bound] GuildSeal rankSeal = null!;
    [Bound] GuildSeal membersSeal = null!;
    [Bound] GuildSeal knightsSeal = null!;
    [Bound] GuildSeal treasureSeal = null!;
    [Bound] GuildSeal instructorSeal = null!;
    [Bound] GuildSeal raidSeal = null!;
    [Bound] TabController tabController = null!;
    [Bound] GuildDescriptionAndRequirementTabView tabView = null!;
    [Bound] GuildOverviewInteraction guildInteraction = null!;

    public override ScreenType Type => ScreenType.GuildOverview;

    public override string AmbientSound => ScreenManager.IsPortrait ? ""
        : screenManager.IsOpen(ScreenType.HallOfFame) || screenManager.IsOpen(ScreenType.GlobalHallOfFame) ? "halloffame"
        : base.AmbientSound;

    /// <summary>
    /// The way back stored in the properties wins. The link source is asked only in portrait and
    /// only if there is no such way; for any other source no command follows.
    /// </summary>
    public override ACommand? AfterCloseClickedAction => Properties.LeadBack() ?? (ScreenManager.IsLandscape ? null : Properties.LinkSource switch
    {
        LinkSource.GuildHub => new OpenGuildCommand(GameModel.Guilds.Own, openGuildActions: true),
        LinkSource.HallOfFame => new OpenRankingForGuildCommand(Properties.Guild.Name, RankingType.Guilds, openIfGuildNotFound: false),
        _ => null,
    });

    /// <summary>Beside another screen the charter leaves that one's shortcuts alone, and its arrow keys.</summary>
    public override void SetKeyMappings()
    {
        if (!IsSubscreen) base.SetKeyMappings();
    }

    public override void RegisterEvents()
    {
        // The event is static and outlives this screen, so UnregisterEvents must remove the same
        // handler. Otherwise a closed charter would still be called.
        COAEditorScreen.COAChanged += view.SetCOA;
        Follow(GameModel.Guilds, ShowGuild);
    }

    public override void UnregisterEvents() => COAEditorScreen.COAChanged -= view.SetCOA;

    public override void OnOpenScreen()
    {
        // A player who comes back through a source screen keeps his tab. Without a source, or with
        // no tab chosen yet, the description is shown.
        if (Properties.SourceScreenInfo == null || tabController.Tab < 0) tabController.Tab = DescriptionTab;
        editArmsButton.Active = !Properties.ShowOverviewWithInteractions;
        infoButton.Active = ScreenManager.IsPortrait || Properties.ShowOverviewWithInteractions;
        // Must come before ShowGuild, whose UpdateView reads the properties handed over here.
        guildInteraction.SetupOnOpenScreen(Properties);
        SetMemberButtonSprite(IconProvider.GuildMemberlistIcon);
        ShowGuild();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        // In portrait the list hides the charter, so it is opened on top only once the charter
        // itself is there.
        if (ScreenManager.IsPortrait && Properties.ShowOtherMemberList) OnShowMembersButtonClicked();
    }

    public override void OnCloseScreen() => tabView.OnCloseTab();

    public void OnCOAEditClicked() => GuildHUBScreen.DesignArms(null);
    public void SetMemberButtonSprite(Sprite sprite) => guildInteraction.SetMemberButtonSprite(sprite);

    /// <summary>In landscape the list takes the left side, and the button then shows what it has covered.</summary>
    public void OnShowMembersButtonClicked()
    {
        // In landscape a second click closes the list. The icon is not reset here, because
        // OtherGuildMemberListScreen does that itself on closing.
        if (ScreenManager.IsPortrait) new OpenDialogAction<GuildScreenProperties>(ScreenType.OtherGuildMemberList, Properties).Execute();
        else if (IsOnScreen(ScreenType.OtherGuildMemberList)) new CloseSubscreenAction(ScreenType.OtherGuildMemberList).Execute();
        else
        {
            new OpenSubscreenAction<GuildScreenProperties>(ScreenType.OtherGuildMemberList, Properties, ScreenPosition.Left).Execute();
            SetMemberButtonSprite(IsOnScreen(ScreenType.Inbox) ? IconProvider.MailIcon : IconProvider.HallOfFameNationalIcon);
        }

        static bool IsOnScreen(ScreenType type) => screenManager.GetScreen<AScreen>(type, searchInSubscreens: true) != null;
    }

    void ShowGuild()
    {
        var guild = Properties.Guild;
        view.SetGuildName(guild.Name);
        view.SetCOA(guild.COA);
        // MaxRank may still be 0 or lie below this guild's rank, so the larger of the two is taken
        // and the total never falls short of the rank.
        long guilds = Math.Max(GameModel.Ranking.Guild.MaxRank, guild.Rank);
        // The share of guilds that are not ahead, in percent with two decimals. Rank 26 of 300
        // gives 1 - 25/300 = 0.91667, rounded as 9167 and shown as 91.67; rank 1 gives 100. Max
        // keeps the divisor from being 0, and Clamp holds a rank of 0 at 100.
        float topShare = MathF.Round(10_000 * (1 - Math.Clamp((guild.Rank - 1f) / Math.Max(1, guilds), 0, 1))) / 100;
        // Before the hall of fame has been seen, nobody knows how many guilds there are.
        rankSeal.Hint = GameModel.Ranking.Guild.MaxRank > 0 ? "guild_tooltip_rank_among" : "guild_tooltip_rank";
        rankSeal.Show(guild.Rank, guild.Honor.ToNumberString(), guild.Rank.ToNumberString(), guilds.ToNumberString(), topShare.ToNumberString(makeLong: false));
        // The seal counts real members, while its hint is given MemberCount.
        membersSeal.Show(guild.RealMembers, guild.MemberCount.ToNumberString());
        knightsSeal.Show(guild.HallOfKnightsLevel, guild.HallOfKnightsLevel.ToNumberString());
        ShowSkill(treasureSeal, guild.TotalOf(GroupSkill.Treasure));
        ShowSkill(instructorSeal, guild.TotalOf(GroupSkill.Instructor));
        raidSeal.Show(guild.RaidLevel, guild.RaidLevel.ToNumberString(), Guild.RaidMax.ToNumberString());
        // A charter opened without a source is treated as one from the own world's ranking.
        tabView.Show(guild, Properties.SourceScreenInfo?.Ranking ?? RankingType.Guilds);
        guildInteraction.UpdateView();

        static void ShowSkill(GuildSeal seal, long total) => seal.Show(total, $"{total}", GuildViewHelper.BonusText(total));
    }
}
