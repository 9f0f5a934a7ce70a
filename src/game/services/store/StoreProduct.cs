namespace KestroGames.Varnquist.Services;

/// <summary>Something that the device's store sells.</summary>
public sealed record StoreProduct(string PlatformID, string PriceText, string CurrencyCode)
{
    /// <summary>0 for a text that is no number.</summary>
    public decimal Price => decimal.TryParse(PriceText, NumberStyles.Float, CultureInfo.InvariantCulture, out decimal price) ? price : 0;
}
