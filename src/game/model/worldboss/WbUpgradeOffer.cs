namespace KestroGames.Varnquist.WorldBossModel;

public sealed class WbUpgradeOffer : WbUpgrade
{
    /// <summary>The price in its own currency, then in catalysts.</summary>
    public ResourcePrice[] BasePrice { get; } = new ResourcePrice[2];

    /// <summary>The price in mushrooms.</summary>
    public ResourcePrice AlternativePrice { get; set; }
}
