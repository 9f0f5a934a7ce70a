/*
 * Begin starts ten hours of work, which fit into the eleven between Evening and Morning; Visit
 * ends them.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

sealed class GuardHabit(DailyPlayer player) : Habit(player)
{
    const int Hours = 10;

    public void Begin() => Send<PlayerWorkStart>(Hours);

    public override void Visit()
    {
        if (Me.Character.Action == ActionStatus.Working) Send<PlayerWorkFinished>();
    }
}
