namespace KestroGames.PracticeWorld;

/// <summary>A character's place in a guild of strangers.</summary>
sealed class Membership : Part
{
    /// <summary>0 for none.</summary>
    public int GuildID { get; set; }

    public long Since { get; set; }

    public StrangeGuild? Guild => GuildID == 0 ? null : Me.Realm.Population(Me.World).Guilds.FirstOrDefault(guild => guild.ID == GuildID);

    /// <summary>What the guild has said. Null without one.</summary>
    public GuildTalk? Hall => Guild == null ? null : Me.Realm.Ledger.Part<GuildTalk>($"{Me.World}:guild:{GuildID}");

    /// <summary>Into a guild, or with 0 out of it.</summary>
    public void Join(int id)
    {
        if (id == GuildID) return;
        Hall?.Add($"#out#{Me.Character.Name}");
        (GuildID, Since) = (id is >= 0 and <= Population.GuildCount ? id : 0, Me.Realm.Now);
        if (Hall is not { } hall || Guild is not { } guild) return;
        hall.Add($"#in#{Me.Character.Name}");
        hall.Answer(Me, guild.Leader, SmallTalk.Pick(Me, "chat_stranger_hello_", guild.ID));
    }

    public override void Settle(long now) => Hall?.Settle(now);

    public override void Write(playersaveDataType save)
    {
        save.groupid = GuildID;
        save.groupjoindate = Since;
    }
}

partial class Hero
{
    public Membership Membership => Part<Membership>();
}

/// <summary>What everybody in a guild has heard.</summary>
sealed class GuildTalk
{
    const int Kept = 50;

    /// <summary>The newest first. News of the world begin with "#".</summary>
    public List<string> Lines { get; set; } = [];

    /// <summary>Lines ever said.</summary>
    public long Count { get; set; }

    public List<Saying> Coming { get; set; } = [];

    public void Add(string line)
    {
        Lines.Insert(0, line);
        if (Lines.Count > Kept) Lines.RemoveAt(Kept);
        Count++;
    }

    public void Answer(Hero me, Stranger speaker, string text) => Coming.Add(new Saying(SmallTalk.Soon(me), Saying.Write(speaker.Name, text)));

    public void Settle(long now)
    {
        foreach (var saying in Coming.Where(saying => saying.Due <= now).OrderBy(saying => saying.Due).ToArray())
        {
            Coming.Remove(saying);
            Add(saying.Line);
        }
    }
}

sealed class GuildSheets : Sheets
{
    const int Fields = 501, Slots = 50;

    protected override IEnumerable<Sheet> List =>
    [
        new("owngroupname", me => me.Membership.Guild is { } guild ? Wire.Raw(guild.Name) : null, With: "owngroupsave"),
        new("owngroupmember", me => me.Membership.Guild is { } guild ? Wire.Raw(string.Join(',', Members(guild).Select(member => member.Name).Append(me.Character.Name))) : null, With: "owngroupsave"),
        new("owngroupsave", me => me.Membership.Guild is { } guild ? Write(me, guild) : null, With: "owngroupname"),
        // The count tells how many lines of the history are new, so it comes behind it.
        new("chathistory", me => me.Membership.Hall is { Lines.Count: > 0 } hall ? Wire.Texts([.. hall.Lines.Select(line => line.StartsWith('#') ? line : line.EscapeString())]) : null, With: "chattime"),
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
        fields[1] = string.Concat(Enumerable.Range(0, 11).Select(_ => arms.Next(1, 12).ToString("X2", CultureInfo.InvariantCulture)));
        Set(3, members.Length);
        Set(13, guild.Honor);
        var leader = guild.Leader;
        Set(372, leader.ID);
        fields[373] = fields[374] = string.Join(',', leader.Face);
        foreach (var first in (int[])[495, 498]) (fields[first], fields[first + 1], fields[first + 2]) = ($"{(int)leader.Gender}", $"{(int)leader.Race}", $"{(int)leader.Class}");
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

sealed class GroupChat : Command
{
    public override void Run(Call call)
    {
        var (me, text) = (call.Me, call.Text(0));
        call.Refuse(text.Trim() == "");
        call.Refuse(text.Length > PlayerWhisper.Longest, "message too long");
        if (me.Membership.Hall is not { } hall || me.Membership.Guild is not { } guild) throw new Refusal("not in a guild");
        hall.Add(Saying.Write(me.Character.Name, text));
        if (call.Random.Next(3) > 0) hall.Answer(me, guild.Members[call.Random.Next(guild.Members.Count)], SmallTalk.Pick(me, "chat_guild_talk_", (int)(hall.Count % int.MaxValue)));
    }
}

partial class Blessings
{
    /// <summary>Into one of the world's guilds; 0 leaves it.</summary>
    [Word] void Guild(Hero me, long number) => me.Membership.Join((int)Math.Clamp(number, 0, Population.GuildCount));
}
