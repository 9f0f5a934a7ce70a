namespace KestroGames.PracticeWorld;

partial class Blessings
{
    /// <summary>The field on which the next turn stops, from 0.</summary>
    [Word] void Wheel(Hero me, long field) => me.LuckyWheel.NextField = (int)Math.Clamp(field, 0, WheelOfFortune.Fields - 1);

    /// <summary>Opens the notice board; with 1, for a beginner.</summary>
    [Word]
    void Tasks(Hero me, long forBeginners)
    {
        me.Character.Level = Math.Max(me.Character.Level, Restrictions.DungeonsUnlockLevel);
        me.Dungeons.SetFloorsWon(Dungeon.Camp, Math.Max(1, me.Dungeons.FloorsWon(Dungeon.Camp)));
        me.Expeditions.TutorialProgress = forBeginners == 1 ? (int)TutorialStep.ExpeditionsEndScore + 1 : 0;
        me.Tasks.Daily = null;
    }

    /// <summary>A task event until tomorrow night, by the number of its kind; 0 for none.</summary>
    [Word]
    void TaskEvent(Hero me, long tier) =>
        me.Festival.ForcedTasks = new((DailyTaskTierType)Math.Clamp(tier, 0, (long)DailyTaskTierType.Christmas), realm.Now, realm.Midnight + Balance.Day);

    [Word] void DailyTaskReload(Hero me, long number) => (me.Tasks.Daily, me.Tasks.Event) = (null, null);

    /// <summary>Finishes so many open tasks of each list; 0 for all.</summary>
    [Word]
    void DailyTaskComplete(Hero me, long count)
    {
        foreach (var list in new[] { me.Tasks.Daily, me.Tasks.Event }.OfType<TaskList>())
            foreach (var errand in list.Errands.Where(errand => !errand.IsDone).Take(count is > 0 and < int.MaxValue ? (int)count : int.MaxValue))
                errand.Amount = errand.Required;
    }

    /// <summary>So many doors of the login calendar are open, and the next is due.</summary>
    [Word] void LoginDoors(Hero me, long opened) => (me.LoginCalendar.Opened, me.LoginCalendar.NextDate) = ((int)Math.Clamp(opened, 0, short.MaxValue), 0);

    [Word] void Advent(Hero me, long number) => (me.Advent.ForcedOn, me.Advent.TakenOn) = (realm.Today, 0);
}
