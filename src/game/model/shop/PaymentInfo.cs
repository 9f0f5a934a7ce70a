namespace KestroGames.Varnquist.Models;

/// <summary>The mushroom packages in one currency, one for each amount.</summary>
public sealed class PaymentInfo(string currencyCode)
{
    readonly SortedDictionary<int, PaymentPackage> packages = [];

    public string CurrencyCode => currencyCode;

    public void AddPackage(PaymentPackage package) => packages[package.Mushrooms] = package;

    public bool TryGetPackage(int mushrooms, [NotNullWhen(true)] out PaymentPackage? package) => packages.TryGetValue(mushrooms, out package);

    /// <summary>The smallest first.</summary>
    public IReadOnlyList<PaymentPackage> GetPackages() => [.. packages.Values];
}
