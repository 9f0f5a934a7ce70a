using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Sells whatever is left in the backpack.</summary>
sealed class SellingHabit(DailyPlayer player) : Habit(player)
{
    public override void Visit()
    {
        foreach (var (_, area, slot) in Carried) Send<PlayerItemMove>(area, slot, DragDropArea.WeaponShop);
    }
}
