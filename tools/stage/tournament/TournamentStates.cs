/*
 * Brings a played client to the situations of the guild tournament, each under the name and label
 * in its State attribute. A method typically joins the lift, sets values with Bless, then rides or
 * visits and presses buttons by name. Several go on from the screen another leaves: Monster leads
 * to Shop and SignedUp, Shop to Purchase, SignedUp to Morning and Prize, Morning to Unpacked and
 * Yesterday. A change to an early one therefore reaches the states built on it.
 */
namespace KestroGames.Varnquist.Stage;

/// <summary>The guild tournament, from the queue at its gate to the medal.</summary>
static class TournamentStates
{
    /// <summary>
    /// Shared by the states that show the tournament's frame itself, so their labels must tell them
    /// apart.
    /// </summary>
    const string Frame = "GuildTournamentInteractionFrame";

    [State("GuildTournamentIntro", "open")]
    static void Open(PlayedClient client) => client.MeetLift();

    [State("Town", "the lift's gate")]
    static void InTown(PlayedClient client) => client.JoinLift().Visit(NavigationSection.Town);

    [State("Info", "of the tournament")]
    static void Help(PlayedClient client)
    {
        client.MeetLift().Click("enterButton");
        client.Await(ScreenType.Info);
    }

    [State(Frame, "no guild")]
    static void NoGuild(PlayedClient client) => client.JoinLift(guild: 0);

    [State("GuildTournamentMonster", "a monster")]
    static void Monster(PlayedClient client)
    {
        client.JoinLift().Bless("gtfloor", 129);
        client.Bless("gtpoints", 1410);
        // Type and cost come from the model's first offer at this moment, so the request matches
        // whatever is on sale.
        client.Do(new GroupTournamentShopBuyRequest(0, Offer.Snack.Type, Offer.Cost, GuildTournamentSnackCurrency.Tickets));
        client.WinFloor().CloseDialogs().AwaitLift();
    }

    /// <summary>
    /// Starts the doors by hand once Monster has the lift back, and stops 0.35 seconds into their
    /// movement. A longer run would show them further on, or already open.
    /// </summary>
    [State(Frame, "doors opening")]
    static void DoorsOpening(PlayedClient client)
    {
        Monster(client);
        Main.Root.GetBelow<GuildTournamentElevatorDoors>()!
            .StartElevatorDoors(0, GuildTournamentElevatorDoors.TargetState.Open, setToStartPos: true, playSound: false, isCircus: false);
        client.Host.Run(seconds: 0.35);
        client.IsMoment = true;
    }

    [State(Frame, "no tickets")]
    static void NoTickets(PlayedClient client)
    {
        client.JoinLift().Bless("gttickets", 0);
        // The amount is a difference, read after joining: with 25 mushrooms held, -25 is passed,
        // which takes them all away.
        client.Bless("mushrooms", -PlayedClient.Model.Ressources.Mushrooms);
    }

    [State(Frame, "no monster left")]
    static void Bottom(PlayedClient client) => client.JoinLift().Bless("gtfloor", 501);

    [State("GuildTournamentShop", "the shop")]
    static void Shop(PlayedClient client)
    {
        Monster(client);
        // Set before the ride, so that the shop already has the snack when it comes into view.
        client.Bless("gtsnack", 104);
        client.RideTo(NavigationSection.GuildTournamentShop);
    }

    [State(Frame, "a snack's tool tip")]
    static void SnackTip(PlayedClient client)
    {
        client.JoinLift(own: Class.Assassin).Bless("gtsnack", 14);
        client.RideTo(NavigationSection.GuildTournamentShop);
        // Forced on, since no pointer rests on the item. The ride has to come first, because the
        // item is looked up in the shop.
        Main.Root.GetBelow<GuildTournamentShopSnackItem>()!.Get<ToolTip>()!.ForceShow = true;
    }

    [State("GuildTournamentShopPurchaseDialog", "replacing a snack")]
    static void Purchase(PlayedClient client)
    {
        Shop(client);
        client.Click(Main.Root.GetBelow<GuildTournamentShopSnackItem>()!.Object);
        client.Await(ScreenType.GuildTournamentShopPurchaseDialog);
    }

    [State(Frame, "a first look at the raids")]
    static void FirstRaid(PlayedClient client) => client.JoinLift().RideTo(NavigationSection.GuildTournamentRaid);

    [State(Frame, "a locked raid")]
    static void LockedRaid(PlayedClient client) => client.JoinLift().RideTo(NavigationSection.GuildTournamentRaid).Click("rightButton");

    [State("GuildTournamentGuildFight", "signed up")]
    static void SignedUp(PlayedClient client)
    {
        Monster(client);
        client.RideTo(NavigationSection.GuildTournamentRaid).Click("signUpButton");
    }

    /// <summary>
    /// The sign-up value changes after the ride, so the raid page is already in view when it does,
    /// unlike the shop, which gets its snack beforehand.
    /// </summary>
    [State(Frame, "raids in progress")]
    static void InProgress(PlayedClient client) => client.JoinLift().RideTo(NavigationSection.GuildTournamentRaid).Bless("gtsignup", 0);

    /// <summary>
    /// The night must follow the sign-up: the morning's dialog then has a raid to tell of.
    /// </summary>
    [State("GuildTournamentDailyDialog", "with chests")]
    static void Morning(PlayedClient client)
    {
        SignedUp(client);
        client.SleepInHotel();
    }

    [State("GuildTournamentDailyLevelUpDialog", "yesterday's chests")]
    static void Unpacked(PlayedClient client)
    {
        Morning(client);
        client.Click("claimButton");
        // Await ends as soon as the dialog is there; the 7 seconds after it let the dialog play
        // on.
        client.Await(ScreenType.GuildTournamentDailyLevelUpDialog).Host.Run(seconds: 7);
    }

    [State(Frame, "yesterday's raid")]
    static void Yesterday(PlayedClient client)
    {
        Morning(client);
        // Morning leaves its dialog open, so that is closed and the lift awaited before the ride.
        client.CloseDialogs().AwaitLift().RideTo(NavigationSection.GuildTournamentRaid);
    }

    [State("GuildTournamentAreaSwitch", "the ball")]
    static void NewArea(PlayedClient client)
    {
        // The win on floor 50 is what brings the area switch. Monster wins on floor 129 in the
        // same way and comes back to the lift instead.
        client.JoinLift().Bless("gtfloor", 50);
        client.WinFloor().CloseDialogs().Await(ScreenType.GuildTournamentAreaSwitch).Host.Run(seconds: 2);
    }

    [State("GuildTournamentRanking", "own guild")]
    static void OwnGuild(PlayedClient client)
    {
        Monster(client);
        client.Visit(NavigationSection.GuildTournamentRanking);
    }

    [State("GuildTournamentRanking", "all guilds")]
    static void AllGuilds(PlayedClient client)
    {
        client.JoinLift().Bless("gtplace", 4);
        client.Visit(NavigationSection.GuildTournamentRanking).Click("guildsTab");
    }

    /// <summary>
    /// Needs the guilds tab that AllGuilds leaves open, as the reward button is pressed from there.
    /// </summary>
    [State("GuildTournamentRewardPreview", "of the tournament")]
    static void Preview(PlayedClient client)
    {
        AllGuilds(client);
        client.Click("rewardButton");
        client.Await(ScreenType.GuildTournamentRewardPreview);
    }

    [State(Frame, "the chest")]
    static void Chest(PlayedClient client) => client.JoinLift().FinishAt(rank: 1).Host.Run(seconds: 1);

    /// <summary>
    /// SignedUp ends at the raids, hence the ride back to the monster before the tournament
    /// finishes. Rank 2 still gets a chest to click, while NoPrize uses rank 40 to get none.
    /// </summary>
    [State(Frame, "the prize")]
    static void Prize(PlayedClient client)
    {
        SignedUp(client);
        client.RideTo(NavigationSection.GuildTournamentMonster).FinishAt(rank: 2).Click("chestClosedImage");
    }

    [State(Frame, "no prize")]
    static void NoPrize(PlayedClient client) => client.JoinLift().FinishAt(rank: 40);

    [State("GuildHUB", "in the tournament")]
    static void Badge(PlayedClient client) => client.JoinLift().Visit(NavigationSection.Guild);

    [State("GuildHUB", "with a medal")]
    static void Medal(PlayedClient client)
    {
        // The rank has to be won before the tournament is set to 0, and both come before the
        // visit, so the guild's screen opens with the medal.
        client.JoinLift().FinishAt(rank: 1).Bless("tournament", 0);
        client.Visit(NavigationSection.Guild);
    }

    /// <summary>
    /// Looked up anew at each use, so it follows the model. It throws when there are no offers.
    /// </summary>
    static GuildTournamentSnackPurchaseData Offer => PlayedClient.Model.GuildTournament.SnackPurchaseData[0];
}
