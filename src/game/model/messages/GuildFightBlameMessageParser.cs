/*
 * Turns the text of a guild message into one report per fight. Each entry is split at "/", its
 * first field is read as a battle mark or a fight number, and the rest is cut into members.
 * Unreadable numbers become default values, so one bad field does not stop the others from being
 * read.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>Reads the reports of guild fights.</summary>
public sealed class GuildFightBlameMessageParser
{
    const int FieldsPerMember = 5;

    /// <summary>
    /// These marks are not numbers, so ParseFightType would turn them into None.
    /// </summary>
    static readonly Dictionary<string, GuildFightBlameMessage.BattleModes> battleModes = new()
    {
        ["2a"] = GuildFightBlameMessage.BattleModes.Attack,
        ["2d"] = GuildFightBlameMessage.BattleModes.Defend,
    };

    /// <summary>Reads a report: fights separated by ";", each with its kind, its target and five fields for each member.</summary>
    public List<GuildFightBlameMessage> BlameMessageParsing(Message message) =>
        [.. message.Text.Split(';', StringSplitOptions.RemoveEmptyEntries).Select(entry => Parse(entry.Split('/')))];

    public static int ParseFightType(string text) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int type) ? type : (int)FightType.None;

    /// <summary>
    /// An unknown mark gives None, the enum's zero value.
    /// </summary>
    public static GuildFightBlameMessage.BattleModes ParseBattleMode(string text) => battleModes.GetValueOrDefault(text);

    public static bool IsGuildPortalOrPetFight(FightType type) => type is FightType.GuildPortal or FightType.GuildPet;

    static GuildFightBlameMessage Parse(string[] fields)
    {
        // The mark is tried first: "2a" gives Battle with Attack, while "3" gives the fight type
        // of value 3 without a battle mode.
        var mode = ParseBattleMode(fields[0]);
        var report = new GuildFightBlameMessage
        {
            FightType = mode == GuildFightBlameMessage.BattleModes.None ? (FightType)ParseFightType(fields[0]) : FightType.Battle,
            BattleMode = mode,
            FightTarget = fields.ElementAtOrDefault(1) ?? "",
        };
        // An incomplete last member is dropped: of 13 fields, 2 are the head, 10 make two members
        // and the last one is ignored.
        report.GuildMembers.AddRange(fields.Skip(2).Chunk(FieldsPerMember).Where(member =>
            member.Length == FieldsPerMember).Select(member => new GuildFightBlameMessage.GuildMember
            {
                Participated = member[0] == "1",
                PlayerId = Number(member[1]),
                Name = member[2],
                Level = member[3],
                Class = (Class)Number(member[4]),
            }));
        return report;
    }

    static int Number(string text) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number) ? number : 0;
}
