/*
 * Plays a day of the circus with free tickets and checks that the hero ends among the first ten.
 * Fight handles one opponent, plain or boss, and the test repeats it at each visit until the
 * tickets are spent.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

public class CircusWorldTests : WithHero
{
    static Circus Circus => Model.Circus;

    /// <summary>A player who looks in every six hours, spends the tickets that have come, and always goes the hard way.</summary>
    [Theory]
    [InlineData(10, Class.Warrior)]
    [InlineData(112, Class.Mage)]
    public void Free_tickets_reach_the_first_ten_of_a_day(int level, Class own)
    {
        const int Visits = 4;
        EnterRich(level, own);
        Bless("day");
        Bless("circus", 2);
        Do(new CircusJoinRequest());
        Bless("day");
        for (int visit = 0; visit < Visits; visit++)
        {
            // Six hours less a minute, so the four visits together stay four minutes short of a
            // day.
            Bless("time", Balance.Day / Visits - Balance.Minute);
            while (Circus.Tickets > 0) Fight(isBoss: false);
            while (Circus.SuperTickets > 0) Fight(isBoss: true);
        }
        Assert.InRange(Circus.OwnDailyRank, 1, 10);
    }

    static void Fight(bool isBoss)
    {
        Do(new CircusStartBattleRequest(false, Enemy().FaceId, isBoss));
        // The mode is asked for just once per opponent, while his rank is undecided. Enemy reads
        // the model afresh, because the request before may have changed it.
        if (Enemy().EnemyCurrentRank == Track.Undecided) Do(new CircusSetMonsterMultiplierModeRequest(hard: true, isBoss));

        CircusCurrentEnemyData Enemy() => (isBoss ? Circus.CurrentCircusBossEnemy : Circus.CurrentCircusTrashEnemy)!;
    }
}
