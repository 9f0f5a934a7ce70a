namespace KestroGames.Varnquist.Models;

/// <summary>The server's prices, reproduced so that the client can show them.</summary>
public static class PriceCalculations
{
    public const int MaxGoldCoins = 1_000_000_000;

    public static long GuildRaidPrice => 1_000_000;
    public static long GuildAttackPrice => 10_000;

    public static long GoldCurve(long value) => default; // shell
    public static int CalculateAttributeBoostPrice(int timesBought) => default; // shell
    public static long CalculateGuildBuildingPrice(int level, bool mushroomMode) => default; // shell
    public static long SilverCoinDonateAmount(long totalCoins, long multiplier) => default; // shell
    public static BlacksmithPrice GetBlacksmitUpgradePricing(Item item) => default; // shell

    public static BlacksmithPrice GetBlacksmitUpgradeDetails(Item item, long metalAvailable, long arcaneAvailable, int upgradeLimit, out int upgradesPossible)
    {
        upgradesPossible = 0;
        return default; // shell
    }

    public static BlacksmithPrice GetArcaneMetalSellPrice(Item item, bool resetValues) => default; // shell
    public static BlacksmithPrice GetBlacksmithAddingGemSocketPricing(Item item) => default; // shell
    public static BlacksmithPrice GetBlacksmithRemoveStonePricing(Item item) => default; // shell
    public static BlacksmithPrice GetBlacksmithDismantleReward(Item item) => default; // shell
    public static int CalculateItemLevel(Item item) => default; // shell
    public static int GetBlacksmithQuality(Item item) => default; // shell
    public static int GetMultiplier() => default; // shell
    public static int GetBlacksmithRandom(Item item, int max) => default; // shell

    /// <summary>Rounds to the nearest whole number, halves away from zero.</summary>
    public static double RoundPureBasicEquivalent(double value) => Math.Round(value, MidpointRounding.AwayFromZero);

    public static double RoundPureBasicEquivalent(float value) => RoundPureBasicEquivalent((double)value);
}
