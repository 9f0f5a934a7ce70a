/*
 * Turns the hero's task lists, login calendar and advent gift into the number rows of the client's
 * sheets. Each sheet pairs a name with a function of the hero, and both task lists share Row for
 * their errands and Chests for their rewards. Without a list, the daily sheets give null, while
 * the event sheets give zeros or no numbers.
 */
namespace KestroGames.PracticeWorld;

sealed class TaskSheets : Sheets
{
    protected override IEnumerable<Sheet> List =>
    [
        new("dailytasklist", me => me.Tasks.Daily is { } list ? Wire.Numbers([TaskDealer.SpecialTasks, .. list.Errands.SelectMany(Row)]) : null),
        new("dailytaskrewardpreview", me => me.Tasks.Daily is { } list ? Chests(me, list) : null),
        // The client does not look at an event's end: it is over when its times are zeros.
        new("eventtaskinfo",
            me => me.Tasks.Event is { } list && me.TaskEvent is { } run ? Wire.Numbers(run.Start, run.End, (long)list.Tier) : Wire.Numbers(0, 0, 0)),
        new("eventtasklist", me => Wire.Numbers([.. me.Tasks.Event?.Errands.SelectMany(Row) ?? []])),
        new("eventtaskrewardpreview", me => me.Tasks.Event is { } list ? Chests(me, list) : Wire.Numbers()),
        new("calenderinfo", me => Wire.Numbers([.. me.LoginCalendar.Doors.SelectMany(door => new[] { (long)door.Type, door.Amount })])),
        new("adventscalendar", me => Wire.Numbers((long)me.Advent.Gift.Type, me.Advent.Gift.Amount)),
    ];

    /// <summary>Thirst is counted in seconds, and told in minutes.</summary>
    static IEnumerable<long> Row(Errand errand)
    {
        // Whole division drops a started minute: 90 seconds done of 1200 go out as 1 of 20.
        int unit = errand.Type == TaskType.UseThirstNormal ? Balance.Minute : 1;
        return [(long)errand.Type, errand.Amount / unit, errand.Required / unit, errand.Points];
    }

    static string Chests(Hero me, TaskList list) => Wire.Numbers([.. Enumerable.Range(1, TaskList.Chests).SelectMany(chest => Chest(me, list, chest))]);

    static IEnumerable<long> Chest(Hero me, TaskList list, int chest)
    {
        var contents = list.Contents(me, chest).ToArray();
        // For chest 2 with Opened at 1 this gives 0, 6 and 2, then the pairs of its two rewards.
        return [chest <= list.Opened ? 1 : 0, chest * TaskList.PointsPerChest, contents.Length, .. Wire.Pairs(contents)];
    }
}
