/*
 * Checks what Guild, GuildMember and GuildHelper derive from raw fields, and how Model.Guilds asks
 * the server for a guild. The shared guild has id 9 and the current time as its TimeStamp, from
 * which its age is counted. Tests of the own player's rights first link him to it through own.ID
 * and own.GuildID. In the request tests TryGetGuild notes a question, Run carries it out, and sent
 * holds the requests made.
 */
namespace KestroGames.Tests;

public class GuildTests : WithServer
{
    readonly Guild guild;

    public GuildTests()
    {
        guild = new(Model) { ID = 9, TimeStamp = Now };
        // One test searches the address of a request for the readable text "GroupLookAt&".
        Model.Config.no_enc = true;
    }

    /// <summary>
    /// The first /// divides the text, and a later one belongs to the public part. Without a mark
    /// the whole text is public; with nothing behind it, nothing is.
    /// </summary>
    [Theory]
    [InlineData("Only for us", "Only for us")]
    [InlineData("For us///For all///!", "For all///!")]
    [InlineData("For us///", "")]
    public void Others_see_what_follows_the_mark(string description, string seen)
    {
        guild.Description = description;
        Assert.Equal(seen, guild.PublicDescription);
    }

    /// <summary>
    /// The monster is 193 + level % 50 and the variant level / 50 + 1: level 149 gives 193 + 49 =
    /// 242 in variant 3.
    /// </summary>
    [Theory]
    [InlineData(0, 193, 1)]
    [InlineData(49, 242, 1)]
    [InlineData(50, 193, 2)]
    [InlineData(149, 242, 3)]
    public void Raids_meet_their_monsters_three_times(int level, int monster, int variant)
    {
        guild.RaidLevel = level;
        Assert.Equal((monster, variant), (guild.NextRaidMonsterIndex, guild.NextRaidVariant));
    }

    [Fact]
    public void Life_above_32767_stays_above_zero()
    {
        // 40,000 does not fit a short and is stored as -25,536. The low part must be read back
        // without its sign: 65,536 + 40,000 = 105,536, where a signed reading would give 40,000.
        // The constant needs unchecked to compile.
        guild.EnemyLifePart1 = unchecked((short)40_000);
        guild.EnemyLifePart2 = 1;
        Assert.Equal(105_536, guild.PortalLife);
        // With no maximum set the hydra counts as whole, which also avoids a division by zero. One
        // of three is cut to 33.
        Assert.Equal(100, guild.HydraLifePercent);
        guild.HydraLife = 1;
        guild.HydraLifeMax = 3;
        Assert.Equal(33, guild.HydraLifePercent);
    }

    [Fact]
    public void A_portal_fight_counts_for_its_day_and_for_no_other_year()
    {
        var own = Model.Players.Own;
        own.ID = 3;
        own.GuildID = 9;
        own.Character.Level = 99;
        // A fight 365 days ago usually falls on the same day of the year, so comparing that day
        // alone would wrongly count it as fought today.
        guild.AddMember(4, new GuildMember(3) { Level = 99, Rank = GuildRankType.Member, LastFightDate = Now - 365 * 86_400 });
        Assert.Equal((false, true), (guild.FoughtPortalToday, guild.IsPortalFightNotJoined));
        guild.OwnMember!.LastFightDate = Now;
        Assert.Equal((true, false), (guild.FoughtPortalToday, guild.IsPortalFightNotJoined));
    }

    /// <summary>
    /// The bounds are inclusive: an officer may act from 21 days of absence, a member from 100. An
    /// invited player may not even after 500.
    /// </summary>
    [Theory]
    [InlineData(GuildRankType.Officier, 20.9, false)]
    [InlineData(GuildRankType.Officier, 21, true)]
    [InlineData(GuildRankType.Member, 99, false)]
    [InlineData(GuildRankType.Member, 100, true)]
    [InlineData(GuildRankType.Invited, 500, false)]
    public void A_leader_who_stays_away_is_replaced(GuildRankType rank, double days, bool expected)
    {
        var leader = new GuildMember(1) { Rank = GuildRankType.Leader, OnlineStatus = Now - (long)(days * 86_400) };
        Assert.Equal(expected, leader.CanBeRevoltedAgainst(rank));
        // OnlineStatus otherwise holds the time of the last visit. Read as a time, -1 would be a
        // very long absence, so it has to be excluded.
        leader.OnlineStatus = -1;
        Assert.False(leader.CanBeRevoltedAgainst(rank));
    }

    [Fact]
    public void An_open_place_asks_for_level_and_language()
    {
        var own = Model.Players.Own;
        own.ID = 3;
        own.Character.Level = 99;
        // An entry with the id -1 is an open place and not a person. Its Level is then the level
        // asked for, which 100 meets and 99 does not, and its OnlineStatus the language, where 0
        // makes no demand.
        guild.AddMember(0, new GuildMember(-1) { Level = 100 });
        Assert.False(guild.CanBeJoinedByOwnPlayer);
        own.Character.Level = 100;
        Assert.True(guild.CanBeJoinedByOwnPlayer);
        guild[0]!.OnlineStatus = 5;
        Assert.False(guild.CanBeJoinedByOwnPlayer);
        own.GuildID = 1;
        // The language demand is taken back first, so the refusal that follows can come from the
        // player's own guild alone.
        guild[0]!.OnlineStatus = 0;
        Assert.False(guild.CanBeJoinedByOwnPlayer);
    }

    [Fact]
    public void Figures_of_the_members_leave_out_the_invited()
    {
        // A guild without members gives 0 instead of failing on an empty list.
        Assert.Equal((0, 0), (guild.MinMemberLevel, guild.AverageMemberLevel));
        guild.AddMember(2, new GuildMember(1) { Level = 10, Rank = GuildRankType.Leader, Knights = 3 });
        guild.AddMember(7, new GuildMember(2) { Level = 21, Rank = GuildRankType.Member, Knights = -1 });
        // The invited player would lift the maximum to 90 and the knights to 8, so he must be left
        // out. The average of 10 and 21 is cut to 15, and knights of -1 add nothing, which leaves
        // 3 and not 2.
        guild.AddMember(9, new GuildMember(3) { Level = 90, Rank = GuildRankType.Invited, Knights = 5 });
        Assert.Equal((10, 21, 15, 3), (guild.MinMemberLevel, guild.MaxMemberLevel, guild.AverageMemberLevel, guild.Knights));
        // The 2 is the position used in AddMember, not a member id, whereas guild[0] counts the
        // members present. Adding a member again at that position takes the new level but keeps
        // the name and knights, which the new entry lacks.
        guild.UpdateMemberName(2, "Ann");
        guild.AddMember(2, new GuildMember(1) { Level = 11, Rank = GuildRankType.Leader });
        Assert.Equal(("Ann", 11, 3), (guild[0]!.Name, guild[0]!.Level, guild[0]!.Knights));
    }

    [Fact]
    public void A_guild_is_asked_for_once_and_again_when_it_is_old()
    {
        var heard = new List<Guild>();
        // Id 0 is no guild: it causes no request, and its listener is not called. The two
        // questions for guild 9 share one request, but both listeners hear the answer, hence guild
        // twice in heard.
        Assert.False(Model.Guilds.TryGetGuild(0, heard.Add, out _));
        Assert.False(Model.Guilds.TryGetGuild(9, heard.Add, out _));
        Assert.False(Model.Guilds.TryGetGuild(9, heard.Add, out _));
        Model.Guilds.AddGuild(guild, new(9, "Reds", ""));
        Run();
        Assert.Single(sent);
        Assert.Equal([guild, guild], heard);

        // After 5 seconds the guild is still fresh and is found by its name. At 6 it is too old:
        // TryGetGuild returns false and asks again, but still hands out the old guild, so a caller
        // has something to show meanwhile.
        Clock.Advance(TimeSpan.FromSeconds(5));
        Assert.True(Model.Guilds.TryGetGuild("Reds", null, out var found) && found == guild);
        Clock.Advance(TimeSpan.FromSeconds(1));
        Assert.False(Model.Guilds.TryGetGuild(9, null, out found, new CustomServerDomainProvider("w1.varnquist.invalid")));
        Assert.Equal(guild, found);
        Run();
        Assert.Contains("GroupLookAt&", sent[1].Address);
        Model.Players.Own.GuildID = 9;
        Assert.Equal(guild, Model.Guilds.Own);
    }

    [Fact]
    public void A_lost_question_for_a_guild_can_be_asked_again()
    {
        // A failed answer must clear the note that guild 9 was asked for, or the second call would
        // be held back as a repetition and sent would stay at 1.
        answer = () => WebAnswer.Failed("no connection");
        Model.Guilds.TryGetGuild(9, null, out _);
        Run();
        Model.Guilds.TryGetGuild(9, null, out _);
        Run();
        Assert.Equal(2, sent.Count);
    }

    [Fact]
    public void Only_who_may_fight_declares_a_fight()
    {
        var own = Model.Players.Own;
        own.ID = 3;
        own.GuildID = 9;
        // Someone who has just joined may not declare a fight, whatever his rank; with the join
        // date at 0 the same officer may.
        own.GuildJoinDate = Now;
        guild.AddMember(0, new GuildMember(3) { Rank = GuildRankType.Officier });
        Model.Guilds.AddGuild(guild, new(9, "Reds", ""));
        Assert.False(GuildHelper.CanCurrentlyDeclareGuildFights(Model));
        own.GuildJoinDate = 0;
        Assert.Equal((true, false), (GuildHelper.CanCurrentlyDeclareGuildFights(Model), GuildHelper.CanCurrentlyJoinAnyGuildFight(Model)));
        // A target already set rules out a new declaration and opens the fight for joining, until
        // the own member has JoinsAttack set.
        guild.AttackTarget = Guild.RaidTarget;
        Assert.Equal((false, true), (GuildHelper.CanCurrentlyDeclareGuildFights(Model), GuildHelper.CanCurrentlyJoinAnyGuildFight(Model)));
        guild.OwnMember!.JoinsAttack = true;
        Assert.False(GuildHelper.CanCurrentlyJoinAnyGuildFight(Model));
    }
}
