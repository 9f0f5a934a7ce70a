/*
 * Checks expeditions on three sides: what they earn and cost, how they end, and whether they
 * survive commands that fail. Tests enter with a prepared hero, set out and use TravelTo or Meet
 * to get to the station in question, then click there and compare the screen with the Expeditions
 * model. Choose fixes what a crossroad offers, so that results do not hang on chance. The failure
 * tests make the practice world refuse, lose or delay a command and then look at where the
 * expedition stands.
 */
using KestroGames.PracticeWorld;
using static KestroGames.Varnquist.Models.EncounterID;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Expeditions of a hero who has the tutorial behind him.</summary>
public class ExpeditionTests : WithClient
{
    static Expeditions Expeditions => Model.Expeditions;

    void Choose(EncounterID encounter)
    {
        client.Bless("encounter", (int)encounter);
        // The client has to take in the blessed encounter before the click, or it would choose
        // from what lay there before.
        client.Settle().Settle();
        Click("encounters");
    }

    [Theory]
    [InlineData(2, new[] { BountyDragon, DragonBait, Dragon }, 18)]
    [InlineData(2, new[] { DragonBait, Dragon, DragonBait, Dragon }, 21)] // the mission is done
    [InlineData(2, new[] { BountyDummy, Chest, Chest, Chest, Dummy2 }, 12)]
    public void Stories_bounties_and_missions_earn_heroism(int mission, EncounterID[] encounters, int heroism)
    {
        client = new PlayedClient().EnterForExpeditions(mission).SetOut().Meet(encounters);
        Assert.Equal(heroism, Expeditions.Score);
    }

    [Theory]
    [InlineData(5, Cupcake, "+2", 5)]
    [InlineData(5, Dummy1, "+0", 2)]
    [InlineData(4, Dummy1, "-5", -3)]
    public void The_last_crossroad_settles_the_mission(int mission, EncounterID last, string points, int heroism)
    {
        // Stops at the last crossroad, so that the single choice that follows brings up the
        // mission's result.
        client = new PlayedClient().EnterForExpeditions(mission).SetOut().TravelTo(ExpeditionState.Crossroad, Expeditions.MaxCrossroadNumber).Resume();
        Choose(last);
        Await(ScreenType.ExpeditionsQuestResultDialog);
        Assert.Equal(points, TextOf("scoreText"));
        Click("okButton");
        Await(ScreenType.ExpeditionsMonster);
        // The score holds more than the points shown for the mission: "-5" goes with a score of
        // -3, so 2 come from elsewhere.
        Assert.Equal(heroism, Expeditions.Score);
    }

    [Fact]
    public void A_chest_pays_what_it_shows_once_it_is_closed()
    {
        client = new PlayedClient().EnterForExpeditions().SetOut().Resume();
        long coins = Model.Ressources.LuckyCoins;
        long hourglasses = Model.Ressources.HourGlassCount;
        Choose(Chest);
        Await(ScreenType.ExpeditionsChestDialog);
        // The choice is made but the count stands still until the chest's dialog is closed.
        Assert.Equal(1, Expeditions.CrossroadNumber);
        Click("okButton");
        // Both gains are added, so the check holds whichever of the two the chest pays: 3
        // hourglasses give 0 + 3.
        Assert.Equal(Expeditions.Rewards[1].Amount, Model.Ressources.LuckyCoins - coins + Model.Ressources.HourGlassCount - hourglasses);
        Assert.Equal("Crossroad 2 of 10", TextOf("progressCounterText"));
    }

    [Theory]
    [InlineData(9, 0)]
    [InlineData(10, 1)]
    public void A_rest_is_skipped_for_nothing_only_by_beginners(int level, int price)
    {
        client = new PlayedClient().EnterForExpeditions(level: level).SetOut().TravelTo(ExpeditionState.Waiting);
        // Sets the level again after the journey, so that the skip is priced at exactly the level
        // under test, on either side of the limit at 10.
        client.Bless("level", level);
        // Counted after the journey, so that only the price of the skip can make a difference.
        long hourglasses = Model.Ressources.HourGlassCount;
        client.Resume().Settle();
        Click("skipJourneyButton");
        Await(ScreenType.ExpeditionsCrossroad);
        Assert.Equal((6, hourglasses - price), ((int)Expeditions.CrossroadNumber, (long)Model.Ressources.HourGlassCount));
    }

    [Fact]
    public void The_guard_waits_for_an_expedition_and_brings_it_home_when_it_is_over()
    {
        client = new PlayedClient().EnterForExpeditions().SetOut().TravelTo(ExpeditionState.Waiting, Expeditions.MaxCrossroadNumber);
        client.CloseDialogs().Visit(NavigationSection.CityGuards);
        Assert.True(IsShown("journeyNotice"));

        // Leaves the guard's screen while the time passes, so that the next visit opens it afresh.
        client.Visit(NavigationSection.Arena).Wait(3600);
        client.CloseDialogs().Visit(NavigationSection.CityGuards);
        Assert.Equal((ScreenType.CityGuard, ActionStatus.None), (Screen, Model.GameStateMachine.ActionStatus));
    }

    /// <summary>The player leaves after the first try, and comes back for a second before he can know what has become of it.</summary>
    /// <param name="button">None where coming back is enough.</param>
    [Theory]
    [InlineData(ExpeditionState.Crossroad, "encounters", FaultKind.Late, ExpeditionState.Crossroad, 2)]
    [InlineData(ExpeditionState.Crossroad, "encounters", FaultKind.Lost, ExpeditionState.Crossroad, 2)]
    [InlineData(ExpeditionState.Fight, "fightButton", FaultKind.Lost, ExpeditionState.Halftime, 5)]
    [InlineData(ExpeditionState.Waiting, null, FaultKind.Lost, ExpeditionState.Crossroad, 6)]
    public void No_step_is_taken_at_a_station_that_nobody_saw(ExpeditionState state, string? button, FaultKind fault, ExpeditionState next, int crossroad)
    {
        // Outlasts the 2.5 seconds that run between the two clicks: 1 in the stable and 1.5 after
        // coming back.
        const int Late = 5000;
        client = new PlayedClient().EnterForExpeditions().SetOut().TravelTo(state, crossroad: 1).Visit(NavigationSection.Stable);
        // Lets a rest run out before the first try, as the Waiting case expects coming back alone
        // to lead on.
        client.Wait(3600);
        client.CloseDialogs();
        client.World.Control.Slowness = () => Late;
        client.World.Control.Fail("ExpeditionProceed", fault, Late);
        Try();
        Features.Open(NavigationSection.Stable);
        client.Host.Run(seconds: 1);
        Try();
        // The poll brings the model up to date before it is compared. Two tries may move the
        // expedition one step only: from crossroad 1 it must stand at 2, and 3 would mean that
        // both had counted.
        client.Settle().Do(new PollRequest());
        Assert.Equal((next, crossroad), (Expeditions.State, (int)Expeditions.CrossroadNumber));

        void Try()
        {
            Features.Open(NavigationSection.Adventure);
            client.Host.Run(seconds: 1.5);
            if (button != null) client.Host.Click(Find(button));
        }
    }

    /// <summary>
    /// Pairs each state with three faults. A state added to the enum joins by itself and lands in
    /// the default arm of the switch below, so it may need an arm of its own.
    /// </summary>
    public static IEnumerable<object[]> Failures =>
        from state in Enum.GetValues<ExpeditionState>()
        from fault in new[] { FaultKind.Refused, FaultKind.Lost, FaultKind.Late }
        select new object[] { state, fault };

    [Theory]
    [MemberData(nameof(Failures))]
    public void Each_station_is_left_after_its_command_has_failed(ExpeditionState state, FaultKind fault)
    {
        var (command, button, next) = state switch
        {
            ExpeditionState.None => ("ExpeditionStart", "acceptButton", ScreenType.ExpeditionsCrossroad),
            ExpeditionState.Crossroad => ("ExpeditionProceed", "encounters", ScreenType.ExpeditionsMonster),
            ExpeditionState.Fight => ("ExpeditionProceed", "fightButton", ScreenType.ExpeditionsRewardSelect),
            ExpeditionState.Halftime => ("ExpeditionProceed", "okButton", ScreenType.ExpeditionsWait),
            _ => ("ExpeditionTimeSkip", "skipJourneyButton", ScreenType.ExpeditionsCrossroad),
        };
        client = new PlayedClient().EnterForExpeditions();
        // In state None there is no expedition to travel with, so the offers are opened instead.
        if (state == ExpeditionState.None) client.HearOffers();
        else client.SetOut().TravelTo(state).Resume().Settle();

        Suffer(command, fault, () => Click(button));
        // A refused start needs the offers opened again before acceptButton can be clicked.
        if (fault == FaultKind.Refused && state == ExpeditionState.None) client.HearOffers();
        // Only a refusal calls for a second click; after a lost or late answer the next screen
        // must come without one.
        if (fault == FaultKind.Refused) Click(button);
        // The fight station passes through the fight itself before its rewards are shown.
        if (Screen == ScreenType.Fight) SkipFight();
        Await(next);
    }
}
