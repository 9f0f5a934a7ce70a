using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Spends all money, the dearest building first, and sacrifices when that doubles his runes.</summary>
sealed class ManagerHabit(DailyPlayer player) : Habit(player)
{
    const int LeastRunes = 100;

    public override void Visit()
    {
        var own = Me.Manager;
        if (own is not { IsOpen: true, IsCompleted: false }) return;
        if (own.RunesForSacrifice >= Math.Max(LeastRunes, own.Runes)) Send<IdlePrestige>();
        if (own.IsCompleted) return;
        foreach (var business in own.Businesses.Reverse())
            if (business.Price(1) is > 0 and var price && price <= own.Money) Send<IdleIncrease>(business.Index + 1, ArenaManager.MaxMultiplier);
    }
}
