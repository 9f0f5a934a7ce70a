/*
 * Plays the arena manager in its office and reads the outcome from Model.ArenaManager. The tests
 * open the office with InOffice, supply money, runes or a merchant with Bless or Invest, and click
 * through purchases and sacrifices. Some also leave the office and return, because income, the
 * chosen multiplier and the final view must outlast that. The last test breaks one command at a
 * time and checks that the office then agrees with the world.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Varnquist.PlayTests;

/// <summary>The arena manager: building, trading, sacrificing and winning.</summary>
public class ManagerTests : WithClient
{
    static ArenaManager Manager => Model.ArenaManager;

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_first_bench_earns_while_one_looks_and_while_one_is_away(bool portrait)
    {
        client = new PlayedClient(portrait).InOffice();
        Click("availableForButton");
        Assert.Equal((1, 0.0), (Manager.Level[0], Manager.Money));
        // Income is paid at the end of a cycle, so the money stays at 0.0 for a while and is
        // waited for, not read at once.
        client.Host.Until(() => Manager.Money > 0, seconds: 8, what: "the first cycle's money");
        client.Bless("day", 30);
        client.CloseDialogs();
        // At 21,600 a day, thirty days away must bring between 626,400 and 648,000; the range of
        // one day leaves room for the time that passes in the test.
        Assert.InRange(Manager.Money, 29 * 21_600, 30 * 21_600);

        // The multiplier is set before leaving and must still hold on return: one Return on the
        // second building then buys 10 levels instead of 1.
        Click("multiplierButton");
        Features.Open(NavigationSection.Town);
        client.Await(ScreenType.Town).CloseDialogs().Visit(NavigationSection.IdleGame).Host.Run(seconds: 1);
        foreach (var key in (Key[])[Key.Down, Key.Return]) client.Host.Press(key);
        client.Settle();
        Assert.Equal(10, Manager.Level[1]);
    }

    [Fact]
    public void The_merchant_sells_once_and_his_upgrade_outlasts_the_sacrifice_that_brings_the_doll()
    {
        client = new PlayedClient().InOffice().Invest(exponent: 17, buildings: 1);
        client.Bless("idlemerchant", (int)MerchantItemType.MoneyUpgrade11);
        long mushrooms = Model.Ressources.Mushrooms;
        double income = Manager.MoneyPerCycle[0];
        Click("merchantOpenImage");
        // The no leaves the merchant open with nothing bought, so the second round can start from
        // the same point. In both rounds buyButton must stay locked until an offer is chosen.
        foreach (string answer in (string[])["cancelButton", "okButton"])
        {
            Await(ScreenType.Merchant);
            Assert.False(CanClick("buyButton"));
            Click("offer0");
            Click("buyButton");
            Click(answer);
        }
        // Two rounds but only one purchase: 10 mushrooms are gone, not 20, and the income has
        // doubled once.
        Assert.Equal((mushrooms - 10, 2 * income, false), (Model.Ressources.Mushrooms, Manager.MoneyPerCycle[0], IsShown("merchantOpenImage")));

        Click("prestigeButton");
        client.Host.Run(seconds: 3);
        Click("prestigeButton");
        // The second click must not sacrifice anything yet; only the third one does.
        Assert.Equal(0, Manager.RunesTotal);
        Click("prestigeButton");
        // The sacrifice takes the building's level back to 0 but spares the merchant's upgrade.
        Assert.Equal((0, 1), (Manager.Level[0], Manager.MoneyUpgrade[0]));
        Await(ScreenType.FeatureUnlock);
        Assert.True(Restrictions.HasDollOrUnlock(Model));
    }

    [Fact]
    public void The_last_sacrifice_is_celebrated_once_and_its_achievement_comes_afterwards()
    {
        client = new PlayedClient().InOffice();
        client.Bless("achieve", (int)AchievementType.IdleGameRuneEmperor - 1);
        client.World.Control.GrantsAchievements = true;
        client.Bless("runes", 150);
        client.Bless("notes", 170);
        client.CloseDialogs().Sacrifice();
        client.Host.Until(() => IsShown("completedView"), what: "the win sequence");
        client.Host.Run(seconds: 3);
        // Three seconds into the win sequence the achievement must still be missing, so that it
        // does not interrupt the celebration; it has three more to arrive.
        Assert.False(Model.Achievements.IsFinished(AchievementType.IdleGameRuneEmperor));
        client.Host.Until(() => Model.Achievements.IsFinished(AchievementType.IdleGameRuneEmperor), seconds: 3, what: "the achievement");

        client.CloseDialogs().Visit(NavigationSection.Arena).CloseDialogs();
        Features.Open(NavigationSection.IdleGame);
        client.Host.Until(() => Screen == ScreenType.IdleGame && IsShown("completedView"), what: "the office");
        // On the return the finished view stands in place of the running game.
        Assert.False(IsShown("runningIdleGameCanvasGroup"));
    }

    [Theory]
    [EveryFault("IdleIncrease", "IdlePrestige", "IdleMercantBuy")]
    public void After_a_failure_the_office_shows_the_truth(string command, FaultKind fault)
    {
        client = new PlayedClient().InOffice();
        client.Bless("notes", 14);
        Suffer(command, fault, () =>
        {
            if (command == "IdleIncrease") Click("availableForButton");
            else if (command == "IdlePrestige") client.Sacrifice();
            else BuySpeed();
        });
        // Each of the three commands raises another of these counters from 0, so the sum tells
        // whether the one under test was carried out.
        bool hasHappened = Manager.Level[0] + Manager.RunesTotal + Manager.SpeedUpgrade[0] > 0;
        // With Lost and Late the world has obeyed and only the answer went wrong; with the other
        // faults nothing may have changed.
        Assert.Equal(fault is FaultKind.Lost or FaultKind.Late, hasHappened);
        long level = Manager.Level[0];
        // A building without a level has another button than one to be raised. A further purchase,
        // say from 1 to 2, shows that the office can still be used.
        Click(level == 0 ? "availableForButton" : "increaseButton");
        Assert.Equal(level + 1, Manager.Level[0]);
    }

    void BuySpeed()
    {
        client.Bless("idlemerchant", (int)MerchantItemType.SpeedUpgrade1);
        foreach (string button in (string[])["merchantOpenImage", "offer0", "buyButton", "okButton"]) Click(button);
    }
}
