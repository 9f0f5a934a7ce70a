/*
 * Picks the screen for a guild and hands it one GuildScreenProperties filled from the
 * constructor's arguments. In portrait, a request for another guild's members goes to the
 * overview, and everything else goes to the hub. BackToGuild builds the same command from a stored
 * source, so the way back makes the same choice.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Opens a guild's hub; upright, another guild's members lie over its overview instead.</summary>
public sealed class OpenGuildCommand(Guild? guild, bool showMembers = false, bool showOtherMembers = false, VQSourceScreenInfo? sourceScreenInfo = null,
    bool openGuildActions = false, bool showGuildUpgrades = false) : AUIAction
{
    public COA? SuggestedCOA { get; set; }

    public override bool CanExecute => guild != null;

    /// <summary>
    /// OtherGuildMember decides which of the two member lists is asked for, so exactly one of the
    /// flags is set. A source without a guild gives no command.
    /// </summary>
    [LeadsBack(0)]
    static ACommand? BackToGuild(VQSourceScreenInfo source) =>
        source.Guild == null ? null : new OpenGuildCommand(source.Guild, !source.OtherGuildMember, source.OtherGuildMember, source);

    protected override void DoExecute()
    {
        // On the overview the guild actions stay off, even if the caller asked for them.
        bool isOverview = ScreenManager.IsPortrait && showOtherMembers;
        var properties = new GuildScreenProperties(guild!, showMembers, showOtherMembers, showGuildUpgrades)
        {
            SuggestedCOA = SuggestedCOA,
            SourceScreenInfo = sourceScreenInfo,
            ServerDomainProvider = sourceScreenInfo?.GuildWorld,
            ShowLastFight = sourceScreenInfo?.GuildWorld != null,
            ShowGuildActions = openGuildActions && !isOverview,
            ShowOverviewWithInteractions = isOverview,
        };
        new OpenScreenAction<GuildScreenProperties>(isOverview ? ScreenType.GuildOverview : ScreenType.GuildHUB, properties).Execute();
    }
}
