/*
 * Plays the cup game and the dice game, and checks when gold changes hands, what a failed command
 * costs and how thrown dice come to rest. The cup tests stake gold, bet and lift a cup once the
 * shuffle is over; the dice tests start from the Gambler helper, which prepares the first throw.
 * Suffer runs the given steps under one fault, and what follows it checks that play can go on.
 */
using System.Text.RegularExpressions;
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

public sealed class GamblerTests : WithClient
{
    [Fact]
    public void The_gold_changes_only_when_a_cup_is_lifted()
    {
        client = new PlayedClient().Enter();
        client.Bless("gold", 100_000);
        client.Visit(NavigationSection.Gambler);
        long coins = Model.Ressources.Coins;
        GamblerStates.Stake(10);
        Click("betButton");
        client.Host.Until(() => CanClick("button"), what: "the end of the shuffle");
        Assert.Equal(coins, Model.Ressources.Coins);
        Click("button");
        // The stake is the whole purse: with c coins before, a loss leaves 0 and a win leaves 2c.
        Assert.Contains(Model.Ressources.Coins, new[] { 0, 2 * coins });
    }

    [Theory]
    [EveryFault("PlayerGambleGold")]
    public void A_failed_bet_can_be_placed_again(string command, FaultKind fault)
    {
        client = new PlayedClient().Enter().Visit(NavigationSection.Gambler);
        GamblerStates.Stake(1);
        Suffer(command, fault, () =>
        {
            Click("betButton");
            // A late bet still goes through, so its cup has to be lifted before the next bet can
            // be placed.
            if (fault != FaultKind.Late) return;
            client.Host.Until(() => CanClick("button"), what: "the end of the shuffle");
            Click("button");
            Click("betButton");
        });
        Assert.True(Find("goldSlider").Get<Slider>()!.Interactable);
    }

    [Fact]
    public void Equal_dice_are_kept_together_and_their_prize_is_paid_at_the_claim()
    {
        var bowl = Gambler().ThrowDice();
        long coins = Model.Ressources.Coins;
        client.ClickDie(bowl, 0);
        // One click on a die of the three equal ones keeps all three, which leaves two to throw.
        Assert.Equal("Throw 2 again", TextOf("diceButtonText"));
        client.ThrowDice();
        long prize = Model.Tavern.DiceRewardAmount;
        // The prize is known by now, but the purse must not move before the claim.
        Assert.True(prize > 0 && Model.Ressources.Coins == coins);
        Click("claimRewardButton");
        Assert.Equal(coins + prize, Model.Ressources.Coins);
    }

    [Theory]
    [EveryFault("RollDice")]
    public void A_failed_throw_costs_one_round_and_is_rewarded_once(string command, FaultKind fault)
    {
        Gambler();
        long coins = Model.Ressources.Coins;
        Suffer(command, fault, () =>
        {
            client.ThrowDice();
            if (fault == FaultKind.Late) client.Host.Until(() => CanClick("claimRewardButton"), what: "the late throw");
        });
        // A late throw has already counted, and any other fault needs a second one. Either way the
        // day's count has to end at 9.
        if (fault != FaultKind.Late) client.ThrowDice();
        long prize = Model.Tavern.DiceRewardAmount;
        Click("claimRewardButton");
        Assert.Equal((coins + prize, 9), (Model.Ressources.Coins, Model.Tavern.DiceRollToday));
    }

    [Fact]
    public void Dice_that_only_a_newer_world_has_hold_up_no_game()
    {
        Gambler();
        // Only the digit right after the colon is changed, so "dicestatus(5):31" becomes
        // "dicestatus(5):71"; the rest of the answer is the practice world's own.
        Web.Route(World.HostEnding, request => WebAnswer.Of(Regex.Replace(client.World.Handle(request).Text, @"(?<=dicestatus\(\d\):)\d", "7")));
        Click("diceButton");
        client.Settle();
        Assert.True(CanClick("diceButton"));
    }

    [Fact]
    public void Dice_come_to_rest_on_the_wanted_faces()
    {
        // The seeds are fixed, so a failure comes back with the same throw.
        var throws = Enumerable.Range(0, 1000).Select(seed => DiceThrow.Compute(DiceGameComponent.MaxDiceCount, new(seed))).ToList();
        Assert.True(throws.Count(thrown => thrown.IsFallback) <= 1);
        // The index runs on through the dice of all throws, so the wanted faces take turns: die 7
        // is asked to show face 1.
        foreach (var (i, rest) in throws.SelectMany(thrown => thrown.Rest).Index())
            Assert.Equal(i % 6, DiceFaces.Top(rest.Rotation * DiceFaces.Showing(i % 6, rest.Rotation)));
    }

    /// <summary>At the bowl; the first throw will show gold three times.</summary>
    PlayedClient Gambler()
    {
        client = new PlayedClient().Enter(level: 20);
        client.Bless("dice", 1);
        return client.AtDice();
    }
}
