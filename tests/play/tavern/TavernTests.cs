/*
 * Sends a character from the tavern on a quest, through the fight and back, and checks purse,
 * thirst and screen along the way. Start brings the client into the tavern, SeeOffers opens the
 * quest giver's sheet, acceptButton sets out and Arrive lets the journey's time pass, so they are
 * called in that order. The state of the journey is read from the shared Model. Other tests make a
 * command fail or come late and check that the player can still go on.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>Into the tavern, off on a quest, and back richer; or at least back.</summary>
public class TavernTests : WithClient
{
    static GameStateMachine State => Model.GameStateMachine;

    void Start(bool portrait = false, int level = 1)
    {
        client = new PlayedClient(portrait).Enter(level: level).Visit(NavigationSection.Adventure);
        Await(ScreenType.Tavern);
        if (level == 1) Click("okButton"); // the first visit begins with a word of advice
        // Upright, the view travels to the quest giver.
        if (portrait) client.Host.Run(seconds: 3);
    }

    void SeeOffers()
    {
        Click("questBoard");
        Assert.Equal(ScreenType.QuestGiver, Dialog);
    }

    /// <summary>
    /// The cast drops the fraction, so one second is added to get past the end: 12.7 seconds left
    /// make a wait of 13.
    /// </summary>
    void Arrive() => client.Wait((long)State.ActionSecondsLeft + 1);

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_first_quest_pays_what_it_promised(bool portrait)
    {
        Start(portrait);
        SeeOffers();
        string first = TextOf("questTitle");
        client.Host.Press(Key.Right);
        Assert.NotEqual(first, TextOf("questTitle"));
        foreach (int way in (int[])[150, -150])
        {
            client.Host.Drag(Find("questScrollRect"), new(way, 0));
            client.Host.Run(seconds: 2);
            // Dragging by 150 leads back to the first offer, by -150 to the second again, so the
            // quest accepted below is the one in Quests[1].
            Assert.Equal(way > 0, first == TextOf("questTitle"));
        }
        var quest = Model.Tavern.Quests[1];
        long gold = Model.Ressources.Coins;
        long xp = Model.Players.Own.XP;

        Click("acceptButton");
        // CurrentQuest counts from one, so Quests[1] is quest 2. The thirst falls by the duration
        // when setting out, not on arrival.
        Assert.Equal((ScreenType.Adventure, 2, Tavern.MaximumAdventureTime - quest.Duration), (Screen, State.CurrentQuest, Model.Tavern.AdventureTime));
        Assert.Equal(PlayerAction.Adventure, ACharacterPlayerPrefHandling.CurrentCharacterData!.ActionType);
        Arrive();
        Await(ScreenType.Fight);
        Assert.Equal(PlayerAction.None, ACharacterPlayerPrefHandling.CurrentCharacterData!.ActionType);
        Assert.Equal(gold, Model.Ressources.Coins); // nothing is told before the fight has been seen
        bool won = Model.Battles.CurrentBattle!.Won;
        SkipFight();
        Await(ScreenType.Tavern);
        // A lost fight pays nothing, so the expected gain depends on the outcome noted before the
        // fight was skipped.
        Assert.Equal(won ? (quest.Gold, quest.XP) : (0, 0), (Model.Ressources.Coins - gold, Model.Players.Own.XP - xp));
        // The own player save is held back until the fight has been seen; by now it must have been
        // let through.
        Assert.False(Model.PostponedResponses.IsPostponed("ownplayersave"));
        SeeOffers();
    }

    [Fact]
    public void A_nervous_finger_sets_out_once_and_hits_nothing_behind()
    {
        Start();
        SeeOffers();
        client.Host.Click("acceptButton");
        long hourglasses = Model.Ressources.HourGlassCount;
        var last = Pointer.Position;
        // Ten more clicks fall on the spot where the button was, one per frame, while the view
        // changes. The unchanged hourglasses show that none of them was spent by a stray click.
        for (int i = 0; i < 10; i++)
        {
            Pointer.Press(last);
            Pointer.Release(last);
            client.Host.Frame();
        }
        client.Host.Run(seconds: 2);
        Assert.Equal((ScreenType.Adventure, ScreenType.None, hourglasses), (Screen, Dialog, Model.Ressources.HourGlassCount));
    }

    /// <summary>Whatever became of the command, the player sees where his character is, and can go on.</summary>
    [Theory]
    [InlineData(FaultKind.Unsent, false)]
    [InlineData(FaultKind.Refused, false)]
    [InlineData(FaultKind.Lost, true)]
    [InlineData(FaultKind.Broken, true)]
    public void A_start_that_fails_can_be_repeated_or_has_happened(FaultKind fault, bool hasSetOut)
    {
        Start();
        SeeOffers();
        Suffer("PlayerAdventureStart", fault, () => Click("acceptButton"));
        if (!hasSetOut)
        {
            // The fault may have closed the sheet or left it open, and the board is clicked only
            // if nothing lies over it.
            if (Dialog == ScreenType.None) SeeOffers();
            Assert.Equal((false, Tavern.MaximumAdventureTime), (State.AdventureState, Model.Tavern.AdventureTime));
            Click("acceptButton");
        }
        Assert.Equal((true, ScreenType.Adventure), (State.AdventureState, Screen));
    }

    [Theory]
    [InlineData(FaultKind.Unsent, false)]
    [InlineData(FaultKind.Refused, false)]
    [InlineData(FaultKind.Lost, true)]
    [InlineData(FaultKind.Broken, true)]
    [InlineData(FaultKind.Late, true)]
    public void A_journey_whose_end_fails_leads_back_to_the_tavern(FaultKind fault, bool hasFought)
    {
        Start();
        SeeOffers();
        Click("acceptButton");
        Suffer("PlayerAdventureFinished", fault, Arrive);
        if (Screen == ScreenType.Fight) SkipFight();
        // Unsent and Refused leave the journey unfinished though the tavern is shown; the board
        // then leads to the fight still owed instead of to new offers.
        Assert.Equal((ScreenType.Tavern, !hasFought), (Screen, State.AdventureState));
        Assert.False(Model.PostponedResponses.IsPostponed("ownplayersave"));
        Click("questBoard");
        if (hasFought) Assert.Equal(ScreenType.QuestGiver, Dialog);
        else Await(ScreenType.Fight);
    }

    /// <summary>An event changes the offers under the open sheet.</summary>
    [Fact]
    public void Only_a_quest_that_was_read_is_accepted()
    {
        Start(level: 20);
        SeeOffers();
        string before = TextOf("questTitle");
        client.Bless("sub", (long)SpecialSubEvent.Gold);
        // The offers have changed underneath, so this click only brings the new ones into view;
        // the second click accepts what could be read by then.
        Click("acceptButton");
        Assert.Equal((ScreenType.QuestGiver, false), (Dialog, State.AdventureState));
        string read = TextOf("questTitle");
        Assert.NotEqual(before, read);
        Click("acceptButton");
        Await(ScreenType.Adventure);
        Assert.Equal(read, TextOf("adventureTitleText"));
    }

    [Fact]
    public void Who_leaves_a_quests_fight_for_elsewhere_stays_there()
    {
        const int LateMilliseconds = 3000;
        Start(level: 20);
        SeeOffers();
        Click("acceptButton");
        Arrive();
        // Delays the poll by three seconds, so its answer is still out when the city guard is
        // opened. The six seconds of Run below outlast it.
        client.World.Control.Fail("Poll", FaultKind.Late, LateMilliseconds);
        SkipFight();
        Features.Open(NavigationSection.CityGuards);
        client.Host.Run(seconds: 6);
        Assert.Equal(ScreenType.CityGuard, Screen);
    }

    [Fact]
    public void Without_thirst_the_quest_giver_sends_to_the_bar()
    {
        Start(level: 12);
        client.Bless("thirst", 0);
        client.Bless("mushrooms", 10);
        SeeOffers();
        // Refuses the first purchase, which leaves both numbers at 0. The second goes through and
        // gives 1200 seconds, shown on the sheet as 20 minutes.
        client.World.Control.Fail("PlayerBeerBuy", FaultKind.Refused, text: "the barrel is stuck");
        Click("barkeeperButton");
        Assert.Equal(ScreenType.Barkeeper, Dialog);
        Click("drinkButton");
        Click("okButton"); // the barrel is stuck
        Assert.Equal((0, 0), (Model.Tavern.BeerBought, Model.Tavern.AdventureTime));
        Click("barkeeperButton");
        Click("drinkButton");
        Assert.Equal((1, 1200), (Model.Tavern.BeerBought, Model.Tavern.AdventureTime));
        Assert.StartsWith("Thirst for adventure: 20", TextOf("progressText"));
    }

    /// <summary>As after a restart, the tavern has yet to be loaded: the road stays in sight for a moment, with no time left on it.</summary>
    [Fact]
    public void Who_turns_back_does_not_arrive()
    {
        client = new PlayedClient().Enter().CloseDialogs();
        client.Do(new PlayerAdventureStartRequest(1, true));
        Features.Open(NavigationSection.Adventure);
        client.Host.Run(seconds: 2);
        client.Host.Click("cancelJourneyButton");
        // Waits for either end, the tavern or the unwanted request, so that a wrong arrival is
        // caught by the count below and not only by a wait in vain.
        client.Host.Until(() => Screen == ScreenType.Tavern || ARequest.IsRequestInProgress("PlayerAdventureFinished"), what: "the tavern");
        Assert.Equal((ScreenType.Tavern, 0), (Screen, ARequest.GetRequestCount("PlayerAdventureFinished")));
    }

    [Fact]
    public void Who_turns_back_is_as_thirsty_as_before()
    {
        Start();
        SeeOffers();
        Click("acceptButton");
        client.World.Control.Fail("PlayerAdventureStop", FaultKind.Lost);
        Click("cancelJourneyButton");
        Await(ScreenType.Tavern);
        // Only the answer was lost: the journey has been called off all the same and the thirst is
        // back in full.
        Assert.Equal((false, Tavern.MaximumAdventureTime), (State.AdventureState, Model.Tavern.AdventureTime));
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(130, true)]
    public void Tavern_and_road_point_to_the_toilet_only_when_it_opens(int level, bool opens)
    {
        Start(level: level);
        Assert.Equal(opens, IsShown("toiletBoard"));
        SeeOffers();
        // The return key accepts the offer just as the button would and takes the test onto the
        // road.
        client.Host.Press(Key.Return);
        Await(ScreenType.Adventure);
        Assert.Equal(opens, IsShown("toiletPlace"));
    }
}
