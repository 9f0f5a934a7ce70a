using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Stands on the tower for as long as his banners pay, with a catapult if they reach for it, and opens his chests.</summary>
sealed class WorldBossHabit(DailyPlayer player) : Habit(player)
{
    const int ForGold = 1;

    public override void Visit()
    {
        var siege = Me.Siege;
        if (!IsOn(CurrentEventType.WorldBoss, Restrictions.WorldBossUnlockLevel)) return;
        if (!siege.IsEntered) Send<WorldBossEnter>();
        if (siege.Chests.Fight >= 1) Send<WorldBossOpenChest>(false);
        if (siege.Chests.Ready.Sum() > 0) Send<WorldBossOpenChest>(true);
        if (siege.Catapult == null && siege.Banners > WorldBoss.CatapultPrice.Amount) Send<WorldBossUpgradeUnlock>();
        while (siege.Catapult is { IsSoldOut: false, Offers: [var offer, ..] } && offer.Catalysts.Amount <= siege.Catalysts
            && offer.Gold(Level).Amount <= Purse.Coins) Send<WorldBossUpgradeBuy>(1, ForGold);
        long hours = Math.Min(siege.Banners / WorldBoss.JoinPerHourPrice.Amount, WorldBoss.GetMaxJoinHours(siege.Run!.End - Now, 0));
        if (siege.Shift == null && hours > 0) Send<WorldBossJoin>(hours);
    }
}
