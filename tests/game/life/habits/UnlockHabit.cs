using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Takes note of keys, eggs and features.</summary>
sealed class UnlockHabit(DailyPlayer player) : Habit(player)
{
    public override void Visit()
    {
        while (Me.Unlocks.Waiting is [var (type, id), ..]) Send<UnlockFeature>(type, id);
    }
}
