/*
 * Fights one battle a visit when the wagon is open, unbeaten and its next fight due.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

sealed class TravelingDungeonHabit(DailyPlayer player) : Habit(player)
{
    public override void Visit()
    {
        if (Me.Wagon is { IsOpen: true, FloorsWon: < Wagon.Floors } wagon && wagon.NextFight <= Now) Send<TravelingDungeonBattle>();
    }
}
