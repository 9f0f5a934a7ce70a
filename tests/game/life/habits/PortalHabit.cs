/*
 * Fights in the portal while an enemy is left and PortalDay is not today.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

sealed class PortalHabit(DailyPlayer player) : Habit(player)
{
    public override void Visit()
    {
        if (Me.Dungeons.HasEnemy(Dungeon.Portal) && Me.Dungeons.PortalDay != Me.Realm.Today) Send<PlayerPortalBattle>();
    }
}
