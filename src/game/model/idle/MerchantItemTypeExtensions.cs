/*
 * Sorts the merchant's items by ranges of enum values, so the order of MerchantItemType matters.
 * BuildingIndex subtracts the first value of the range and has a meaning only for upgrades.
 */
namespace KestroGames.Varnquist.Models;

public static class MerchantItemTypeExtensions
{
    public static bool IsSpeedUpgrade(this MerchantItemType type) => type is >= MerchantItemType.SpeedUpgrade1 and <= MerchantItemType.SpeedUpgrade10;
    public static bool IsMoneyUpgrade(this MerchantItemType type) => type is >= MerchantItemType.MoneyUpgrade11 and <= MerchantItemType.MoneyUpgrade20;
    /// <summary>
    /// Open at the top: a value added after the money upgrades counts as a time skip.
    /// </summary>
    public static bool IsTimeSkip(this MerchantItemType type) => type > MerchantItemType.MoneyUpgrade20;

    /// <summary>The building that an upgrade is for, from 0.</summary>
    public static int BuildingIndex(this MerchantItemType type) =>
        type - (type.IsSpeedUpgrade() ? MerchantItemType.SpeedUpgrade1 : MerchantItemType.MoneyUpgrade11);
}
