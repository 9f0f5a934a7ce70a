/*
 * Reaches guild screens by side doors: chat links, commands, arrow keys, swipes, the halls of fame
 * and invitations, and checks that Escape leads back the way one came. The tests enter or found a
 * guild with the inherited client, take the unusual way and compare what is on the screen with
 * OwnGuild. Small helpers read the open character sheet and the arms on the editor's easel. The
 * last test also closes the whole client and goes on from the world's saved file.
 */
using KestroGames.PracticeWorld;
using static KestroGames.Varnquist.Stage.GuildPlay;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>The ways into a guild's screens from the chat, the sheets and the halls of fame, and those that keys and drags take.</summary>
public class GuildWaysTests : WithClient
{
    static bool HasSheet => ICharacterSheet.Open.Any();
    static string NameOnSheet => SheetPlay.Sheet.Properties.Player!.Name;
    /// <summary>
    /// Single demands exactly one such view, so this also fails when the editor is closed or open
    /// twice.
    /// </summary>
    static string ArmsOnEasel => All<COAView>("view").Single().GetCOA().ToString();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_suggested_design_opens_again_by_its_link_and_by_the_command(bool portrait)
    {
        client = new PlayedClient(portrait).EnterGuild().OpenTab(ScreenType.GuildOverview).Use("editArmsButton").Use("designNameOn");
        // Taken after one change to the helm, so that it differs from the guild's own arms and a
        // link that opened those instead would be noticed.
        string design = ArmsOnEasel;
        client.Use("suggestButton").Visit(NavigationSection.Town).CloseDialogs();
        // The link can only be clicked in the chat's log, which has to be shown and settled first.
        ConsoleController.Instance!.Show();
        client.Settle();
        var log = PanelManager.Instance!.ChatPanel!.Object.Find("logTextArea")!.Get<RichText>()!;
        client.ClickLink(log, "showcoa");
        Await(ScreenType.COAEditor);
        Assert.Equal(design, ArmsOnEasel);

        client.Use("discardButton");
        // Discarding returns to the guild's own helm, which also shows that a suggestion alone has
        // changed nothing in the guild.
        Assert.Equal(OwnGuild.COA!.Helm, All<COAView>("view").Single().HelmDesign);
        // The editor must be closed here, or the Await after the command would be content with the
        // old one.
        EscapeDialogs();
        new HandleChatInputCommand($"/coa {design}").Execute();
        Await(ScreenType.COAEditor);
        Assert.Equal(design, ArmsOnEasel);
    }

    [Fact]
    public void The_arrow_keys_step_through_the_members_sheets()
    {
        client = new PlayedClient().EnterGuild().OpenTab(ScreenType.GuildMemberList).Use("button");
        // Starts from the sheet of place 0: down to 1, down to 2, up again to 1.
        foreach (var (key, place) in new[] { (Key.Down, 1), (Key.Down, 2), (Key.Up, 1) })
        {
            client.Host.Press(key);
            client.Settle();
            Assert.Equal(OwnGuild[place]!.Name, NameOnSheet);
        }

        // On the third tab the arrow key must not bring up a member's sheet.
        client.Use("tabButtons", 2).Host.Press(Key.Down);
        client.Settle();
        Assert.False(HasSheet);
    }

    [Fact]
    public void Upright_a_members_sheet_is_swiped_to_the_next_and_leads_back_to_the_book()
    {
        client = new PlayedClient(portrait: true).EnterGuild().OpenTab(ScreenType.GuildMemberList);
        // Two rows are tried, and Escape must lead back to the list after the first so that the
        // second can be clicked. Neither may be the last member, as the swipe needs one after him.
        foreach (int row in (int[])[0, 3])
        {
            client.Use("button", row);
            var members = OwnGuild.Members.ToList();
            // The row in the list is not taken for the place in the guild; the place is found by
            // the name on the sheet. From place 2, a swipe to the right must show member 3.
            int place = members.FindIndex(member => member.Name == NameOnSheet);
            client.Host.Drag(SheetPlay.OnSheet<SheetSwipe>("swipe").Single().Object, new(200, 0));
            client.Settle();
            Assert.Equal(members[place + 1].Name, NameOnSheet);
            client.Host.Press(Key.Escape);
            Await(ScreenType.GuildMemberList);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Another_guilds_member_is_looked_at_and_left_again(bool portrait)
    {
        client = new PlayedClient(portrait).EnterGuild().EnterHall(RankingType.Guilds, rank: 3);
        // Upright, the charter opens only after a click on the selected guild; in the wide layout
        // it is there already.
        if (portrait) client.Click(HallPlay.Selected<GuildRank>().Object);
        client.Settle().Use("membersButton");
        client.Click(Main.Root.GetAllBelow<OtherMemberItem>().First(row => row.Running).Object);
        client.Settle();
        Assert.True(HasSheet);
        client.Host.Press(Key.Escape);
        client.Settle();
        Assert.False(HasSheet);
        // The first Escape closes the sheet and must leave the member list beneath it open.
        Assert.Single(All<KestroScrollList>("otherGuildMemberList"));

        // Upright there is one layer more to close, the same one that needed the extra click
        // above.
        for (int presses = portrait ? 2 : 1; presses > 0; presses--) client.Settle().Host.Press(Key.Escape);
        Await(ScreenType.HallOfFame);
        Assert.Empty(All<KestroScrollList>("otherGuildMemberList"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_attackers_name_leads_to_his_charter_and_Escape_back_to_the_windows(bool portrait)
    {
        client = new PlayedClient(portrait).EnterGuild();
        client.Bless("guildattacked");
        client.OpenTab(ScreenType.GuildActions);
        // Several texts bear this name; only the one with a link in it names the attacker.
        client.ClickLink(All<KestroText>("infoText").Single(info => info.Links.Any()), "showguild");
        Assert.Single(All<KestroButton>("membersButton"));
        client.Host.Press(Key.Escape);
        client.Settle();
        Assert.Equal(ScreenType.GuildHUB, Screen);
        Assert.Empty(All<KestroButton>("membersButton"));
        // Joining the defence proves that the guild's windows still work after the way to the
        // charter and back.
        client.Use("primaryButton");
        Assert.True(OwnGuild.OwnMember!.JoinsDefense);
    }

    [Fact]
    public void The_ranking_of_all_worlds_shows_a_guilds_last_fight()
    {
        client = new PlayedClient().Enter(level: 30).CloseDialogs().EnterHall(RankingType.GlobalGuilds, rank: 2);
        // The first answer gets lost, which must end in a dialog and not in a screen that waits.
        // The fault is used up by then, so the second click plays the fight.
        client.World.Control.Fail("getLastGroupFightGlobal", FaultKind.Lost);
        client.Use("replayButton").Await(ScreenType.Dialog);
        Click("okButton");
        client.Use("replayButton");
        SkipFight();
        Await(ScreenType.GlobalHallOfFame);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Strangers_are_invited_by_name_and_from_their_sheets_and_one_invitation_is_withdrawn(bool portrait)
    {
        client = new PlayedClient(portrait).FoundGuild().OpenManagement();
        // Six strangers are needed: the first is invited from his sheet, the other five by name.
        string[] names = client.Outsiders()[..6];
        foreach (string name in names[1..])
        {
            client.Click(All<KestroInputField>("invitePlayerNameInput").Single().Object);
            // The blanks around the name are typed on purpose; the invitation has to find the
            // stranger all the same.
            client.Host.Type($" {name} ");
            client.Use("confirmActionButton").Use("okButton");
        }

        client.Use("removeButton").CloseDialogs();
        new ShowPlayerCommand(names[0], ScreenPosition.Right, CharacterScreenMode.Other).Execute();
        client.Settle().TurnTo(CharacterTab.Interactions);
        // The sheet's action buttons share one name, so the right one is known by its icon.
        client.Click(SheetPlay.OnSheet<SheetActionButton>("interactionButtons")
            .Single(button => button.Object.GetAllBelow<Image>().Any(icon => icon.Sprite == IconProvider.InviteToGuildIcon)).Object);
        client.Use("okButton");
        // Five by name, less one withdrawn, plus one from the sheet: 5 - 1 + 1 = 5.
        Assert.Equal(5, OwnGuild.Invitees);

        client.Bless("time", 600);
        // Chance decides who accepts: at least one stranger beside the founder makes 2, all five
        // make 6.
        Assert.InRange(OwnGuild.RealMembers, 2, 6);
        client.Bless("day", 4);
        // After four days nobody is left undecided, whether he came or not.
        Assert.Equal(0, OwnGuild.Invitees);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Dragging_the_pets_turns_to_the_next_habitat_in_a_ring(bool portrait)
    {
        client = new PlayedClient(portrait).EnterGuild(GuildRankType.Leader);
        client.Bless("guildpet");
        client.Visit(NavigationSection.Guild).OpenTab(ScreenType.GuildUpgrades).Use("iconButton");
        int pet = OwnGuild.PetID;
        // Begins at Shadow: a drag to the right goes back over the edge to Water, one to the left
        // returns to Shadow, another goes on to Light.
        foreach (var (way, habitat) in new[] { (200, PetType.Water), (-200, PetType.Shadow), (-200, PetType.Light) })
        {
            client.Host.Drag(All<GuildPetView>("cards").First().Object, new(way, 0));
            // The extra second lets the turning come to rest before the tab is read.
            client.Settle().Host.Run(seconds: 1);
            Assert.Equal((int)habitat, All<TabController>("tabController").Single().Tab);
        }

        // Turning the pages only looks; the guild's pet changes with the click on a card, here the
        // first of its habitat.
        Assert.Equal(pet, OwnGuild.PetID);
        client.Use("cards");
        Assert.Equal(21, OwnGuild.PetID);
    }

    [Fact]
    public void A_raid_declared_before_a_restart_is_fought_after_it_and_adds_ten_to_both_skills()
    {
        string file = Path.Combine(Files.Folder, "world.db");
        client = new PlayedClient(file: file).EnterGuild(GuildRankType.Officier);
        client.Bless("guildraids", 3);
        client.OpenTab(ScreenType.GuildActions).Use("primaryButton").Use("raidButton").UseTwice("declareRaidButton").Use("primaryButton");
        // The first client must let go of the world before another opens the same file. Everything
        // held in memory is then forgotten, so guild, raid and sign-up can come only from the
        // file.
        client.Dispose();
        ForgetAllButFiles();

        client = new PlayedClient(file: file);
        new LoginCommand(PlayedClient.Name, PlayedClient.Password).Execute();
        client.Settle().Visit(NavigationSection.Guild);
        Assert.True(OwnGuild.IsOnRaid && OwnGuild.OwnMember!.JoinsAttack);
        // Read before the raid is fought, as the base for the comparison.
        long gold = Model.Tavern.RewardGuildGoldBonus;
        long experience = Model.Tavern.RewardGuildXPBonus;
        client.Bless("time", 3600);
        // Three raids were won before, so this is the fourth. Ten more on each skill add 10 / 5 =
        // 2 to each bonus, as the bonus is a fifth of the skill.
        Assert.Equal((4, gold + 2, experience + 2), (OwnGuild.RaidLevel, Model.Tavern.RewardGuildGoldBonus, Model.Tavern.RewardGuildXPBonus));

        new CheckGuildFightCommand().Execute();
        client.Settle().Use("okButton");
        SkipFight();
        Await(ScreenType.GuildHUB);
    }
}
