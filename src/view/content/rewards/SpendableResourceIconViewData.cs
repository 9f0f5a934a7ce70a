/*
 * Adds to an icon resource what paying needs: a price icon and a delegate that reads the owned
 * amount at the time of the call.
 */
namespace KestroGames.Varnquist.View.Components;

public class SpendableResourceIconViewData : ResourceIconViewData, ISpendableResourceViewData
{
    public string TextIconPrice { get; init; } = "";
    public Func<long>? GetSpendableAmount { get; init; }

    public virtual string GetResourceCostString(long amount, bool hasEnoughResources, bool withSpace) =>
        ResourceLocaHelper.ToCostNumberString(amount, hasEnoughResources, TextIconPrice, withSpace);
}
