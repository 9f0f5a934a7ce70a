using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Opens the doors of both calendars and the chests that his day has earned. He goes out of his way only for the shell game.</summary>
sealed class TaskHabit(DailyPlayer player) : Habit(player)
{
    public override void Visit()
    {
        var tasks = Me.Tasks;
        if (tasks.Daily == null) return;
        if (Me.LoginCalendar.NextDate <= Now) Send<PlayerOpenCalender>();
        if (Me.Advent.Gift.Type != RewardType.Void) Send<AdventsCalendarClaimReward>();
        if (Purse.Coins > 0 && tasks.Daily.Errands.Exists(errand => errand is { Type: TaskType.GamblerWin, IsDone: false })) Send<PlayerGambleGold>(1);
        Claim(tasks.Daily, ChestType.DailyChest);
        if (tasks is { Event: { } list, ForBeginners: false }) Claim(list, ChestType.EventChest);
    }

    void Claim(TaskList list, ChestType type)
    {
        int earned = Math.Min(TaskList.Chests, list.Points / TaskList.PointsPerChest);
        if (earned > list.Opened) Send<DailyTaskClaim>(type, earned);
    }
}
