/*
 * Carries one fight out of a guild report, as filled by GuildFightBlameMessageParser.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>A guild fight, and who of the guild took part.</summary>
public sealed class GuildFightBlameMessage
{
    public FightType FightType { get; set; }
    public BattleModes BattleMode { get; set; }
    public string FightTarget { get; set; } = "";
    public List<GuildMember> GuildMembers { get; } = [];

    public enum BattleModes
    {
        /// <summary>
        /// The value for text that is no battle mark, which tells the parser to read the fight's
        /// kind as a number.
        /// </summary>
        None = 0,
        Attack = 1,
        Defend = 2,
    }

    public sealed class GuildMember
    {
        public bool Participated { get; set; }
        public int PlayerId { get; set; }
        public string Name { get; set; } = "";
        /// <summary>
        /// Stays text as it came, so unlike the ID it is not checked to be a number.
        /// </summary>
        public string Level { get; set; } = "";
        public Class Class { get; set; }
    }
}
