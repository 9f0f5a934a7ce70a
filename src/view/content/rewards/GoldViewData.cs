/*
 * Writes amounts of silver as gold, for rewards, plain amounts and prices. ShowSilverDecimals
 * decides for all three whether the silver part appears; where it does not, whole division drops
 * it.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Gold is counted in silver, 100 to one gold. Silver shows as decimals as long as there is little gold.</summary>
public sealed class GoldViewData : SpendableResourceIconViewData
{
    const int MostSilverWithDecimals = 99999;

    /// <summary>
    /// 12345 shows as 123.45. 12300 has no silver left over and shows as 123; 100050 is above the
    /// limit and shows as 1000.
    /// </summary>
    public static bool ShowSilverDecimals(long silverAmount) => silverAmount <= MostSilverWithDecimals && silverAmount % Resources.CoinsPerGold != 0;

    public static float ConvertAmount(long amount) => amount / (float)Resources.CoinsPerGold;

    /// <summary>
    /// Shortening applies only to whole gold; an amount with decimals is written out even when
    /// shorten is set.
    /// </summary>
    public override string GetRewardAmountText(long amount, bool shorten) =>
        ShowSilverDecimals(amount) || !shorten ? Write(amount) : ResourceLocaHelper.LocalizeAndShorten(amount / Resources.CoinsPerGold);

    /// <summary>
    /// Zero is written whatever showZero says, and the spacing tag is not used.
    /// </summary>
    public override string LocalizeAmount(long amount, bool showZero, bool useSpacingTag) => $"{TextIcon}{ResourceLocaHelper.Spacing} {Write(amount)}";

    public override string GetResourceCostString(long amount, bool hasEnoughResources, bool withSpace) => ShowSilverDecimals(amount)
        ? ResourceLocaHelper.ToCostNumberString(ConvertAmount(amount), hasEnoughResources, TextIconPrice, withSpace)
        : ResourceLocaHelper.ToCostNumberString(amount / Resources.CoinsPerGold, hasEnoughResources, TextIconPrice, withSpace);

    static string Write(long amount) =>
        ShowSilverDecimals(amount) ? ConvertAmount(amount).ToNumberString() : (amount / Resources.CoinsPerGold).ToNumberString();
}
