/*
 * Plays guild life through a driven client and compares the model with what the clicks should have
 * done. A test sets the inherited client, brings the hero into a guild with Enter, FoundGuild or
 * EnterGuild, clicks named objects with Use and then reads OwnGuild or Model. Bless changes the
 * practice world behind the interface's back, so where a test needs the news at once, a
 * PollRequest fetches it. Values to be compared later are copied before the step that changes
 * them. Tests that take a portrait flag run in both screen layouts, because the same names must
 * lead to the same result in either.
 */
using static KestroGames.Varnquist.Stage.GuildPlay;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Finding, joining, founding, leading and leaving a guild, and its fights.</summary>
public class GuildTests : WithClient
{
    /// <summary>
    /// In seconds, the unit in which Wait is given its time here: 5 * Hour is 18,000.
    /// </summary>
    const int Hour = 3600;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_beginner_joins_improves_the_treasure_leaves_and_knows_the_names_when_he_returns(bool portrait)
    {
        client = new PlayedClient(portrait).Enter(level: 5).Visit(NavigationSection.Guild);
        client.Bless("gold", 100_000);
        // The search needs guilds that take a hero of level 5; without them the next line would
        // have nothing to enter.
        Assert.True(Model.Guilds.JoinableGuilds.Count >= 5);
        client.Use("guildSearchButton").Use("enterButton").Await(ScreenType.GuildHUB);
        // Both are kept before anything is bought or left: the name proves later that the same
        // guild was found again, the skill is the base for the increase by one.
        string name = OwnGuild.Name;
        short treasure = OwnGuild.TreasureSkill;

        client.OpenTab(ScreenType.GuildUpgrades).Use("button");
        // One purchase counts twice, for the hero and for his guild: from a treasure of 7 the pair
        // becomes (1, 8). The cast is needed because treasure + 1 is an int while the skill is a
        // short.
        Assert.Equal((1L, treasure + 1), (Model.Players.Own.GoldSkill, (int)OwnGuild.TreasureSkill));
        // The tavern's bonus is a fifth of the guild's total, so a total of 10 gives 2.
        Assert.Equal(OwnGuild.TotalOf(GroupSkill.Treasure) / 5, Model.Tavern.RewardGuildGoldBonus);

        // Leaving has to be confirmed, and only the arrival in the town shows that it went
        // through; the model must then hold no guild.
        client.OpenManagement().Use("leaveButton").Use("okButton").Await(ScreenType.Town);
        Assert.Null(Model.Guilds.Own);
        client.Visit(NavigationSection.Guild).Use("guildSearchButton").Use("enterButton").Await(ScreenType.GuildHUB);
        Assert.Equal(name, OwnGuild.Name);
        // Open join places stand among the members too and are passed over, since the check is
        // about people whose names must be known again after the return.
        Assert.All(OwnGuild.Members.Where(member => !member.IsOpenJoinSlot), member => Assert.NotEqual("", member.Name));
    }

    /// <summary>
    /// Goes through a founder's rights in an order that matters: a place must be open before
    /// somebody can come, and the newcomer must be gone before the founder can leave.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_founder_paints_arms_opens_a_place_promotes_and_kicks_who_comes_and_dissolves(bool portrait)
    {
        client = new PlayedClient(portrait).FoundGuild();
        int crest = OwnGuild.COA!.Helm;
        client.OpenTab(ScreenType.GuildOverview).Use("editArmsButton").Use("designNameOn").Use("applyButton");
        // One click on designNameOn goes one helm further and wraps at the end: with 10 variants,
        // 3 becomes 4 and 9 becomes 0.
        Assert.Equal((crest + 1) % GameDataProvider.COAData.HelmVariants, OwnGuild.COA!.Helm);

        // Two places are opened and one is taken back, which leaves 2 - 1 = 1 for the stranger who
        // is to come.
        client.OpenManagement().Use("tabButtons", 4).Use("confirmActionButton").Use("confirmActionButton").Use("removeButton");
        Assert.Equal(1, OwnGuild.JoinSlotCount);
        // The hour gives a stranger time to take the open place, and the poll tells the client of
        // him. Without either, there would be no second member to edit.
        client.Wait(Hour);
        client.Do(new PollRequest());
        client.Settle().Use("editPlayerButton").UseTwice("promoteButton");
        // Place 0 is the founder's, so the newcomer stands at 1; had nobody come, this line would
        // fail as well.
        Assert.Equal(GuildRankType.Officier, OwnGuild[1]!.Rank);

        // With another member present the confirmed leave must not take the leader out, so he
        // still has his guild here.
        client.Use("leaveButton").Use("okButton");
        Assert.True(Model.Guilds.HasOwnGuild);
        // Two steps down: from officer to plain member, then out of the guild. Now the founder is
        // alone, and the same clicks that failed before take him to the town.
        client.Use("editPlayerButton").UseTwice("demoteButton").Use("editPlayerButton").UseTwice("demoteButton");
        client.Use("leaveButton").Use("okButton").Await(ScreenType.Town);
        Assert.False(Model.Guilds.HasOwnGuild);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void An_officer_declares_loads_and_joins_an_attack_which_changes_the_honour(bool portrait)
    {
        client = new PlayedClient(portrait).EnterGuild(GuildRankType.Officier).OpenTab(ScreenType.GuildActions);
        client.Use("primaryButton").Use("guildFightButton").Use("fightButton");
        // The first click on fightButton declares nothing yet; the attack stands only after the
        // second one below.
        Assert.False(OwnGuild.IsAttacking);
        client.Use("fightButton").Use("secondaryButton").Use("buttons", 1).UseTwice("loadButton").Use("primaryButton");
        // Two clicks on loadButton make two mushrooms, and the last primaryButton signs the
        // officer up for his own attack.
        Assert.Equal((true, 2, true), (OwnGuild.IsAttacking, (int)OwnGuild.CatapultMushrooms, OwnGuild.OwnMember!.JoinsAttack));

        // Copied before the fight is held, as the poll overwrites the guild's values.
        long honor = OwnGuild.Honor;
        client.Bless("guildfight");
        client.Do(new PollRequest());
        // Honour is only required to differ, so the test holds for a victory and for a defeat. The
        // catapult must have been used up at least in part, from 2 downwards.
        Assert.True(OwnGuild.AttackIsCoolingDown && OwnGuild.CatapultMushrooms < 2 && OwnGuild.Honor != honor);
        new FightGuildBattleCommand(AGuildFightCommand.Replay(FightType.Battle)).Execute();
        SkipFight();
        Await(ScreenType.GuildHUB);
    }

    [Fact]
    public void The_town_offers_an_unseen_battle_and_asks_no_more_after_a_no()
    {
        client = new PlayedClient().EnterGuild(GuildRankType.Leader);
        // The first time the answer is yes: the fight is shown, can be skipped and ends in the
        // guild, not in the town where the question was asked.
        ReturnAfterDefence();
        Click("okButton");
        SkipFight();
        Await(ScreenType.GuildHUB);
        Assert.True(OwnGuild.DefenseIsCoolingDown);

        ReturnAfterDefence();
        Click("cancelButton");
        // After a no, even a fresh poll must not bring the battle's number back, or the town would
        // ask again.
        client.Settle().Do(new PollRequest());
        Assert.Null(Model.CombatLog.GetGuildBattleID());

        // A no counts until the logout.
        new LogoutCommand("test").Execute();
        new LoginCommand(PlayedClient.Name, PlayedClient.Password).Execute();
        Await(ScreenType.Town);
        client.CloseDialogs().Visit(NavigationSection.Guild);
        // Nothing more is asserted after this call because it checks the title of the question
        // itself: after a new login the town must ask again.
        ReturnAfterDefence();

        // Has the guild attacked and the fight held, lets the client learn of it and enters the
        // town. It returns with the battle question on top, ready for okButton or cancelButton.
        void ReturnAfterDefence()
        {
            client.Bless("guildattacked");
            client.Bless("guildfight");
            client.Do(new PollRequest());
            Features.Open(NavigationSection.Town);
            // Other windows may lie over the question, so Escape closes them one by one, with a
            // Settle before each look at what is on top. If no dialog is left at all, the loop
            // ends too and the title check fails.
            for (client.Settle(); Dialog is not (ScreenType.Dialog or ScreenType.None); client.Settle()) client.Host.Press(Key.Escape);
            Assert.Equal(LocaProvider.Localize("guild_battle_title"), TextOf("titleText"));
        }
    }

    [Fact]
    public void Over_ten_days_the_strangers_fight_and_a_diligent_member_becomes_officer()
    {
        client = new PlayedClient().EnterGuild(level: 57, guild: 20);
        // Ends on the day of the promotion, or after ten days without one, in which case the
        // assertion below fails. The poll at the end of a turn refreshes the rank that this
        // condition reads.
        for (int day = 0; day < 10 && OwnGuild.OwnMember!.Rank == GuildRankType.Member; day++)
        {
            client.Bless("day");
            // Signed up anew on each day, before the five hours in which the others have time to
            // fight.
            client.Do(new GroupReadyAttackRequest());
            client.Wait(5 * Hour);
            client.Do(new PollRequest());
        }
        Assert.Equal(GuildRankType.Officier, OwnGuild.OwnMember!.Rank);
    }

    [Fact]
    public void A_leader_writes_the_charter_and_chooses_the_pet()
    {
        client = new PlayedClient().EnterGuild(GuildRankType.Leader);
        client.Bless("guildpet");
        client.Visit(NavigationSection.Guild).OpenTab(ScreenType.GuildOverview);
        var field = All<KestroInputField>("inputField").Single();
        client.Click(field.Object);
        // What is typed goes to the field that was clicked, and with everything selected it
        // replaces the old text instead of being added to it.
        field.SelectAll();
        client.Host.Type("Ours § only /// for all");
        client.Use("tabButtons", 1).Use("chatLanguageButton");
        All<KestroScrollList>("languageScrollList").Single().SelectedIndex = 3;
        client.Use("languageOkButton").OpenTab(ScreenType.GuildUpgrades).Use("iconButton").Use("tabButtons", 1).Use("cards", 1);
        // The text must survive with its § and its slashes. The fourth language in the list is
        // "de", and the second card on the second tab is pet 22.
        Assert.Equal(("Ours § only /// for all", "de", 22), (OwnGuild.Description, OwnGuild.ChatLanguage, OwnGuild.PetID));
    }

    [Fact]
    public void Demon_and_hydra_are_fought_once_a_day()
    {
        client = new PlayedClient().EnterGuild(level: 300).OpenTab(ScreenType.GuildActions);
        foreach (int tile in (int[])[2, 3])
        {
            // Several tiles have a primaryButton, so it is looked up inside the tile and not on
            // the whole screen.
            client.Click(All<GuildActionTileView>("tiles").ElementAt(tile).Object.Find("primaryButton")!);
            SkipFight();
            client.Await(ScreenType.GuildHUB).CloseDialogs();
        }
        Assert.True(OwnGuild.FoughtPortalToday && OwnGuild.PortalEnemyLifePercent < 100);
        Assert.Equal(2, All<LocaText>("secondaryInfoText").Count());

        // The daily limit belongs to the hero: changing his guild twice must not give him another
        // hydra on the same day.
        client.Bless("guild", 0);
        client.Bless("guild", 1);
        Assert.False(Model.Players.Own.CanFightHydraToday);
    }

    [Fact]
    public void Escape_closes_only_a_members_sheet_and_an_officer_revolts_after_three_weeks()
    {
        client = new PlayedClient().EnterGuild(GuildRankType.Officier).OpenTab(ScreenType.GuildMemberList).Use("button");
        Assert.True(OnTop.HasSubscreen(ScreenType.CharacterPortrait));
        client.Host.Press(Key.Escape);
        // One Escape takes away the sheet alone; the guild's screen beneath it has to stay.
        Assert.Equal((ScreenType.GuildHUB, false), (Screen, OnTop.HasSubscreen(ScreenType.CharacterPortrait)));

        client.OpenManagement();
        // The button is there from the start but locked; an absence of 21 days, three weeks,
        // unlocks it.
        Assert.False(All<KestroButton>("revoltButton").Single().Interactable);
        client.Bless("guildaway", 21);
        client.Use("revoltButton").Use("okButton");
        Assert.Equal(GuildRankType.Leader, OwnGuild.OwnMember!.Rank);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_level_that_does_the_guild_no_good_is_bought_only_after_a_question(bool portrait)
    {
        client = new PlayedClient(portrait).EnterGuild();
        client.Bless("guildskill", 500);
        // A no must leave the skill at 0, so that the yes below brings exactly 1. The third
        // button, for the pet, asks nothing and takes its level to 2 at once.
        client.OpenTab(ScreenType.GuildUpgrades).Use("button", 1).Use("cancelButton");
        Assert.Equal(0, Model.Players.Own.XPSkill);
        client.Use("button", 1).Use("okButton").Use("button", 2);
        Assert.Equal((1, 2), (Model.Players.Own.XPSkill, Model.Players.Own.OwnPetLevel));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_leader_hands_over_and_leaves_then_joins_and_attacks_from_charters(bool portrait)
    {
        client = new PlayedClient(portrait).EnterGuild(GuildRankType.Leader);
        client.Do(new GroupSetDescriptionRequest(OwnGuild.COA!.ToString(), "Ours /// for all"));
        client.OpenManagement().Use("editPlayerButton").UseTwice("promoteButton").Use("leaveButton").Use("okButton").Await(ScreenType.Town);
        ShowCharter(1);
        // The guild he has just left is number 1. Its charter shows only what follows the slashes,
        // with the leading space kept.
        Assert.Equal(" for all", All<KestroInputField>("inputField").Single().Text);

        ShowCharter(3).Use("enterGuildButton").Await(ScreenType.GuildHUB);
        // An attack needs a rank, and he has joined guild 3 as a newcomer, so the rank is given to
        // him before he opens the next charter.
        client.Bless("guildrank", (int)GuildRankType.Leader);
        ShowCharter(4).UseTwice("attackButton");
        Assert.Equal(4, OwnGuild.AttackTarget);
        // Once declared, the attack cannot be declared again from the charter, which names the
        // attacker in place of the button.
        Assert.Empty(All<KestroButton>("attackButton"));
        Assert.Contains(OwnGuild.Name, All<LocaText>("defenseStateText").Single().Get<RichText>()!.PlainText);

        // Goes to the hall of fame first, so that the charter opens over the same screen each
        // time, and returns the settled client for further clicks.
        PlayedClient ShowCharter(long id)
        {
            client.Visit(NavigationSection.HallOfFameNational);
            new ShowGuildCommand(id, null).Execute();
            return client.Settle();
        }
    }

    /// <summary>
    /// Sends orders directly, past the interface that might hide their buttons, so that it is the
    /// world itself that has to refuse them.
    /// </summary>
    [Fact]
    public void The_world_refuses_a_plain_member_what_needs_a_rank()
    {
        client = new PlayedClient().EnterGuild();
        long leader = OwnGuild.Leader!.ID;
        long last = OwnGuild[3]!.ID;
        ARequest[] orders =
        [
            new GroupRaidDeclareRequest(), new GroupAttackDeclareRequest(2), new GroupRemoveMemberRequest(last), new GroupSetOfficerRequest(last),
            new GroupSetLeaderRequest(Model.Players.Own.ID), new GroupRemoveMemberRequest(leader), new GroupSetRequirementRequest("none"),
            new GroupSetEmblemRequest(new COA(1)), new GroupInviteMemberRequest(5), new GroupSetJoinSlotRequest(-1, 1), new GroupDestroyRequest(1),
        ];
        foreach (var order in orders)
        {
            // Emptied on each turn: an order that gets no answer then fails with "" instead of
            // passing on the refusal of the one before.
            string refusal = "";
            order.ResponseAction = response => refusal = response.ErrorMessage;
            order.Execute();
            client.Settle().CloseDialogs();
            // The order's name stands on both sides only so that a failure tells which order it
            // was.
            Assert.Equal((order.RequestName, "not your rank"), (order.RequestName, refusal));
        }
    }
}
