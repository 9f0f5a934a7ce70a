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

partial class Blessings
{
    /// <summary>Into one of the world's guilds; 0 leaves it.</summary>
    [Word] void Guild(Hero me, long number) => me.Membership.Join((int)Math.Clamp(number, 0, Population.GuildCount));
}
