/*
 * Gives the toilet at most one carried equippable item a visit, while it has aura and sacrifices
 * left, and flushes once the mana fills the tank.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

sealed class ToiletHabit(DailyPlayer player) : Habit(player)
{
    public override void Visit()
    {
        var toilet = Me.Toilet;
        if (toilet is not { Aura: > 0, SacrificesLeft: > 0 }) return;
        foreach (var (_, area, slot) in Carried.Where(carried => carried.Item.Type.IsEquippable()).Take(1)) Send<PlayerToilettLoad>(area, slot);
        if (toilet.Mana >= toilet.Tank) Send<PlayerToilettFlush>();
    }
}
