/*
 * Sends one purchase for the last mount in the list whose coins and mushrooms the purse covers, if
 * its tier exceeds the present one.
 */
using KestroGames.Content;
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Rides the best mount that he can pay.</summary>
sealed class StableHabit(DailyPlayer player) : Habit(player)
{
    public override void Visit()
    {
        var best = StableMounts.Tiers.LastOrDefault(mount => mount.Coins <= Purse.Coins && mount.Mushrooms <= Purse.Mushrooms);
        // With nothing affordable best is null, so the comparison is false and nothing is bought.
        if (best?.Tier > Me.Character.Mount) Send<PlayerMountBuy>(best.Tier);
    }
}
