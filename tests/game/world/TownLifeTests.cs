/*
 * Takes a new hero through work, quests, vacation, mounts, special days and dice, and checks the
 * rewards and costs that the client shows. Bless and Change act on the world alone, so the client
 * learns of it with its next request, often a plain poll. The clock is stopped, and Wait moves it
 * past the end of whatever is running.
 */
namespace KestroGames.Tests;

/// <summary>What a character does between adventures.</summary>
public class TownLifeTests : WorldClient
{
    static OwnPlayer Own => Model.Players.Own;
    static Resources Purse => Model.Ressources;

    [Fact]
    public void Work_pays_by_the_hour()
    {
        Enter();
        Do(new PlayerWorkStartRequest(2));
        Assert.Equal((2, "not possible now"), (Model.GameStateMachine.WorkingHours, Refusal(new PlayerWorkFinishedRequest())));
        Assert.Equal("not possible now", Refusal(new PlayerAdventureStartRequest(1, true)));
        Wait(7200);
        Do(new PlayerWorkFinishedRequest());
        // The reward is two hourly wages, and 100 is what a new hero has in his purse.
        Assert.Equal((2 * Model.GameStateMachine.WagesPerHour, 100 + Model.GameStateMachine.WorkReward), (Model.GameStateMachine.WorkReward, Purse.Coins));
    }

    [Theory, InlineData(10), InlineData(5000)]
    public void A_quest_that_is_given_up_returns_the_thirst_that_it_took(int thirst)
    {
        Enter();
        World.Control.Bless("thirst", thirst);
        Do(new PlayerAdventureStartRequest(1, true));
        // If the quest lasts 300, a thirst of 5000 falls to 4700 and one of 10 to 0. Giving up
        // must then return 10, not 300.
        Assert.Equal(Math.Max(0, thirst - Model.Tavern.Quests[0].Duration), Model.Tavern.AdventureTime);
        Do(new PlayerAdventureStopRequest());
        Assert.Equal(thirst, Model.Tavern.AdventureTime);
    }

    [Fact]
    public void A_quest_that_was_read_before_an_event_began_is_the_one_that_is_accepted()
    {
        Enter();
        var read = Model.Tavern.Quests[1];
        // No poll follows, so the client still holds the offer from before the event, and that one
        // must be honoured.
        Change(me => me.Festival.Force(null, SpecialSubEvent.Gold, me.Realm.Now));
        Do(new PlayerAdventureStartRequest(2, true));
        Assert.Equal((read.Gold, read.XP), (Model.Tavern.Quests[1].Gold, Model.Tavern.Quests[1].XP));
        Do(new PlayerAdventureStopRequest());
        // Once the quest is given up, the offer is reckoned anew with the event in force.
        Assert.NotEqual((read.Gold, read.XP), (Model.Tavern.Quests[1].Gold, Model.Tavern.Quests[1].XP));
    }

    [Fact]
    public void A_vacation_is_paid_when_the_player_comes_back()
    {
        Enter();
        Assert.Equal("need more coins", Refusal(new VacationStartRequest()));
        World.Control.Bless("timemachine", 170);
        Do(new VacationStartRequest());
        Wait(2 * 86_400);
        Login();
        // Two days bring 16 hourly wages and 2 hourglasses, that is 8 and 1 a day.
        Assert.Equal((16 * Model.GameStateMachine.WagesPerHour, 2),
            (Model.VacationMode.Rewards[RewardType.Gold], Model.VacationMode.Rewards[RewardType.Hourglass]));
    }

    [Fact]
    public void A_mount_shortens_journeys_for_two_weeks()
    {
        Enter();
        World.Control.Bless("level", 30);
        World.Control.Bless("mushrooms", 100);
        // The level changes the quests, so they must be fetched before the longest is measured on
        // foot.
        Do(new PollRequest());
        long onFoot = Model.Tavern.Quests.Max(quest => quest.Duration);
        Do(new PlayerMountBuyRequest(4));
        Assert.Equal((4, onFoot / 2), (Own.Mount, Model.Tavern.Quests.Max(quest => quest.Duration)));
        // Exactly two weeks: the mount is gone at that moment, not just after it.
        Wait(14 * 86_400);
        Do(new PollRequest());
        Assert.Equal(0, Own.Mount);
    }

    [Fact]
    public void Special_days_give_what_their_factors_say()
    {
        Enter();
        World.Control.Bless("level", 20);
        Do(new PollRequest());
        // Read after the level has been raised and before the event, so that it serves for both
        // comparisons: five times as much during the event, the same again afterwards.
        long wage = Model.GameStateMachine.WagesPerHour;
        World.Control.Bless("sub", (long)(SpecialSubEvent.Gold | SpecialSubEvent.FreeBeer));
        World.Control.Bless("thirst", 1000);
        Do(new PollRequest());
        Assert.True(Model.Tavern is { IsGoldEvent: true, IsXPEvent: false });
        Assert.Equal(5 * wage, Model.GameStateMachine.WagesPerHour);
        long mushrooms = Purse.Mushrooms;
        Do(new PlayerBeerBuyRequest());
        // Free beer leaves the mushrooms untouched.
        Assert.Equal(mushrooms, Purse.Mushrooms);
        Wait(3 * 86400);
        Do(new PollRequest());
        Assert.Equal((SpecialSubEvent.None, wage), (Model.Tavern.SpecialSub, Model.GameStateMachine.WagesPerHour));
    }

    [Fact]
    public void Dice_are_thrown_twice_and_may_be_kept()
    {
        Enter();
        Do(new RollDiceRequest(false));
        long[] first = Model.Tavern.DiceStatusFirstRoll!;
        // A number keeps the die in that place, a 0 throws it again; here the first and the last
        // stay.
        Do(new RollDiceRequest([first[0], 0, 0, 0, first[4]]));
        long[] second = Model.Tavern.DiceStatusSecondRoll!;
        Assert.Equal((first[0], first[4], 9), (second[0], second[4], Model.Tavern.DiceRollToday));
        // A third throw would begin a new game, which is refused so soon although 9 are left for
        // the day.
        Assert.Equal("not possible now", Refusal(new RollDiceRequest(false)));
    }
}
