/*
 * Turns a hero's guild into the named values that the client reads: the save with its companion
 * texts, the prices of the next skill levels, and the chat. Each sheet has a function from the
 * hero to its text, and the functions give null where there is no guild. The texts beside the save
 * are tied to it by name.
 */
namespace KestroGames.PracticeWorld;

sealed class GuildSheets : Sheets
{
    const string Save = "owngroupsave";

    /// <summary>The client reads all of them only beside the save.</summary>
    static readonly Sheet[] ownGuild =
    [
        new(Save, me => Of(me)?.Write(), With: "owngroupname"),
        new("owngroupname", me => me.Membership.Guild is { } guild ? Wire.Raw(guild.Name) : null, Save),
        new("owngrouprank", me => me.Membership.Guild is { } guild ? Wire.Number(guild.Rank) : null, Save),
        new("owngroupmember", me => Of(me)?.Names, Save),
        new("owngroupknights", me => Of(me)?.Knights, Save),
        new("owngrouppotion", me => Of(me)?.Potions, Save),
        new("owngroupdescription", me => Of(me)?.Description, Save),
        new("owngrouprequirement", me => Of(me)?.Requirement, Save),
        new("owngroupattack", me => Of(me)?.AttackedName, Save),
        new("owngroupdefense", me => Of(me)?.AttackerName, Save),
    ];

    public static IEnumerable<string> OwnGuild => ownGuild.Select(sheet => sheet.Name);

    protected override IEnumerable<Sheet> List =>
    [
        new("groupskillprice", me => me.Membership.GuildID == 0 ? null : Prices(me.Membership)),
        .. ownGuild,

        // The count tells how many lines of the history are new, so it comes behind it.
        new("chathistory", me => me.Membership.Hall is { Lines.Count: > 0 } hall
            ? Wire.Texts([.. hall.Lines.Select(line => line.StartsWith('#') ? line : line.EscapeString())])
            : null, With: "chattime"),
        new("chattime", me => me.Membership.Hall is { } hall ? Wire.Number(hall.Count) : null, With: "chathistory"),
    ];

    /// <summary>
    /// Made anew for each sheet that asks, from the guild and the hero who reads it. Null without a
    /// guild, which the callers pass on with "?.".
    /// </summary>
    static ClubSave? Of(Hero me) => me.Membership.Guild is { } guild ? new(guild, me) : null;

    /// <summary>
    /// Coins and mushrooms alternate, one pair for each skill in the order of the enum's numbers.
    /// </summary>
    static string Prices(Membership own) =>
        Wire.Numbers([.. Enum.GetValues<GroupSkill>().Select(own.PriceOf).SelectMany(price => new[] { price.Coins, price.Mushrooms })]);
}
