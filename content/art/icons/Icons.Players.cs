/*
 * Lists the icons for characters, companions, account actions and guild matters as pairs of a name
 * and a drawing action. Single motifs are passed on directly, and With joins two of them where one
 * would not tell the meaning, such as a letter with an arrow for sending a message. The actions
 * are only collected here and draw once they are given a pen.
 */
namespace KestroGames.Content;

/// <summary>Characters, companions, accounts, guilds.</summary>
partial class Icons
{
    /// <summary>
    /// The guild icons ending in "large" use the same motif as their smaller namesakes, so a change
    /// to Things.Boot shows in both. The second and third companion share one pawn and differ in
    /// its colour and in the added motif. Where With gets a number, as in the guild's attack and
    /// fight icons, it overrides the default for that pair alone.
    /// </summary>
    static IEnumerable<KeyValuePair<string, Action<Pen>>> Players() =>
    [
        Of("characterselectionicon", Things.People),
        Of("charactericon", Things.Helmet),
        Of("companionsicon", Things.People),
        Of("companion1icon", With(Things.Person, Things.Shield)),
        Of("companion2icon", With(pen => Things.Pawn(pen, Hex(0x6A4A9A)), Things.Wand)),
        Of("companion3icon", With(pen => Things.Pawn(pen, Hex(0x4E8A3B)), Things.Target)),
        Of("dollicon", Things.Doll),
        Of("arenafighticon", Things.Swords),
        Of("underworldlureicon", With(Things.HornedSkull, Things.Gift)),
        Of("sendmessageicon", With(Things.Letter, Things.Arrow)),
        Of("befriendicon", Things.Befriend),
        Of("unfriendicon", Things.Unfriend),
        Of("ignoreicon", Things.Ignore),
        Of("unignoreicon", Things.Ear),
        Of("invitetoguildicon", Things.InviteToGuild),
        Of("showlastfighticon", With(Things.Scroll, Things.Swords, .6)),
        Of("epicsicon", pen => Things.Gems(pen, Hex(0xA85AD8))),
        Of("officialcontentcreator", With(Things.Camera, Things.Star)),
        Of("discordmoderator", With(Things.Chat, Things.Shield)),
        Of("favorite", Things.Star),
        Of("vacationicon", Things.Palm),
        Of("vqaccountnotconnected", Things.BrokenChain),
        Of("login", Things.DoorIn),
        Of("logoutred", Things.DoorOut),
        Of("characterselect", With(Things.Helmet, Things.Swap)),
        Of("vqhomeicon", Things.House),
        Of("preregistrationserver", With(Things.Globe, Things.Clock)),

        Of("guildicon", Things.Guild),
        Of("guildattackicon", With(Things.Guild, Things.Sword, .7)),
        Of("guildfighticon", With(Things.Guild, Things.Swords, .7)),
        Of("kickmembericon", Things.Boot),
        Of("kickmembericonlarge", Things.Boot),
        Of("guildattackstatusicon", Things.Sword),
        Of("guilddefencestatusicon", Things.Shield),
        Of("guildportalstatusicon", Things.Portal),
        Of("guildhydrastatusicon", Things.Hydra),
        Of("guildmembericon", Things.GuildMember),
        Of("guildmembericonlarge", Things.GuildMember),
        Of("guildofficericon", Things.GuildOfficer),
        Of("guildofficericonlarge", Things.GuildOfficer),
        Of("guildleadericon", Things.GuildLeader),
        Of("guildleadericonlarge", Things.GuildLeader),
        Of("guildmemberlisticon", With(Things.Scroll, Things.Person)),
    ];
}
