/*
 * Carries the few figures that a list shows of a guild, without its members. The constructor puts
 * each argument into a settable property unchecked, so level bounds or a rank are kept just as
 * given.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>A guild in a list to choose from.</summary>
public class BasicGuild(long id, string guildName, COA coa, long memberCount, long minLevel, long maxLevel, long averageLevel, long rank, long honor)
{
    public long Id { get; set; } = id;
    public string GuildName { get; set; } = guildName;
    public COA Coa { get; set; } = coa;
    public long MemberCount { get; set; } = memberCount;
    public long MinLevel { get; set; } = minLevel;
    public long MaxLevel { get; set; } = maxLevel;
    public long AverageLevel { get; set; } = averageLevel;
    public long Rank { get; set; } = rank;
    public long Honor { get; set; } = honor;
}
