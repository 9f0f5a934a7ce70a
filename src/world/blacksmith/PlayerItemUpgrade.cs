/*
 * Charges for all the upgrades at once, then writes the new values into the item's own array and
 * raises its level.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Raises an item's attributes by so many upgrades.</summary>
sealed class PlayerItemUpgrade : Command
{
    public override void Run(Call call)
    {
        var item = Smith.Accept(call, Slot.Own(call, 0));
        // The upper bound is what is left up to the highest level: at three below it, 3 is the
        // most.
        int upgrades = call.Int(2, 1, Blacksmith.MaxUpgradeLevel - item.UpgradeLevel);
        Smith.Charge(call, PriceCalculations.GetBlacksmitUpgradeDetails(item, long.MaxValue, long.MaxValue, upgrades, out _));
        PriceCalculations.GetUpgradedValues(item, upgrades).ToArray().CopyTo(item.AttributeValues, 0);
        item.UpgradeLevel += upgrades;
        call.Me.Report(TaskType.UpgradeAttribute, upgrades);
    }
}
