/*
 * Holds the smithy's work on items and the day's budget for dismantling. Accept is the common
 * gate, which other commands use as well; AcceptTakenOff also refuses worn items, for taking out
 * gems and dismantling. Payment comes before the item is changed. Spent grows with each
 * dismantling until NewDay clears it, and the sheet shows what is left.
 */
namespace KestroGames.PracticeWorld;

/// <summary>What the blacksmith does to an item, at the client's prices, and how much she has dismantled today.</summary>
sealed class Smith : Part
{
    /// <summary>
    /// What one upgrade multiplies an attribute by; UndoUpgrades divides by it.
    /// </summary>
    const double UpgradeFactor = 1.03;

    /// <summary>Points spent on dismantling today.</summary>
    public int Spent { get; set; }

    /// <summary>
    /// Stays at 0 if the limit falls below what is already spent, as it may when an event ends.
    /// </summary>
    public int PointsLeft => Math.Max(0, (HasEvent ? Blacksmith.MaxDailyDismantleEvent : Blacksmith.MaxDailyDismantle) - Spent);

    bool HasEvent => Me.Celebrates(SpecialSubEvent.Blacksmith);

    public override void NewDay() => Spent = 0;

    /// <summary>The item of a slot, if it is the hero's equipment and the smithy is open; else a refusal.</summary>
    public static Item Accept(Call call, Slot slot)
    {
        call.Refuse(call.Me.Character.Level < Restrictions.BlacksmithUnlockLevel);
        call.Refuse(slot.IsShop || !slot.Item!.Type.IsEquippable(), "move not allowed");
        return slot.Item;
    }

    public static void AddSocket(Call call, Slot slot, bool forMushrooms)
    {
        var item = Accept(call, slot);
        call.Refuse(item.HasSocket || item.Type == ItemType.Shield, "item cannot get a socket");
        if (forMushrooms) call.Pay(mushrooms: Blacksmith.AddGemSocketMushroomPrice);
        else Charge(call, PriceCalculations.GetBlacksmithAddingGemSocketPricing(item));
        item.Socket = Gems.EmptySocket;
        call.Me.Report(TaskType.UpgradeSockets);
    }

    /// <summary>The gem goes into the backpack. The item keeps its socket but not its upgrades, whose materials come back as the client announces.</summary>
    public static void RecoverGem(Call call, Slot slot, bool forMushrooms)
    {
        var item = AcceptTakenOff(call, slot);
        call.Refuse(!item.HasGem, "item has no gem");
        if (forMushrooms) call.Pay(mushrooms: Blacksmith.RemoveGemMushroomPrice);
        else Charge(call, PriceCalculations.GetBlacksmithRemoveStonePricing(item));
        call.Me.Bags.Store(Gems.Appraised(Gems.TakeOut(item), call.Me));
        // Must come before UndoUpgrades, because the yield is worked out from the item while it
        // still has its upgrades.
        call.Me.Smith.HandOver(PriceCalculations.GetArcaneMetalSellPrice(item));
        UndoUpgrades(item);
    }

    public static void Charge(Call call, BlacksmithPrice price) => call.Pay(metal: price.Metal, arcane: price.Arcane);

    public void HandOver(BlacksmithPrice yield) => Me.Give(new Reward(RewardType.Metal, yield.Metal), new Reward(RewardType.Arcane, yield.Arcane));

    public void Dismantle(Call call, Slot slot)
    {
        var item = AcceptTakenOff(call, slot);
        int points = Blacksmith.DismantlePointsNeeded(item);
        // The whole cost must fit into what is left: an item that needs 5 points is refused when 3
        // remain.
        call.Refuse(points > PointsLeft, "no more dismantle today");
        Spent += points;
        var yield = PriceCalculations.GetBlacksmithDismantleReward(item, HasEvent);
        HandOver(yield);
        slot.Item = null;
        Me.Report(TaskType.SmithSalvageNormal);
        Me.Report(TaskType.EarnArcaneSplinterSalvage, yield.Arcane);
    }

    static Item AcceptTakenOff(Call call, Slot slot)
    {
        call.Refuse(slot.IsWorn, "move not allowed");
        return Accept(call, slot);
    }

    /// <summary>
    /// Goes back level by level and rounds each time, so 106 becomes 103 and then 100. Rune values
    /// are left alone, and the level ends at 0.
    /// </summary>
    static void UndoUpgrades(Item item)
    {
        for (; item.UpgradeLevel > 0; item.UpgradeLevel--)
        {
            for (int i = 0; i < item.AttributeValues.Length; i++)
                if (!item.AttributeTypes[i].IsRuneAttribute()) item.AttributeValues[i] = (int)Math.Round(item.AttributeValues[i] / UpgradeFactor);
        }
    }
}

partial class Hero
{
    public Smith Smith => Part<Smith>();
}

sealed class SmithSheets : Sheets
{
    /// <summary>
    /// The second number turns the hero's day count into time, by the length of a day.
    /// </summary>
    protected override IEnumerable<Sheet> List => [new("smith", me => Wire.Numbers(me.Smith.PointsLeft, me.Character.Day * Balance.Day))];
}
