using System.Reflection;

namespace KestroGames.Varnquist.View.Screens;

/// <summary>Where a screen was opened from, so that closing it leads back there.</summary>
public sealed class VQSourceScreenInfo
{
    static readonly Lazy<Func<VQSourceScreenInfo, ACommand?>[]> ways = new(() =>
        (from type in typeof(VQSourceScreenInfo).Assembly.GetTypes()
         from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
         let mark = method.GetCustomAttribute<LeadsBackAttribute>()
         where mark != null
         orderby mark.Order
         select method.CreateDelegate<Func<VQSourceScreenInfo, ACommand?>>()).ToArray());

    public RankingType Ranking { get; set; }
    public int? Rank { get; set; }
    public Guild? Guild { get; set; }
    public int GuildMemberIndex { get; set; } = -1;
    public bool OtherGuildMember { get; set; }
    public InboxScreenMode InboxScreenMode { get; set; }
    public long MessageID { get; set; }
    /// <summary>From the founding of a guild.</summary>
    public bool GuildFound { get; set; }
    public ScreenType SourceScreenType { get; set; }

    /// <summary>The command that leads back; none when the usual way out will do.</summary>
    public static ACommand? GetAfterCloseAction(VQSourceScreenInfo? info) =>
        info == null ? null : ways.Value.Select(way => way(info)).FirstOrDefault(command => command != null);
}
