/*
 * Tests the guild tournament on three levels: the order of the areas, a whole tournament played by
 * command, and the effect of snacks in simulated duels. The week uses the world and reads its
 * progress from Model.GuildTournament, while the duels need neither a login nor a hero in the
 * world.
 */
using KestroGames.PracticeWorld;
using Fighter = KestroGames.PracticeWorld.Fighter;

namespace KestroGames.Tests;

/// <summary>The rules of the guild tournament.</summary>
public class HotelTests : WorldClient
{
    public static TheoryData<GuildTournamentSnackType> FightingSnacks =>
        [.. Enum.GetValues<GuildTournamentSnackType>().Except([GuildTournamentSnackType.Invalid, GuildTournamentSnackType.ChocolateCoin])];

    /// <summary>
    /// A band ends on its multiple of fifty: floor 50 is still area 8 and 51 is area 1, just as 450
    /// is area 3 and 451 area 8 again.
    /// </summary>
    [Theory]
    [InlineData(0, 8)]
    [InlineData(50, 8)]
    [InlineData(51, 1)]
    [InlineData(450, 3)]
    [InlineData(451, 8)]
    [InlineData(501, 1)]
    public void The_areas_follow_each_other_in_bands_of_fifty(int floor, int area) => Assert.Equal(area, GuildTournamentTools.GetArea(floor));

    [Fact]
    public void Thirty_tickets_a_day_lead_through_several_areas_and_to_a_prize()
    {
        const int Days = 7, DailyTickets = 30;
        var tournament = Model.GuildTournament;
        Enter();
        foreach (var (word, number) in new[] { ("level", 60), ("guild", 1), ("tournament", (int)EventPhase.Open) }) World.Control.Bless(word, number);
        Do(new GroupTournamentJoinRequest());
        for (int day = 1; day <= Days; day++)
        {
            World.Control.Bless("gttickets", DailyTickets);
            do Do(new GroupTournamentBattleRequest(GuildTournamentCurrency.TournamentTicket));
            while (tournament.Tickets > 0);
            long reached = tournament.Level;
            World.Control.Bless("day", 1);
            Do(new PollRequest());
            // Each night costs some floors, though never below the first. After the seventh day
            // the tournament is over and the level stays.
            Assert.Equal(day < Days ? Math.Max(1, reached - GuildTournament.DelevelAmount) : reached, tournament.Level);
        }
        // Seven days of thirty tickets make 210 fights, so a climb from floor 1 ends at 211 at
        // most.
        Assert.InRange(tournament.Level, 130, 211);
        Assert.True(tournament.PointsEarnedByGuild > 0, "the mates have won raids");
        Assert.Equal("not possible now", Refusal(new GroupTournamentBattleRequest(GuildTournamentCurrency.Mushroom)));
        Assert.True(tournament.CanClaimFinalReward);
    }

    [Theory]
    [MemberData(nameof(FightingSnacks))]
    public void Every_snack_helps_in_the_fights(GuildTournamentSnackType type)
    {
        // He has not kept up, or his luck would be at its limit already.
        var hero = Foes.Typical(Class.Warrior, level: 60, strength: 0.7);
        Assert.True(Lead(new Snack(type, IsEpic: true, Fights: 1, Power: 40, Cost: 1).Feed(hero)) > Lead(hero));

        // Adds up over 450 floors what share of life the fighter keeps, minus the share his foe
        // keeps: a win with 40 percent left counts 0.4. The foes are made for the hero without the
        // snack, and the floor is the seed, so both sums differ by the snack alone.
        double Lead(Fighter fighter) => Enumerable.Range(1, 450).Select(floor => new Duel(fighter, Shaft.MonsterOn(floor, hero), new Random(floor)))
            .Sum(duel => (double)duel.LeftLife / duel.Left.Life - (double)duel.RightLife / duel.Right.Life);
    }
}
