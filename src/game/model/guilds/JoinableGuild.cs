/*
 * Extends BasicGuild with skills, levels, a requirement and a chat language. Nine constructor
 * values go to the base class, the other six to settable properties. The two skills are
 * neighbouring shorts, so swapping them in a call still compiles.
 */
namespace KestroGames.Varnquist.Models;

public sealed class JoinableGuild(long id, string guildName, COA coa, long memberCount, long minLevel, long maxLevel, long averageLevel, long rank, long honor,
    long hallOfKnightsLevel, short instructorSkill, short treasureSkill, long raidLevel, string requirement, string chatLanguage)
    : BasicGuild(id, guildName, coa, memberCount, minLevel, maxLevel, averageLevel, rank, honor)
{
    public long HallOfKnightsLevel { get; set; } = hallOfKnightsLevel;
    public short InstructorSkill { get; set; } = instructorSkill;
    public short TreasureSkill { get; set; } = treasureSkill;
    public long RaidLevel { get; set; } = raidLevel;
    public string Requirement { get; set; } = requirement;
    public string ChatLanguage { get; set; } = chatLanguage;
}
