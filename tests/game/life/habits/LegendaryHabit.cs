/*
 * Plays a run turn by turn through a RunWalker until it ends or he is dead. The field finished
 * keeps the event's ID once the descent is no longer under way, so that he does not enter the same
 * event again.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Goes down once at each opening, and after a fall waits for most of his life.</summary>
sealed class LegendaryHabit(DailyPlayer player) : Habit(player)
{
    const double EnoughLife = 0.8;

    long finished;

    public override void Visit()
    {
        var run = Me.Run;
        if (!IsOn(CurrentEventType.LegendaryDungeon, Restrictions.DotMinLevel) || finished == run.EventID) return;
        if (run.Descent.Status == DungeonStatus.Dead && run.RegainedLife < EnoughLife) return;
        Send<IADungeonStart>(run.Theme, false);
        var walker = new RunWalker(Courier, isCareful: true, seed: Level);
        while (run.Descent is { IsUnderWay: true, Status: not DungeonStatus.Dead })
        {
            walker.TakeATurn();
            // Waiting loot goes to the backpack after every turn, and Tidy then deals with it
            // before the next.
            for (int place = 0; place < run.Descent.Haul.Waiting.Length; place++)
                if (run.Descent.Haul.Waiting[place] != null) Send<PlayerItemMove>(DragDropArea.DOTMultiRewardScreen, place + 1, DragDropArea.Backpack);
            Player.Tidy();
        }
        if (!run.Descent.IsUnderWay) finished = run.EventID;
    }
}
