/*
 * Answers whether the player can afford a price and writes prices accordingly. Everything starts
 * at SpendableOf, which finds the resource's view data; the amount owned comes from its
 * GetSpendableAmount function. The Checked variants combine both steps. The fallback methods split
 * a price between two resources and write the parts as one text.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>Whether the player can pay, and prices that show it.</summary>
public static class ResourcePriceHelper
{
    public static bool TryGetSpendableAmount(RewardType rewardType, out long spendableAmount)
    {
        // Stays 0 on both failing ways out; GetCostsWithFallback builds on that.
        spendableAmount = 0;
        if (SpendableOf(rewardType) is not { } spendable) return false;
        // A spendable kind without this function counts as not payable and leaves a warning in the
        // log.
        if (spendable.GetSpendableAmount == null)
        {
            Log.Warning($"No spendable amount function for spendable {rewardType}");
            return false;
        }
        spendableAmount = spendable.GetSpendableAmount();
        return true;
    }

    /// <summary>
    /// False for what cannot be spent, even when nothing is required.
    /// </summary>
    public static bool HasEnoughResources(RewardType rewardType, long required) => TryGetSpendableAmount(rewardType, out long amount) && amount >= required;
    public static bool HasEnoughResources(ResourcePrice price) => HasEnoughResources(price.Type, price.Amount);

    /// <summary>Empty for what cannot be spent.</summary>
    public static string GetResourceCostString(RewardType type, long amount, bool hasEnoughResources = true, bool withSpace = true) =>
        SpendableOf(type)?.GetResourceCostString(amount, hasEnoughResources, withSpace) ?? "";
    public static string GetResourceCostString(ResourcePrice price, bool hasEnoughResources = true, bool withSpace = true) =>
        GetResourceCostString(price.Type, price.Amount, hasEnoughResources, withSpace);

    /// <summary>Red when the player cannot pay.</summary>
    public static string GetResourceCostStringChecked(RewardType type, long amount, bool withSpace = true) =>
        GetResourceCostString(type, amount, HasEnoughResources(type, amount), withSpace);
    public static string GetResourceCostStringChecked(ResourcePrice price, bool withSpace = true) =>
        GetResourceCostStringChecked(price.Type, price.Amount, withSpace);

    /// <summary>As much as there is of the first resource, and what is left to pay with another.</summary>
    public static (long Primary, long Other) GetCostsWithFallback(long totalCosts, RewardType primaryResource)
    {
        // The result may be ignored: on failure owned is 0 and the whole price falls to the other
        // resource.
        TryGetSpendableAmount(primaryResource, out long owned);
        // With 30 owned and a price of 50 this gives 30 and leaves 20; with 80 owned it gives 50
        // and leaves 0.
        long primary = Math.Min(owned, totalCosts);
        return (primary, totalCosts - primary);
    }

    /// <summary>Both parts of the price in brackets. Tells whether the player can pay.</summary>
    public static bool TryGetCostStringWithFallback(long totalCost, RewardType primaryResource, RewardType fallbackResource,
        out string costString, string separator)
    {
        var (primary, rest) = GetCostsWithFallback(totalCost, primaryResource);
        // Only the rest needs checking, because the primary part is capped at what the player
        // owns. A fallback that cannot be spent makes this false even for a rest of 0.
        bool canPay = HasEnoughResources(fallbackResource, rest);
        var parts = new List<string>();
        // A payable price names the primary part even if it is 0. An unpayable one leaves out a
        // primary part of 0, so only the missing resource is shown.
        if (canPay || primary != 0) parts.Add(GetResourceCostString(primaryResource, primary, withSpace: false));
        // Left out only when the primary resource covers everything. An unpayable price needs this
        // part, as it alone is marked as not affordable.
        if (!canPay || rest != 0) parts.Add(GetResourceCostString(fallbackResource, rest, canPay, withSpace: false));
        costString = $"({string.Join(separator, parts)})";
        return canPay;
    }

    public static bool TryGetCostStringWithFallback(ResourcePrice price, RewardType fallbackResource, out string costString, string separator) =>
        TryGetCostStringWithFallback(price.Amount, price.Type, fallbackResource, out costString, separator);

    /// <summary>
    /// Null both for a type without view data and for one whose view data is not spendable.
    /// </summary>
    static ISpendableResourceViewData? SpendableOf(RewardType type) => ResourceViewDataLibrary.GetResourceViewData(type) as ISpendableResourceViewData;
}
