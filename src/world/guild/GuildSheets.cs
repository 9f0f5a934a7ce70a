namespace KestroGames.PracticeWorld;

sealed class GuildSheets : Sheets
{
    const int Fields = 501, Slots = 50;

    protected override IEnumerable<Sheet> List =>
    [
        new("owngroupsave", me => me.Membership.Guild is { } guild ? Write(me, guild) : null, With: "owngroupname"),
        new("owngroupname", me => me.Membership.Guild is { } guild ? Wire.Raw(guild.Name) : null, With: "owngroupsave"),
        new("owngroupmember", me => me.Membership.Guild is { } guild
            ? Wire.Raw(string.Join(',', Members(guild).Select(member => member.Name).Append(me.Character.Name)))
            : null, With: "owngroupsave"),
        // The count tells how many lines of the history are new, so it comes behind it.
        new("chathistory", me => me.Membership.Hall is { Lines.Count: > 0 } hall
            ? Wire.Texts([.. hall.Lines.Select(line => line.StartsWith('#') ? line : line.EscapeString())])
            : null, With: "chattime"),
        new("chattime", me => me.Membership.Hall is { } hall ? Wire.Number(hall.Count) : null, With: "chathistory"),
    ];

    static IEnumerable<Stranger> Members(StrangeGuild guild) => guild.Members.OrderByDescending(member => member.Level).Take(Slots - 1);

    /// <summary>Nine blocks of one field for each member lie within the long list.</summary>
    static string Write(Hero me, StrangeGuild guild)
    {
        var fields = new string[Fields];
        Array.Fill(fields, "0");
        var arms = new Random(guild.ID);
        var members = Members(guild).Select(member => (member.ID, member.Level)).Append((me.ID, me.Character.Level)).ToArray();
        Set(0, guild.ID);
        fields[1] = string.Concat(Enumerable.Range(0, 11).Select(_ => arms.Next(1, 12).ToHex()));
        Set(3, members.Length);
        Set(13, guild.Honor);
        var leader = guild.Leader;
        Set(372, leader.ID);
        fields[373] = fields[374] = string.Join(',', leader.Face);
        foreach (var first in (int[])[495, 498])
            (fields[first], fields[first + 1], fields[first + 2]) = ($"{(int)leader.Gender}", $"{(int)leader.Race}", $"{(int)leader.Class}");
        for (var slot = 0; slot < members.Length; slot++)
        {
            Set(14 + slot, members[slot].ID);
            Set(64 + slot, members[slot].Level);
            Set(114 + slot, me.Realm.Today * Balance.Day);
            Set(314 + slot, (long)(slot == 0 ? GuildRankType.Leader : GuildRankType.Member));
        }
        return Wire.Texts(fields);

        void Set(int field, long value) => fields[field] = value.ToString(CultureInfo.InvariantCulture);
    }
}
