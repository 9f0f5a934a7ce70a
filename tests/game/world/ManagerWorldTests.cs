/*
 * Plays the manager game in simulated time to bound how long the last rune takes, and checks at
 * which number of runes looted jewels begin to carry them.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

public class ManagerWorldTests : WithHero
{
    /// <summary>A player who looks in eight times a day, buys what he can from the dearest building down, and sacrifices once a day.</summary>
    [Fact]
    public void The_last_rune_can_be_reached_without_a_mushroom()
    {
        const int MostDays = 150, Visits = 8;
        var manager = new Manager();
        int days = 0;
        for (; !manager.IsCompleted && days < MostDays; days++)
        {
            for (int visit = 0; visit < Visits; visit++)
            {
                foreach (var business in manager.Businesses.Reverse())
                {
                    // LevelsFor and Price are both asked before Level rises, so they reckon from
                    // the same level. What is left goes to the next cheaper business.
                    int levels = business.LevelsFor(manager.Money);
                    manager.Money -= business.Price(levels);
                    business.Level += levels;
                }
                manager.SkipTime(Balance.Day / Visits);
            }
            if (manager.RunesForSacrifice > manager.Runes) manager.Sacrifice();
        }
        // Running out of days leaves the counter at 150, just outside the range.
        Assert.InRange(days, 20, MostDays - 1);
    }

    [Theory]
    [InlineData(2, false)]
    [InlineData(3, true)]
    public void Items_carry_runes_from_the_thousandth_rune_on(int exponent, bool hasRunes)
    {
        EnterRich(level: 200);
        Bless("runes", exponent);
        // One jewel with a rune among a hundred is enough for true.
        Assert.Equal(hasRunes, World.Control.With(me => Enumerable.Range(0, 100).Any(_ => me.Loot.Jewel().HasRune)));
    }
}
