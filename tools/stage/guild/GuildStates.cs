/*
 * Brings a client to the guild screens, one state to a method. EnterGuild blesses the player into
 * an existing guild at a chosen rank, while FoundGuild goes through the founding form; OpenTab and
 * Use then click on to the screen wanted. What a screen should show, such as an attack or an
 * invitation, is arranged by blessing or request before its tab is opened. Use looks only in the
 * current dialog if there is one, so the order of the clicks decides which buttons can be found.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The club house: to let, lived in, and led.</summary>
static class GuildStates
{
    /// <summary>
    /// The number of a guild, not its size: Members hands it to EnterGuild in place of the default
    /// 1.
    /// </summary>
    public const int FullGuild = 7;

    [State("GuildFinder", "to let")]
    static void Finder(PlayedClient client) => client.Enter(level: 20).Visit(NavigationSection.Guild);

    /// <summary>
    /// Index 1 is the second arrow from the top, so at least two guilds must be listed or ElementAt
    /// throws.
    /// </summary>
    [State("JoinableGuilds", "one unfolded")]
    static void Joinable(PlayedClient client) => client.Enter(level: 40).Visit(NavigationSection.Guild).Use("guildSearchButton").Use("arrowButton", 1);

    [State("JoinableGuilds", "none")]
    static void NoneJoinable(PlayedClient client)
    {
        Finder(client);
        // Emptied after Finder has entered and before the click that opens the list, so the screen
        // meets an empty one.
        PlayedClient.Model.Guilds.JoinableGuilds.Clear();
        client.Use("guildSearchButton");
    }

    [State("GuildHUB", "just founded")]
    static void Founded(PlayedClient client) => client.FoundGuild();

    [State("GuildMemberList", "a full guild at war")]
    static void Members(PlayedClient client)
    {
        client.EnterGuild(guild: FullGuild).Bless("guildattacked");
        client.OpenTab(ScreenType.GuildMemberList);
    }

    [State("GuildMemberList", "upgrades")]
    static void MemberUpgrades(PlayedClient client) => client.EnterGuild().OpenTab(ScreenType.GuildMemberList).Use("tabButtons", 1);

    [State("GuildMemberList", "managed by its leader")]
    static void Management(PlayedClient client)
    {
        // Sent as a request before the tab opens, so the list can show an invitation beside the
        // members.
        client.EnterGuild(GuildRankType.Leader).Do(new GroupInviteMemberRequest(playerID: 5));
        client.OpenManagement();
    }

    /// <summary>
    /// Use defaults to index 0: the topmost member that can be edited, then the demote button
    /// within the dialog this opens.
    /// </summary>
    [State("EditMemberDialog", "an officer")]
    static void EditMember(PlayedClient client) => client.EnterGuild(GuildRankType.Leader).OpenManagement().Use("editPlayerButton").Use("demoteButton");

    [State("GuildOverview", "own")]
    static void Overview(PlayedClient client) => client.EnterGuild().OpenTab(ScreenType.GuildOverview);

    [State("GuildOverview", "choosing a language")]
    static void Language(PlayedClient client) => client.FoundGuild().OpenTab(ScreenType.GuildOverview).Use("tabButtons", 1).Use("chatLanguageButton");

    [State("GuildOverview", "another, to attack")]
    static void Other(PlayedClient client)
    {
        client.EnterGuild(GuildRankType.Officier).Visit(NavigationSection.HallOfFameNational);
        // Guild 2 is not the player's own, which is 1 by default. The command is not part of the
        // client's chain, so the client has to settle separately.
        new ShowGuildCommand(guildID: 2, null).Execute();
        client.Settle();
    }

    [State("OtherGuildMemberList", "with open places")]
    static void OtherMembers(PlayedClient client)
    {
        client.Enter(level: 57).Visit(NavigationSection.HallOfFameNational);
        new ShowGuildCommand(guildID: 33, null).Execute();
        client.Settle().Use("membersButton");
    }

    [State("COAEditor", "for the leader")]
    static void Editor(PlayedClient client) => client.FoundGuild().OpenTab(ScreenType.GuildOverview).Use("editArmsButton");

    [State("GuildActions", "all at once")]
    static void Actions(PlayedClient client)
    {
        client.EnterGuild(GuildRankType.Officier).Bless("guildattacked");
        // The raid and the defence are both answered by request, before the tab opens, so the
        // screen has everything to show at once.
        client.Do(new GroupRaidDeclareRequest());
        client.Do(new GroupReadyDefenseRequest());
        client.OpenTab(ScreenType.GuildActions);
    }

    [State("GuildActions", "too new for anything")]
    static void Newcomer(PlayedClient client)
    {
        // Does without EnterGuild, which would also bless gold, mushrooms, a rank and a day of
        // membership.
        client.Enter(level: 20).Bless("guild", 35);
        client.Bless("guildattacked");
        client.Visit(NavigationSection.Guild).OpenTab(ScreenType.GuildActions);
    }

    [State("GuildOrderAttack", "both on offer")]
    static void Order(PlayedClient client) => client.EnterGuild(GuildRankType.Officier).OpenTab(ScreenType.GuildActions).Use("primaryButton");

    [State("FightableGuilds", "asking again")]
    static void Targets(PlayedClient client)
    {
        Order(client);
        client.Use("guildFightButton").Use("fightButton", 1);
    }

    [State("GuildDeclareRaid", "the next")]
    static void Raid(PlayedClient client)
    {
        Order(client);
        client.Use("raidButton");
    }

    [State("GuildCatapult", "two more")]
    static void Catapult(PlayedClient client)
    {
        // One load goes by request beforehand; the clicks that follow only open the catapult and
        // press the second of its buttons.
        client.EnterGuild().Do(new GroupLoadCatapultRequest(1));
        client.OpenTab(ScreenType.GuildActions).Use("secondaryButton").Use("buttons", 1);
    }

    [State("GuildUpgrades", "with a pet")]
    static void Upgrades(PlayedClient client) => client.EnterGuild().OpenTab(ScreenType.GuildUpgrades);

    [State("GuildUpgrades", "just founded")]
    static void FirstUpgrades(PlayedClient client) => client.FoundGuild().OpenTab(ScreenType.GuildUpgrades);

    [State("GuildPetSelect", "grown pets")]
    static void Pets(PlayedClient client)
    {
        client.EnterGuild(GuildRankType.Leader).Bless("guildpet", 1);
        // EnterGuild has visited the section already; it is visited again so that the tab opens
        // after the pet was blessed.
        client.Visit(NavigationSection.Guild).OpenTab(ScreenType.GuildUpgrades).Use("iconButton");
    }
}
