/*
 * Checks the siege of the world boss over long stretches of time, and the goods that an older save
 * is still owed. Join brings a hero to a running siege with catapults, from which the first two
 * tests start.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

public class BombardmentTests : WithHero
{
    const int Hour = 3600;

    void Join()
    {
        EnterRich(level: 60);
        Bless("day");
        Bless("worldboss", 2);
        Do(new WorldBossEnterRequest());
        Do(new WorldBossJoinRequest(hoursToJoin: 8));
        Bless("giantcatapult", 10);
    }

    [Fact]
    public void The_siege_comes_to_the_same_whether_anybody_looks_or_not()
    {
        Join();
        // One step of ten hours is compared with 800 steps of 45 seconds. Both step lengths divide
        // the 36,000 seconds evenly, so both runs stop at the same moment.
        var unseen = AfterTenHours(lookEvery: 10 * Hour);
        Assert.Equal(unseen, AfterTenHours(lookEvery: 45));
        Assert.True(unseen.Medals > 0);

        (long Medals, double, int, long) AfterTenHours(int lookEvery) => World.Control.With(me =>
        {
            var siege = me.Siege;
            long start = me.Siege.Fought;
            for (int seconds = lookEvery; seconds <= 10 * Hour; seconds += lookEvery) new Bombardment(siege).Until(start + seconds);
            // Takes the run back so that the next one starts from the same state. The results are
            // read from the siege held since before.
            me.Realm.Ledger.Undo();
            return (siege.Medals, siege.Chests.Fight, siege.Giant.Level, siege.Giant.Parts.Sum(part => part.Life));
        });
    }

    [Fact]
    public void Three_days_are_enough_for_the_strongest_giants()
    {
        Join();
        Bless("time", 71 * Hour);
        Assert.InRange(Model.WorldBoss.FightRanking.MaxRank, 86, 115);
    }

    [Fact]
    public void What_an_older_save_is_owed_comes_on_top_of_the_first_banners()
    {
        EnterRich(level: 60);
        World.Control.With(me => me.Custom.Owed = [new(RewardType.WorldBossBanners, 12), new(RewardType.WorldBossCatalysts, 60)]);
        Bless("worldboss", 2);
        Assert.False(Model.WorldBoss.HasJoinedEvent);
        Do(new WorldBossEnterRequest());
        // 12 of the 27 banners were owed, so the other 15 are those of the start; the catalysts
        // are all owed ones.
        Assert.Equal((27, 60), (Model.WorldBoss.Banners, Model.WorldBoss.Catalysts));
    }
}
