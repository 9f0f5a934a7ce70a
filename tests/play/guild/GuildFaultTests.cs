/*
 * Puts each guild command through the faults and checks that the screens agree with the guild as
 * the world has it. Order turns a command's name into the clicks that send it, Suffer runs them
 * under the fault, and a poll then brings the model up to date. HasArrived tells whether the world
 * carried the command out, which decides the screen expected after joining, founding or leaving.
 * The last test instead delays one answer and changes dialogs meanwhile.
 */
using KestroGames.PracticeWorld;
using static KestroGames.Varnquist.Stage.GuildPlay;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Each of the guild's commands refused, lost and late.</summary>
public class GuildFaultTests : WithClient
{
    /// <summary>
    /// Joins the text of every running label into one string, so that two moments can be compared
    /// whole. The bars keep neighbours apart and let a single label be replaced without touching
    /// part of another.
    /// </summary>
    static string AllShown => string.Join('|',
        ScreenManager.ScreenContainer.Object.GetAllBelow<RichText>().Where(text => text.Running).Select(text => text.PlainText));

    [Theory]
    [EveryFault("GroupJoinList", "GroupJoin", "GroupFound", "GroupLookAt")]
    public void Without_a_guild_the_search_goes_on(string command, FaultKind fault)
    {
        client = new PlayedClient().Enter(level: 20);
        client.Bless("gold", 100_000);
        Suffer(command, fault, () =>
        {
            client.Visit(NavigationSection.Guild);
            // GroupJoinList has no step of its own, as the visit above already asks for the list.
            if (command == "GroupJoin") client.Use("guildSearchButton").Use("enterButton");
            if (command == "GroupLookAt") new ShowGuildCommand(guildID: 2, null).Execute();
            if (command != "GroupFound") return;
            All<KestroInputField>("guildNameInput").Single().Text = "Spoons";
            client.Use("guildFoundButton");
        });
        client.Do(new PollRequest());
        // Visited again after the poll, so that the screen follows from what the world says and
        // not from what the fault left standing.
        client.Visit(NavigationSection.Guild);
        // The two names form one pattern, and the arrival applies to both: a lost GroupJoin leads
        // to the guild's house, a refused one to the finder, and a lost GroupLookAt to the finder
        // as well.
        Assert.Equal(command is "GroupJoin" or "GroupFound" && HasArrived(fault) ? ScreenType.GuildHUB : ScreenType.GuildFinder, Screen);
    }

    [Theory]
    [EveryFault("GroupSkillIncrease", "GroupReadyDefense", "GroupReadyAttack", "GroupSetOfficer", "GroupSetLeader", "GroupRemoveMember", "GroupSetEmblem",
        "GroupRaidDeclare", "GroupFightableTargets", "GroupAttackDeclare", "GroupLoadCatapult", "GroupPortalBattle", "GroupPetBattle", "GroupSetPetId",
        "GroupSetDescription", "GroupSetRequirement", "GroupSetLanguage", "GroupSetJoinSlot", "GroupInviteMember")]
    public void The_house_stays_usable_and_shows_what_holds(string command, FaultKind fault)
    {
        client = new PlayedClient().EnterGuild(GuildRankType.Leader);
        client.Bless("guildattacked");
        if (command == "GroupSetPetId") client.Bless("guildpet");
        // There has to be an attack declared before anyone can report ready for it.
        if (command == "GroupReadyAttack") client.Do(new GroupRaidDeclareRequest());
        Suffer(command, fault, () => Order(command));
        // Some orders end in a fight, which would hide the house that is compared below.
        if (Screen == ScreenType.Fight) SkipFight();
        client.CloseDialogs().Do(new PollRequest());
        client.Settle();

        // An invitation's time is reckoned when it is shown, and has lost its third day since.
        string shown = AllShown.Replace("|3 days left|", "|2 days left|");
        // Asks for the guild afresh. Had the view been out of date, the new answer would change
        // its texts and the comparison would fail.
        client.Do(new GroupLookAtRequest(OwnGuild.Name));
        Assert.Equal(AllShown, shown);
        // The arms are a picture and do not appear among the texts, so they are compared by their
        // helm.
        Assert.Equal(OwnGuild.COA!.Helm, All<COAView>("coa").Single().HelmDesign);
        // What was written and not refused stays there, and is sent again when the charter closes.
        string description = command == "GroupSetDescription" && fault != FaultKind.Refused ? "Biscuits" : OwnGuild.Description;
        string requirement = command == "GroupSetRequirement" && fault != FaultKind.Refused ? "Biscuits" : OwnGuild.Requirement;
        // Assert.All passes on an empty list, so a field that the open tab does not show is no
        // failure.
        Assert.All(All<KestroInputField>("inputField"), field => Assert.Equal(description, field.Text));
        Assert.All(All<KestroInputField>("requirementInput"), field => Assert.Equal(requirement, field.Text));
        // Leaving the house closes the charter and sends what is still unsaved; the poll then
        // fetches what the world has made of it.
        client.Visit(NavigationSection.Town).Do(new PollRequest());
        Assert.Equal((description, requirement), (OwnGuild.Description, OwnGuild.Requirement));
    }

    [Theory]
    [EveryFault("GroupRemoveMember")]
    public void Whoever_leaves_is_shown_the_house_only_while_he_belongs_to_it(string command, FaultKind fault)
    {
        client = new PlayedClient().EnterGuild().OpenManagement();
        Suffer(command, fault, () => client.Use("leaveButton").Use("okButton"));
        client.Do(new PollRequest());
        client.Settle();
        // A lost or late answer still means that the player has left, so he must end up in town;
        // otherwise he stays in the house.
        Assert.Equal(HasArrived(fault) ? ScreenType.Town : ScreenType.GuildHUB, Screen);
    }

    /// <summary>The question that a tournament makes necessary comes late, when the next member's dialog is open.</summary>
    [Fact]
    public void Only_the_member_who_was_shown_the_door_is_expelled()
    {
        // First and Next are places in the list of edit buttons, and they must differ, as the test
        // depends on two members.
        const int First = 3, Next = 2, Open = 2;
        client = new PlayedClient().EnterGuild(GuildRankType.Leader);
        client.Bless("tournament", Open);
        client.Do(new GroupTournamentRankingOwnGroupRequest());
        client.OpenManagement().Use("editPlayerButton", First);
        client.World.Control.Fail("GroupTournamentRankingOwnGroup", FaultKind.Late, 5000);
        Click("demoteButton");
        client.Host.Click("demoteButton");
        // From here on the request is under way and its answer is delayed, which leaves time to
        // change to the other member.
        client.Host.Until(() => !client.World.Control.WillFail("GroupTournamentRankingOwnGroup"), what: "the request");
        EscapeDialogs();
        client.Host.Click(All<KestroButton>("editPlayerButton").ElementAt(Next).Object);
        client.Host.Run(seconds: 1);
        // Taken from the dialog itself, so the check is about the member really shown and not
        // about a place in the list.
        long next = ((EditMemberDialog)OnTop).Properties.SelectedMember.ID;
        client.Settle();
        // If the late question does come up, it is answered with yes, the answer that would expel
        // the wrong member.
        if (Dialog == ScreenType.Dialog) Click("okButton");
        client.Do(new PollRequest());
        // The first member may be gone or not; only the second must still belong to the guild.
        Assert.Contains(next, OwnGuild.Members.Select(member => member.ID));
    }

    /// <summary>
    /// Leads from the guild's house to the click that sends the command. Buttons that ask for
    /// confirmation are used twice. GroupRemoveMember goes through two members, at places 0 and 2.
    /// The last arm serves GroupSetLanguage, but a misspelt or new name would end there too and
    /// change the language without complaint, so a new command needs an arm of its own.
    /// </summary>
    void Order(string command) => _ = command switch
    {
        "GroupSkillIncrease" => client.OpenTab(ScreenType.GuildUpgrades).Use("button"),
        "GroupSetPetId" => client.OpenTab(ScreenType.GuildUpgrades).Use("iconButton").Use("cards"),
        "GroupReadyAttack" => UseWindow(0),
        "GroupReadyDefense" => UseWindow(1),
        "GroupPortalBattle" => UseWindow(2),
        "GroupPetBattle" => UseWindow(3),
        "GroupRaidDeclare" => UseWindow(0).Use("raidButton").UseTwice("declareRaidButton"),
        "GroupFightableTargets" => UseWindow(0).Use("guildFightButton"),
        "GroupAttackDeclare" => UseWindow(0).Use("guildFightButton").UseTwice("fightButton"),
        "GroupLoadCatapult" => client.OpenTab(ScreenType.GuildActions).Use("secondaryButton").Use("buttons").UseTwice("loadButton"),
        "GroupSetOfficer" => client.OpenManagement().Use("editPlayerButton").UseTwice("demoteButton"),
        "GroupSetLeader" => client.OpenManagement().Use("editPlayerButton").UseTwice("promoteButton"),
        "GroupRemoveMember" => client.OpenManagement().Use("editPlayerButton").UseTwice("demoteButton").Use("editPlayerButton", 2).UseTwice("demoteButton"),
        "GroupSetJoinSlot" => client.OpenManagement().Use("removeButton"),
        "GroupInviteMember" => Write(client.OpenManagement(), "invitePlayerNameInput", client.Outsiders()[0]).Use("confirmActionButton").Use("okButton"),
        "GroupSetEmblem" => client.OpenTab(ScreenType.GuildOverview).Use("editArmsButton").Use("designNameOn").Use("applyButton"),
        "GroupSetDescription" => Write(client.OpenTab(ScreenType.GuildOverview), "inputField", "Biscuits"),
        "GroupSetRequirement" => Write(client.OpenTab(ScreenType.GuildOverview).Use("tabButtons", 1), "requirementInput", "Biscuits"),
        _ => client.OpenTab(ScreenType.GuildOverview).Use("tabButtons", 1).Use("chatLanguageButton").Use("languageOkButton"),
    };

    /// <summary>
    /// Lost and late faults concern only the answer, so the world has acted; after the other kinds
    /// it has not.
    /// </summary>
    static bool HasArrived(FaultKind fault) => fault is FaultKind.Lost or FaultKind.Late;

    /// <summary>
    /// The windows count from 0: attack, defence, portal, pet.
    /// </summary>
    PlayedClient UseWindow(int place) => client.OpenTab(ScreenType.GuildActions).Use("primaryButton", place);

    static PlayedClient Write(PlayedClient writer, string name, string text)
    {
        var field = All<KestroInputField>(name).Single();
        field.Text = text;
        // Setting the text does not by itself finish the edit; this stands in for the player
        // leaving the field, upon which the text is sent.
        field.TriggerEndEdit();
        return writer.Settle();
    }
}
