namespace KestroGames.Varnquist.Network.Requests;

/// <summary>Asks the server to check a purchase and to credit it.</summary>
public sealed class ShopCheckoutRequest() : ARequest("ShopCheckout")
{
    const string Separator = "}&";

    public PaymentPlatformID Platform { get; set; }
    public string ProductID { get; set; } = "";
    public string? Locale { get; set; }
    public string? Description { get; set; }
    public string? Signature { get; set; }
    public string? TransactionUUID { get; set; }
    public string? Currency { get; set; }
    public string? IOSStorefrontLocation { get; set; }

    /// <summary>The offer costs nothing, or something other than money.</summary>
    public bool FreeOrPayedWithInGameCurrency { get; set; }

    /// <summary>Called with the result, or with nothing when there is none.</summary>
    public Action<IAPCheckoutResponse?>? OnCheckoutRequestCompleted { get; set; }

    protected override bool IsSecret => true;

    protected override IReadOnlyList<Parameter> Parameters => [Platform, ProductID, .. Proof().Select(Parameter.Optional)];

    string?[] Proof() => Platform switch
    {
        _ when FreeOrPayedWithInGameCurrency => [""],
        PaymentPlatformID.Steam => [Signature, Currency],
        PaymentPlatformID.WebGL => [Locale, Description, Signature],
        PaymentPlatformID.IOS => [IOSStorefrontLocation, TransactionUUID],
        _ => [Signature, TransactionUUID],
    };

    /// <summary>The answer is a JSON object, then perhaps "&amp;" and an ordinary answer with the goods. Further pieces are ignored.</summary>
    protected override void OnResponse(string text)
    {
        string[] pieces = text.Split(Separator, StringSplitOptions.RemoveEmptyEntries);
        string json = text.Contains(Separator) ? pieces.FirstOrDefault() + "}" : text;
        Log.Info("NEW SHOP | Checkout response received: " + json);
        if (pieces.Length > 1) base.OnResponse(pieces[1]);
        var result = json.Length > 0 ? IAPCheckoutResponse.CreateFromJSON(json) : null;
        if (result != null) Log.Info($"NEW SHOP | After json parsing checkout: {result.success}");
        OnCheckoutRequestCompleted?.Invoke(result);
    }
}
