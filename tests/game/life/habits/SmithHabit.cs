/*
 * Dismantles equippable items while today's points last, and spends metal and arcane on worn gear
 * after each. It must come before SellingHabit in the tidying order, which sells whatever is still
 * carried.
 */
using KestroGames.PracticeWorld;

namespace KestroGames.Tests;

/// <summary>Has dismantled what she takes today, and spends the yield on sockets and upgrades.</summary>
sealed class SmithHabit(DailyPlayer player) : Habit(player)
{
    public override void Visit()
    {
        if (Level < Restrictions.BlacksmithUnlockLevel) return;
        foreach (var (item, area, slot) in Carried.Where(carried => carried.Item.Type.IsEquippable()))
        {
            // Goes on instead of stopping, since a later item may need fewer points.
            if (Blacksmith.DismantlePointsNeeded(item) > Me.Smith.PointsLeft) continue;
            Send<PlayerItemMove>(area, slot, DragDropArea.BlacksmithDismantle);
            Improve();
        }
    }

    void Improve()
    {
        foreach (var (index, item) in Me.Bags.Worn.Index())
        {
            if (item is not { Type: not ItemType.Shield, UpgradeLevel: < Blacksmith.MaxUpgradeLevel }) continue;
            // Each item gets at most one improvement a pass. If a missing socket is too dear, an
            // upgrade that he can pay is bought instead.
            if (!item.HasSocket && Affords(PriceCalculations.GetBlacksmithAddingGemSocketPricing(item)))
                Send<PlayerItemAddSocket>(false, DragDropArea.Inventory, index + 1);
            else if (Affords(PriceCalculations.GetBlacksmitUpgradeDetails(item, long.MaxValue, long.MaxValue, 1, out _)))
                Send<PlayerItemUpgrade>(DragDropArea.Inventory, index + 1, 1);
        }
    }

    bool Affords(BlacksmithPrice price) => price.Metal <= Purse.Metal && price.Arcane <= Purse.Arcane;
}
