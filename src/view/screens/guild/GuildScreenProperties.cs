namespace KestroGames.Varnquist.View.Screens;

/// <summary>Which guild a screen shows, and how. The hub shares one with its tabs.</summary>
public sealed class GuildScreenProperties(Guild guild, bool showMemberList = false, bool showOtherMemberList = false, bool showGuildUpgrades = false)
    : IScreenProperties
{
    public Guild Guild { get; set; } = guild;
    public bool ShowMemberList { get; set; } = showMemberList;
    public bool ShowOtherMemberList { get; set; } = showOtherMemberList;
    public bool ShowGuildUpgrades { get; set; } = showGuildUpgrades;
    public bool ShowGuildActions { get; set; }
    /// <summary>The overview offers to attack, to join or to watch.</summary>
    public bool ShowOverviewWithInteractions { get; set; }
    /// <summary>It offers only the guild's last fight.</summary>
    public bool ShowLastFight { get; set; }
    /// <summary>Arms that somebody proposed; the editor opens with them.</summary>
    public COA? SuggestedCOA { get; set; }
    public VQSourceScreenInfo? SourceScreenInfo { get; set; }
    /// <summary>For a guild of another world.</summary>
    public ServerDomainProvider? ServerDomainProvider { get; set; }
    public LinkSource LinkSource { get; set; }

    /// <summary>The command that leads to where the player was before the guild; null for the usual way out.</summary>
    public ACommand? LeadBack()
    {
        SourceScreenInfo?.Guild = null;
        return VQSourceScreenInfo.GetAfterCloseAction(SourceScreenInfo);
    }
}
