/*
 * Checks the formulas for prices, stakes and blacksmith work against numbers worked out by hand.
 * The blacksmith tests build on each other: the item level comes from the attribute values, and
 * upgrade costs, refunds and dismantling rewards are multiples of that level. No model is needed;
 * Make builds a new item with its own arrays wherever one is wanted.
 */
namespace KestroGames.Tests;

public class PriceTests : Fresh
{
    /// <summary>
    /// Only the arguments that influence a price can be chosen. Codes and values belong together by
    /// position, so both arrays need the same length.
    /// </summary>
    static Item Make(ItemType type, long picture, int[] codes, int[] values, int upgrades = 0) =>
        new(type, picture, 10, 20, 0, 0, codes, values, 0, 0, 0, 0, upgrades, 0);

    [Fact]
    public void Prices_follow_the_gold_curve()
    {
        // The curve starts at 0 and is held at one billion, which it reaches between levels 631
        // and 632. The boost price has the same ceiling and gives 0 for a negative count.
        Assert.Equal([0, 25, 75, 95, 115, 325, 15_025, 162_770, 19_090_045, 996_480_955, 1_000_000_000],
            new long[] { 0, 1, 3, 4, 5, 10, 50, 100, 300, 631, 632 }.Select(PriceCalculations.GoldCurve));
        Assert.Equal([0, 25, 30, 40, 50, 75, 1430, 2_905_700, 1_000_000_000],
            new[] { -10, 0, 1, 3, 5, 10, 100, 1000, 5000 }.Select(PriceCalculations.CalculateAttributeBoostPrice));
        Assert.Equal([(500L, 0L), (169_900, 5), (52_629_000, 130)],
            new[] { 1, 26, 51 }.Select(level =>
                (PriceCalculations.CalculateGuildBuildingPrice(level, false), PriceCalculations.CalculateGuildBuildingPrice(level, true))));
    }

    /// <summary>
    /// Halves are rounded to the even number: 1.5 and 2.5 both become 2, and 0.5 becomes 0. A stake
    /// cannot exceed the coins owned, so 12 tenths of 1000 stay 1000, nor can it exceed five
    /// billion.
    /// </summary>
    [Theory]
    [InlineData(5, 1, 0)]
    [InlineData(15, 1, 2)]
    [InlineData(25, 1, 2)]
    [InlineData(1000, 12, 1000)]
    [InlineData(20_000_000_000, 5, 5_000_000_000)]
    public void A_stake_is_tenths_of_the_coins(long coins, long tenths, long stake) =>
        Assert.Equal(stake, PriceCalculations.SilverCoinDonateAmount(coins, tenths));

    [Fact]
    public void The_blacksmith_charges_by_value_and_level()
    {
        // 50 to the power of 1.2 is 109.3; a quality of 1 gives an arcane step of 25.
        var belt = Make(ItemType.Belt, 3, [1, 0, 0], [50, 0, 0]);
        Assert.Equal((109, 1), (PriceCalculations.CalculateItemLevel(belt), PriceCalculations.GetBlacksmithQuality(belt)));
        // The metal is a multiple of the item level 109, cut to a whole number: 1.5 times gives
        // 163, 2 times 218 and 12.5 times 1362. Level 20 lies past the last step and gives only
        // half, 54.
        Assert.Equal(
            [new(163, 0), new(218, 1), new(272, 27), new(654, 218), new(817, 272), new(1362, 817), new(54, 27)],
            new[] { 0, 1, 2, 8, 9, 19, 20 }.Select(level =>
                PriceCalculations.GetBlacksmitUpgradePricing(Make(ItemType.Belt, 3, [1, 0, 0], [50, 0, 0], level))));
        Assert.Equal(new(545, 270), PriceCalculations.GetBlacksmithAddingGemSocketPricing(belt));
        Assert.Equal(new(270, 5), PriceCalculations.GetBlacksmithRemoveStonePricing(belt));
        // Even an item of the lowest value costs 10 and 5.
        Assert.Equal(new(10, 5), PriceCalculations.GetBlacksmithRemoveStonePricing(Make(ItemType.Belt, 3, [1, 0, 0], [1, 0, 0])));

        // A mage's weapon counts half and costs double: 100 becomes 50.
        Assert.Equal(new(326, 0), PriceCalculations.GetBlacksmitUpgradePricing(Make(ItemType.Weapon, 1003, [3, 0, 0], [100, 0, 0])));
        Assert.Equal(default, PriceCalculations.GetBlacksmithAddingGemSocketPricing(Make(ItemType.Shield, 3, [1, 0, 0], [50, 0, 0])));
        Assert.Equal(default, PriceCalculations.GetBlacksmitUpgradePricing(Make(ItemType.Key, 3, [1, 0, 0], [50, 0, 0])));
    }

    [Fact]
    public void Upgrades_are_planned_and_given_back_without_touching_the_item()
    {
        // Two upgrades use 614 of the 700 metal, and the 86 left cannot pay a third, so 2 are
        // possible although 5 were asked for. With unlimited means the end is level 20, which is
        // 18 more.
        var belt = Make(ItemType.Belt, 3, [1, 0, 31], [50, 0, 5], upgrades: 2);

        // 272 and 27 for the third upgrade; its value of 52 then makes a level of 114: 342 and 57.
        Assert.Equal(new(272 + 342, 27 + 57), PriceCalculations.GetBlacksmitUpgradeDetails(belt, 700, 1000, 5, out int possible));
        Assert.Equal(2, possible);
        PriceCalculations.GetBlacksmitUpgradeDetails(belt, long.MaxValue, long.MaxValue, 99, out possible);
        Assert.Equal(18, possible);

        // The values go back over 48 to 46, which makes levels of 104 and 98.
        Assert.Equal(new(208 + 147, 1), PriceCalculations.GetArcaneMetalSellPrice(belt));

        var plain = PriceCalculations.GetBlacksmithDismantleReward(belt, isBlacksmithEvent: false);
        var atEvent = PriceCalculations.GetBlacksmithDismantleReward(belt, isBlacksmithEvent: true);
        // Dismantling returns the sell price of 355 and 1 plus an extra share, and only that share
        // doubles at an event. Both calls must arrive at the same share, or the exact comparison
        // would fail.
        Assert.Equal((2 * (plain.Metal - 355), 2 * (plain.Arcane - 1)), (atEvent.Metal - 355, atEvent.Arcane - 1));
        Assert.InRange(plain.Metal - 355, 2 * 73, 2 * 98);
        // Planning and refunding step the values up and down, so they have to work on a copy; the
        // item must come out as it went in.
        Assert.Equal(2, belt.UpgradeLevel);
        Assert.Equal([50, 0, 5], belt.AttributeValues);
    }

    /// <summary>
    /// Each started block of 600 seconds costs one mushroom. The clock stands at 1000.7, so 601
    /// leaves 600.3 seconds and begins a second block, while 0 has already ended and is free.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(1, 1)]
    [InlineData(600, 1)]
    [InlineData(601, 2)]
    public void A_mushroom_skips_ten_minutes(long secondsLeft, int mushrooms) => Assert.Equal(mushrooms, Costs.SkipCost(1000 + secondsLeft, 1000.7));
}
