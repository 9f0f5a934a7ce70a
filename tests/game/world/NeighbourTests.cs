/*
 * Measures how many soldiers an attack on a typical neighbour is advised to take.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>The fortresses around a hero's own are neither free wood nor hopeless.</summary>
public class NeighbourTests : WithHero
{
    const int Scouted = 21, SoldiersALevel = 3;

    [Theory]
    [InlineData(5, 0)]
    [InlineData(12, 11)]
    [InlineData(20, 19)]
    public void The_middling_neighbour_takes_several_soldiers_but_no_more_than_the_barracks_hold(int buildings, int upgrades)
    {
        EnterRich(level: 100);
        Bless("fortress", buildings);
        Bless("drill", upgrades);

        var advice = Enumerable.Range(0, Scouted).Select(_ => Opponent.Of(Hero, Opponent.Neighbour(Hero)).Advice).Order();
        // Of 21 sorted values, index 10 is the median, so single extremes do not matter. Five
        // buildings allow 4 to 15 soldiers.
        Assert.InRange(advice.ElementAt(Scouted / 2), 4, SoldiersALevel * buildings);
    }
}
