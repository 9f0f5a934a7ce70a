namespace KestroGames.Varnquist.View.Components;

/// <summary>A resource that the player pays with.</summary>
public interface ISpendableResourceViewData
{
    string TextIconPrice { get; }
    /// <summary>What the player has of it now.</summary>
    Func<long>? GetSpendableAmount { get; }

    string GetResourceCostString(long amount, bool hasEnoughResources, bool withSpace);
}
