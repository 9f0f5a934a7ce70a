/*
 * Plays the guild tournament through a simulated client that rides a lift between fights, shop,
 * raids and ranking. Tests open a session in the client field, use Bless to put the server into
 * the state they need, act by clicks, keys or direct requests, and wait for the lift or a screen
 * before they compare the model with the shown texts. The two theories over faults at the end hand
 * a command and the click that sends it to Suffer; Prepare brings the lift to where that click is
 * possible. Seen finds parts among the drawn graphics, because floors repeat each other's names.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>The guild tournament, from the intro to the medal.</summary>
public class TournamentTests : WithClient
{
    const NavigationSection Shop = NavigationSection.GuildTournamentShop, Raids = NavigationSection.GuildTournamentRaid;

    static GuildTournament Tournament => Model.GuildTournament;
    static GuildTournamentElevatorDoors? Doors => Main.Root.GetBelow<GuildTournamentElevatorDoors>();
    /// <summary>
    /// The comparison is exact, so a door that is still moving counts as not shut. Wait for the
    /// lift before asking; with no doors in the scene this throws.
    /// </summary>
    static bool AreDoorsShut => Doors!.DoorLeft.Rect.AnchoredPosition.X == Doors.DoorClosedX;
    static SceneObject FirstTray => Main.Root.GetBelow<GuildTournamentShopSnackItem>()!.Object;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_fiftieth_floor_pays_what_was_promised_and_leads_into_the_next_area(bool portrait)
    {
        client = new PlayedClient(portrait).JoinLift();
        client.Bless("gtfloor", 50);
        // Both numbers are read before the win, because the promise and the balance may change
        // with it. Single also makes sure that exactly one gold reward was promised.
        long gold = Model.Ressources.Coins + Tournament.MonsterRewards.Single(reward => reward.Type == RewardType.Gold).Amount;
        client.WinFloor().Await(ScreenType.GuildTournamentAreaSwitch);
        Assert.StartsWith("gt_lust_", Find("titleText").Get<LocaText>()!.TextID);
        Assert.False(CanClick("continueButton"));

        // The button cannot be clicked when the screen comes up, so some time has to pass before
        // Return can lead on to the lift.
        client.Host.Run(seconds: 2);
        client.Host.Press(Key.Return);
        client.AwaitLift();
        Assert.Equal(("Floor 51 of 500", gold, 15), (ShownText("componentBannerText"), Model.Ressources.Coins, Tournament.Points));
        Assert.False(AreDoorsShut);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_doors_move_after_a_win_and_on_a_ride_only_if_events_are_animated(bool animated)
    {
        client = new PlayedClient().JoinLift();
        // Set after joining and before the win, so that the doors and the ride below both follow
        // the chosen setting.
        Model.Settings.EventAnimations = animated;
        int movingFrames = 0;
        // Counts frames while the game runs, since by the time AwaitLift returns a finished
        // movement can no longer be seen. The handler has to be attached before the win for that
        // reason.
        client.Host.Framed += () => movingFrames += Screen == ScreenType.GuildTournamentRanking && Doors is { IsAnimating: true } ? 1 : 0;
        client.WinFloor().AwaitLift();
        Assert.Equal((animated, "10"), (movingFrames > 0, Seen("pointsAmountText").GetBelow<RichText>()!.PlainText));
        client.Host.Click("shopButton");
        // Read right after the click: an animated ride still shows floor 2, reached by the win
        // above, while a ride without animation is already at the stall.
        Assert.Equal(animated ? "Floor 2 of 500" : "Snack Stall", ShownText("componentBannerText"));
    }

    [Fact]
    public void The_guilds_are_as_many_as_before_whoever_has_looked_at_the_heroes()
    {
        client = new PlayedClient().JoinLift();
        long guilds = Model.Ranking.GuildTournament.MaxRank;
        // The visit to the heroes lies between reading MaxRank and opening the list. If it
        // disturbed the ranking of the guilds, the two counts would differ.
        client.Visit(NavigationSection.HallOfFameNational).Visit(NavigationSection.GuildTournament).AwaitLift().Click("guildsTab");
        client.Settle();
        Assert.Equal(guilds, Find("guildList").Get<KestroScrollList>()!.ItemCount);
    }

    [Fact]
    public void The_cabin_on_the_portal_of_the_town_leads_in()
    {
        // MeetLift stops before the join, which the enterButton of the intro sends, so the portal
        // still has the intro to lead to.
        client = new PlayedClient().MeetLift().Visit(NavigationSection.Town).CloseDialogs();
        OnTop.Object.GetBelow<TownEventReminder>()!.ResetEventReminder();
        client.Click("portalSpecialImage");
        Await(ScreenType.GuildTournamentIntro);
    }

    [Fact]
    public void An_outdated_program_is_asked_to_update_instead()
    {
        client = new PlayedClient().JoinLift().Visit(NavigationSection.Town).CloseDialogs();
        // Changed in the model after the login, so the version matters only when the tournament is
        // visited.
        Model.Config.required_client_version_min = "999.999.999";
        Visit(NavigationSection.GuildTournament);
        // The screen must still be the town: the request to update comes as a dialog and the visit
        // does not go through.
        Assert.Equal((ScreenType.Town, "client_update_needed_text"), (Screen, Find("contentText").Get<LocaText>()!.TextID));
    }

    [Fact]
    public void A_fight_from_the_inbox_does_not_claim_the_rewards_of_a_later_one()
    {
        client = new PlayedClient().JoinLift().WinFloor().AwaitLift().FinishAt(rank: 1);
        // The claim comes after the fight that is opened from the inbox below. Were its rewards
        // taken for those of the old fight, the result would list them as FightFact entries.
        client.Do(new GroupTournamentClaimRequest());
        client.CloseDialogs();
        new OpenInboxCommand(InboxScreenMode.Battles).Execute();
        client.Settle().Click("showCombatButton");
        Await(ScreenType.Fight);
        Click("skipBattleButton");
        client.Host.Until(() => IsShown("okButton"), what: "the result");
        Assert.Empty(OnTop.Object.GetAllBelow<FightFact>());
    }

    [Fact]
    public void The_end_takes_the_counters_from_the_raids_and_the_next_start_leads_to_the_intro()
    {
        client = new PlayedClient().JoinLift().RideTo(Raids).FinishAt(rank: 1);
        Assert.Null(Main.Root.GetBelow<LiftCounters>());
        Assert.Equal("1. The Waiting Room", ShownText("areaHeader"));
        // Starts the next tournament while the raids are still open, so the intro has to appear
        // without any click.
        client.Bless("tournament", 2);
        Await(ScreenType.GuildTournamentIntro);
    }

    [Fact]
    public void The_chains_run_only_on_a_ride()
    {
        client = new PlayedClient().JoinLift();
        var chain = Main.Root.GetBelow<LiftChain>()!.Rect;
        Assert.Equal(0, chain.AnchoredPosition.Y);

        client.RideTo(Shop).Host.Run(seconds: 1);
        // Where the chain comes to rest does not matter, only that the ride has moved it from zero
        // and that another half second changes nothing.
        float stopped = chain.AnchoredPosition.Y;
        Assert.NotEqual(0, stopped);
        client.Host.Run(seconds: 0.5);
        Assert.Equal(stopped, chain.AnchoredPosition.Y);
    }

    [Fact]
    public void The_doors_stay_shut_without_a_guild_and_at_the_bottom()
    {
        client = new PlayedClient().JoinLift(guild: 0);
        Assert.True(AreDoorsShut);
        // Having a guild is what opens the doors here. The blessings also put it on the last
        // floor, which is not yet beaten, and give it tickets for the fight.
        client.Bless("guild", LiftPlay.UsualGuild);
        client.Bless("gtfloor", 500);
        client.Bless("gttickets", 99);
        client.Settle();
        Assert.False(AreDoorsShut);

        client.WinFloor().CloseDialogs().AwaitLift();
        // There is no floor 501, so the banner reads 500 before and after the win. The shut doors
        // and the info box are what tells a beaten last floor from an open one.
        Assert.Equal((true, "Floor 500 of 500", "Rock bottom"), (AreDoorsShut, ShownText("componentBannerText"), ShownText("infoBoxTitle")));
    }

    [Fact]
    public void A_snack_is_paid_in_tickets_and_counts_down_with_the_fights()
    {
        client = new PlayedClient().JoinLift();
        client.Host.Press(Key.Up);
        client.AwaitLift();
        // Kept before buying, so that the snack and its price are compared with what was on offer
        // at the click.
        var offer = Tournament.SnackPurchaseData[0];
        client.Click(FirstTray);
        Click("okButton");
        // The expected rest starts from the 15 tickets held at the beginning: an offer for 4 would
        // leave 11.
        Assert.Equal((offer.Snack, 15 - offer.Cost), (Tournament.ActiveSnack, Tournament.Tickets));

        client.RideTo(NavigationSection.GuildTournamentMonster).Perform().AwaitLift();
        // One fight has used up one portion, so a snack bought with an amount of 5 would now show
        // 4.
        Assert.Equal($"{offer.Snack.Amount - 1}", ShownText("activeSnackText"));
    }

    [Fact]
    public void An_offer_that_changes_under_its_dialog_is_not_bought()
    {
        client = new PlayedClient().JoinLift().RideTo(Shop);
        client.Click(FirstTray);
        // The reroll is sent directly, leaving the dialog open over an offer that has changed. The
        // confirmation after it must neither activate a snack nor cost a ticket.
        client.Do(new GroupTournamentShopRerollRequest());
        Click("okButton");
        Assert.Equal((false, 15), (Tournament.ActiveSnack.IsActive, Tournament.Tickets));
    }

    [Fact]
    public void A_dialog_that_comes_up_under_the_pointer_explains_nothing_before_it_moves()
    {
        client = new PlayedClient(portrait: true).JoinLift().RideTo(Shop);
        // Opened a first time only to learn where the picture lies on the screen. The pointer can
        // then wait at that place before the dialog comes up again.
        client.Click(FirstTray);
        var snack = Find("snackImage").Rect;
        var place = snack.ToScreen(snack.Rect.Center);
        client.CloseDialogs();
        Pointer.Move(place);
        client.Settle();
        // Calling the handler directly leaves the pointer where it is; a real click would have to
        // bring it to the tray and spoil the setup.
        FirstTray.GetBelow<KestroButton>()!.OnPointerClick(new());
        client.Await(ScreenType.GuildTournamentShopPurchaseDialog);
        Assert.Empty(ToolTip.VisibleTooltips);
        // The smallest step is enough, and it stays on the picture, so the tooltip can only come
        // from the movement.
        Pointer.Move(place + Vector2.One);
        client.Settle();
        Assert.Single(ToolTip.VisibleTooltips);
    }

    [Fact]
    public void Every_snack_names_its_power_and_what_it_changes()
    {
        client = new PlayedClient().JoinLift(own: Class.Assassin);
        // With no bonus the power of 17 given in Tip reaches the text unchanged, which the search
        // for 17% relies on.
        Tournament.BonusEffectPower = 0;
        Model.Players.Own.RuneFireDamageReductionBonus = 70;
        // Skip(1) leaves out the lowest value of the enum, as GetValues returns them in order.
        foreach (var type in Enum.GetValues<GuildTournamentSnackType>().Skip(1))
        {
            Assert.Contains("17%", Tip(type));
            // The comparisons with <= rest on the order of the enum. A snack type inserted in
            // between falls into a group by its position, so check these two lines when the enum
            // grows.
            bool isPerWeapon = type is <= GuildTournamentSnackType.ElectroShock or GuildTournamentSnackType.ProteinShake;
            bool hasTwoLines = isPerWeapon || type is <= GuildTournamentSnackType.MintGum or GuildTournamentSnackType.GranolaBar;
            // Splitting at the arrow gives one piece more than there are arrows, hence the minus
            // one. Two lines of change mean two arrows and three pieces; the chocolate coin
            // changes no value and has none.
            Assert.Equal(hasTwoLines ? 2 : type == GuildTournamentSnackType.ChocolateCoin ? 0 : 1, Tip(type).Split(TextIcons.TooltipArrow).Length - 1);
        }
        // 70 and 17 would make 87, but the tip has to stop at 75, so this checks the upper limit
        // as well as the arrow.
        Assert.Contains($"70% {TextIcons.TooltipArrow} {"75%".MakeGreen()}", Tip(GuildTournamentSnackType.ChiliIce));

        static string Tip(GuildTournamentSnackType type) => GuildTournamentSnackTooltipHelper.GetTooltipText(new(type, default, 5, 17), Model.Players.Own);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_raid_is_paid_once_told_in_the_morning_and_can_be_watched(bool portrait)
    {
        client = new PlayedClient(portrait).JoinLift();
        client.Bless("gtfloor", 101);
        client.RideTo(Raids).Click("signUpButton");
        // Dragging to the left turns to the second area, where the guild signs up again.
        client.Host.Drag(Seen("tokenReward"), new(-300, 0));
        client.Click("signUpButton");
        // Two sign-ups have cost only one price: 15 tickets less 5 leave 10, and the later area
        // has replaced the first.
        Assert.Equal((2, 10), (Tournament.CurrentSignedUpArea, Tournament.Tickets));
        // Turns one area further, to one that cannot be signed up for.
        client.Host.Press(Key.Right);
        Assert.False(Seen("signUpButton").Get<KestroButton>()!.Interactable);

        long wood = Model.Ressources.Wood;
        client.SleepInHotel();
        Assert.Contains("floor 81", TextOf("descriptionText"));
        Click("claimButton");
        client.Await(ScreenType.GuildTournamentDailyLevelUpDialog).CloseDialogs().AwaitLift().RideTo(Raids).Click("rightButton");
        Assert.True(Model.Ressources.Wood > wood);
        // Claiming clears both the sign-up and yesterday's reward, so the raid cannot be paid a
        // second time.
        Assert.Equal((0, false), (Tournament.CurrentSignedUpArea, Tournament.CanClaimDailyRewardYesterday));

        client.Click("showFightButton");
        SkipFight();
        client.AwaitLift();
        // After the fight the raids are back at the area that was watched, without turning the
        // page again.
        Assert.StartsWith("2. ", ShownText("areaHeader"));
    }

    [Fact]
    public void A_raid_that_was_being_watched_at_the_logout_is_forgotten()
    {
        client = new PlayedClient().JoinLift();
        client.Bless("gtfloor", 101);
        client.RideTo(Raids).Click("rightButton");
        client.Click("signUpButton");
        client.SleepInHotel().CloseDialogs().AwaitLift().RideTo(Raids).Click("rightButton");
        client.Click("showFightButton");
        Await(ScreenType.Fight);

        // The logout happens in the middle of the fight, before the return to the raids could use
        // the remembered area.
        new LogoutCommand("test").Execute();
        new LoginCommand(PlayedClient.Name, PlayedClient.Password).Execute();
        // Being connected is not enough, since requests may still be under way; the visit waits
        // until none is left.
        client.Host.Until(() => Model.Server.IsConnected && ARequest.RequestCount == 0, what: "the login");
        client.Visit(NavigationSection.GuildTournament).CloseDialogs().AwaitLift().RideTo(Raids);
        // The raids open at the first area again. A remembered raid would have led to the second.
        Assert.StartsWith("1. ", ShownText("areaHeader"));
    }

    [Fact]
    public void All_chests_of_a_day_are_claimed_in_one_step()
    {
        client = new PlayedClient().JoinLift();
        // Enough points for all chests at once, so that a single click has several of them to
        // claim.
        client.Bless("gtpoints", 1_000_000);
        Click("claimDailyRewardButton");
        Await(ScreenType.GuildTournamentDailyLevelUpDialog);
        Assert.Equal(("All chests!", 4), (TextOf("titleText"), Tournament.DailyRewardClaimed.FortressChests));
        client.CloseDialogs();
        Assert.False(CanClick("claimDailyRewardButton"));
    }

    [Fact]
    public void The_winners_take_their_prize_once_and_keep_their_medals()
    {
        client = new PlayedClient().JoinLift().FinishAt(rank: 1);
        long mushrooms = Model.Ressources.Mushrooms;
        client.Click("chestClosedImage");
        client.Click("claimRewardButton");
        client.AwaitLift();
        Assert.Equal((mushrooms + 60, true, "Collected"), (Model.Ressources.Mushrooms, AreDoorsShut, ShownText("claimInfoText")));
        // Sent past the buttons, to show that the server itself refuses a second claim and not
        // just the screen.
        Assert.Throws<InvalidOperationException>(() => client.Do(new GroupTournamentClaimRequest()));

        // With the tournament set to 0 the guild still shows medal and final rank. The start of
        // the next one, by the 2 below, takes the guild's flags away.
        client.CloseDialogs().Bless("tournament", 0);
        Visit(NavigationSection.Guild);
        Assert.Equal((PlayerSpecialFlags.GuildTournamentGold, "Final rank 1"), (Model.Players.Own.SpecialFlags, ShownText("finalRankText")));

        client.Bless("tournament", 2);
        client.Visit(NavigationSection.GuildTournament).Await(ScreenType.GuildTournamentIntro);
        Assert.Equal(default, Model.Guilds.Own!.SpecialFlags);
    }

    [Fact]
    public void The_badge_leads_to_the_guild_in_the_ranking_and_leaving_it_has_its_price()
    {
        client = new PlayedClient().JoinLift().WinFloor().AwaitLift();
        client.Bless("gtplace", 25);
        Visit(NavigationSection.Guild);
        Assert.Equal("Rank 25", Seen("rankButton").GetBelow<RichText>()!.PlainText);
        client.Click(Seen("rankButton"));
        client.AwaitLift();
        // The highlight lies inside the player's own row, so its parent is that row and the rank
        // is read there and not from the first row of the list.
        Assert.Equal("25", Seen("ownHighlight").Rect.Parent!.Object.Find("rankText")!.Get<RichText>()!.PlainText);

        new LeaveGuildCommand().Execute();
        Await(ScreenType.Dialog);
        // The win brought 10 points. Five percent of that is half a point, yet a whole one is
        // named and taken, which leaves the 9 checked below.
        Assert.Contains("5 percent of your points (1)", TextOf("contentText"));
        Click("okButton");
        client.Bless("guild", 3);
        // The ranking is fetched again, so that points and membership are compared after the
        // change of guild.
        client.Do(new GroupTournamentRankingOwnGroupRequest());
        Assert.Equal((9, false), (Tournament.Points, Tournament.GetMember(Model.Players.Own.ID)!.GuildTournamentDoesContribute));
    }

    [Fact]
    public void Showing_a_member_the_door_first_names_his_points()
    {
        client = new PlayedClient().JoinLift();
        // The buttons for managing members are used next, so the player is made leader first.
        client.Bless("guildrank", (int)GuildRankType.Leader);
        client.Visit(NavigationSection.Guild).OpenManagement().Use("editPlayerButton").UseTwice("demoteButton");
        client.Use("editPlayerButton", 3).UseTwice("demoteButton").Await(ScreenType.Dialog);
        // The member is found by the name in the dialog and not by his place in the list, so the
        // order of the rows does not matter. Single fails if the text fits nobody or several.
        var named = Tournament.OwnGuildMembers.Single(member => TextOf("contentText").HasPrefix($"With {member.Name} ("));
        Assert.Contains($"loses {named.Points} tournament points", TextOf("contentText"));

        Click("okButton");
        client.Do(new GroupTournamentRankingOwnGroupRequest());
        Assert.Null(Tournament.GetMember(named.ID));
    }

    [Theory]
    [EveryFault("GroupTournamentBattle", "GroupTournamentMerchantBuy", "GroupTournamentRaidParticipant")]
    public void What_costs_tickets_is_paid_only_if_it_was_done(string command, FaultKind fault)
    {
        client = new PlayedClient().JoinLift();
        // Far enough down for a raid to be signed up for; the other two commands do not depend on
        // it.
        client.Bless("gtfloor", 51);
        // These two values serve the plain fight, which costs one ticket; the blocks below replace
        // them for the snack and the raid.
        string button = "fightButton";
        long price = 1L;
        if (command == "GroupTournamentMerchantBuy")
        {
            client.RideTo(Shop).Click(FirstTray);
            button = "okButton";
            price = Tournament.SnackPurchaseData[0].Cost;
        }
        if (command == "GroupTournamentRaidParticipant")
        {
            client.RideTo(Raids);
            button = "signUpButton";
            price = 5;
        }
        Suffer(command, fault, () => client.Host.Click(Seen(button)));
        if (Screen == ScreenType.Fight) SkipFight();
        // Polls before reading, so that tickets taken by a command whose answer got lost are known
        // to the client as well.
        client.AwaitLift().Do(new PollRequest());
        // With a late or lost answer the server has done its part and the price is gone: a raid
        // leaves 10/15. With the other faults nothing was done and it stays 15/15.
        Assert.Equal($"{(fault is FaultKind.Late or FaultKind.Lost ? 15 - price : 15)}/15", ShownText("ticketsAmountText"));
    }

    [Theory]
    [EveryFault("GroupTournamentJoin", "GroupTournamentMerchantReroll", "GroupTournamentViewRaid", "GroupTournamentClaimDaily",
        "GroupTournamentClaimDailyYesterday", "GroupTournamentClaim", "GroupTournamentPreview", "GroupTournamentRankingOwnGroup",
        "GroupTournamentRankingAllGroups")]
    public void What_else_fails_leads_back_to_the_lift(string command, FaultKind fault)
    {
        // The join can only fail for someone who has not joined, so that case starts before the
        // lift.
        client = command == "GroupTournamentJoin" ? new PlayedClient().MeetLift() : new PlayedClient().JoinLift();
        string button = Prepare(command);
        Suffer(command, fault, () => client.Click(Seen(button)));
        if (Screen == ScreenType.Fight) SkipFight();
        // A join that failed leaves the player at the intro, where the same button sends it again.
        if (Screen == ScreenType.GuildTournamentIntro) Click(button);
        client.CloseDialogs().AwaitLift();
        // Shut doors stand for a claimed prize, so they have to agree with the model whichever way
        // the fault went.
        if (command == "GroupTournamentClaim") Assert.Equal(Tournament.IsFinalRewardClaimed, AreDoorsShut);
    }

    /// <returns>The button that sends the command.</returns>
    string Prepare(string command)
    {
        // Cuts off the prefix the commands share, so "GroupTournamentClaimDaily" is matched as
        // "ClaimDaily". The default serves the join and the ranking of all groups; a new command
        // without its own case would end up at the guilds tab.
        switch (command["GroupTournament".Length..])
        {
            case "MerchantReroll":
                client.RideTo(Shop);
                return "newGoodsButton";
            case "ViewRaid":
                client.Bless("gtfloor", 51);
                client.RideTo(Raids).Click("signUpButton");
                client.SleepInHotel().CloseDialogs().AwaitLift().RideTo(Raids);
                return "showFightButton";
            case "ClaimDaily":
                client.Bless("gtpoints", 5000);
                return "claimDailyRewardButton";
            case "ClaimDailyYesterday":
                client.SleepInHotel();
                return "claimButton";
            case "Claim":
                client.FinishAt(rank: 5).Click("chestClosedImage");
                return "claimRewardButton";
            case "Preview":
                Click("guildsTab");
                return "rewardButton";
            case "RankingOwnGroup":
                client.Host.Run(seconds: 3);
                return "ownGuildTab";
            default: return command == "GroupTournamentJoin" ? "enterButton" : "guildsTab";
        }
    }

    /// <summary>The floors share the names of their parts, and those that are hidden stay in the lift.</summary>
    static SceneObject Seen(string name) => Main.Root.GetAllBelow<Graphic>().First(part => part.Object.Name == name).Object;
}
