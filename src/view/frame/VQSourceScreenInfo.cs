namespace KestroGames.Varnquist.View.Screens;

/// <summary>Where a screen was opened from, so that closing it leads back there.</summary>
public sealed class VQSourceScreenInfo
{
    static readonly Lazy<Func<VQSourceScreenInfo, ACommand?>[]> ways = new(() =>
        MarkedMethods.Find<LeadsBackAttribute, Func<VQSourceScreenInfo, ACommand?>>().OrderBy(w => w.Mark.Order).Select(w => w.Method).ToArray());

    public RankingType Ranking { get; set; }
    public int? Rank { get; set; }
    public Guild? Guild { get; set; }
    public bool OtherGuildMember { get; set; }
    /// <summary>For a guild of another world.</summary>
    public ServerDomainProvider? GuildWorld { get; set; }
    public InboxScreenMode InboxScreenMode { get; set; }
    public long MessageID { get; set; }
    /// <summary>From the founding of a guild.</summary>
    public bool GuildFound { get; set; }
    public ScreenType SourceScreenType { get; set; }

    /// <summary>The command that leads back; none when the usual way out will do.</summary>
    public static ACommand? GetAfterCloseAction(VQSourceScreenInfo? info) =>
        info == null ? null : ways.Value.Select(way => way(info)).FirstOrDefault(command => command != null);
}
