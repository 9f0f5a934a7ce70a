namespace KestroGames.Varnquist.View.Components;

/// <summary>Finds the shop's sets of pictures.</summary>
static class OfferSprites
{
    /// <param name="bundle">Of a set that an offer names.</param>
    public static ContentIdentifier Identify<T>(string? bundle = null) => ContentIdentifierHelper.GetPaymentAssetsIdentifier(typeof(T), bundle);

    /// <summary>None until it is loaded.</summary>
    public static T? Find<T>(string? bundle = null) where T : class => ContentManager.GetContent<T>(Identify<T>(bundle));

    /// <summary>An empty set stands in for one that could not be loaded.</summary>
    public static T Get<T>(string? bundle = null) where T : class, new() => Find<T>(bundle) ?? new T();
}
