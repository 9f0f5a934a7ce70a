namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Looks any guild up and shows its overview: at the right of the current screen, or in portrait in its place.</summary>
public sealed class ShowGuildCommand : AUIAction
{
    readonly string guildName = "";
    readonly long guildID;
    readonly bool showLastFight, showOtherMemberList;
    readonly VQSourceScreenInfo? sourceScreenInfo;
    readonly ServerDomainProvider? serverDomainProvider;
    readonly LinkSource linkSource;

    /// <param name="serverDomainProvider">For a guild of another world.</param>
    public ShowGuildCommand(string guildName, VQSourceScreenInfo? sourceScreenInfo, bool showLastFight = false,
        ServerDomainProvider? serverDomainProvider = null)
    {
        this.guildName = guildName;
        this.sourceScreenInfo = sourceScreenInfo;
        this.showLastFight = showLastFight;
        this.serverDomainProvider = serverDomainProvider;
    }

    public ShowGuildCommand(long guildID, VQSourceScreenInfo? sourceScreenInfo) => (this.guildID, this.sourceScreenInfo) = (guildID, sourceScreenInfo);

    /// <summary>For a link in a text.</summary>
    public ShowGuildCommand(string guildName, bool showOtherMemberList, LinkSource linkSource) : this(guildName, null) =>
        (this.showOtherMemberList, this.linkSource) = (showOtherMemberList && ScreenManager.IsLandscape, linkSource);

    protected override void DoExecute()
    {
        var isAwaited = OpeningRequests.WatchLatest(ScreenPosition.Right);
        bool isAtHand = guildID < 1
            ? GameModel.Guilds.TryGetGuild(guildName, ShowIfStillWanted, out var guild, serverDomainProvider)
            : GameModel.Guilds.TryGetGuild(guildID, ShowIfStillWanted, out guild, serverDomainProvider);
        if (isAtHand) ShowGuild(guild);

        // A late answer must cover neither the screen that the player has gone on to nor what he has chosen since.
        void ShowIfStillWanted(Guild found)
        {
            if (isAwaited()) ShowGuild(found);
        }
    }

    public void ShowGuild(Guild? guild)
    {
        if (guild == null) return;
        var properties = new GuildScreenProperties(guild)
        {
            ShowOverviewWithInteractions = true,
            ShowLastFight = showLastFight,
            SourceScreenInfo = sourceScreenInfo,
            ServerDomainProvider = serverDomainProvider,
            LinkSource = linkSource,
        };
        if (ScreenManager.IsPortrait)
        {
            new OpenScreenAction<GuildScreenProperties>(ScreenType.GuildOverview, properties).Execute();
            return;
        }
        new CloseSubscreenAction(ScreenType.CharacterPortrait).Execute();
        new OpenSubscreenAction<GuildScreenProperties>(ScreenType.GuildOverview, properties, ScreenPosition.Right).Execute();
        if (showOtherMemberList) screenManager.GetScreen<GuildOverviewScreen>(ScreenType.GuildOverview, searchInSubscreens: true)?.OnShowMembersButtonClicked();
    }
}
