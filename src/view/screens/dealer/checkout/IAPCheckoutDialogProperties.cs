namespace KestroGames.Varnquist.View.Screens;

/// <summary>What lies on the dealer's counter.</summary>
public sealed class IAPCheckoutDialogProperties : DialogScreenProperties
{
    public IAPCheckoutDialogProperties(IAPType type, string nameID)
    {
        Type = type;
        TitelTextID = "checkout";
        ContentTextID = nameID;
        OkTextID = "buy";
    }

    public IAPType Type { get; }

    /// <summary>Of what is paid in the device's store: the currency, and the package whose price it has.</summary>
    public PaymentInfo? PaymentMethod { get; init; }
    public PaymentPackage? Package { get; init; }

    public SpecialOffer? SpecialOffer { get; init; }
    public BlackMarketOffer? BlackMarketOffer { get; init; }
}
