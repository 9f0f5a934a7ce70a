namespace KestroGames.PracticeWorld;

/// <summary>Hands over what was paid for in the store, what is free, or what the black market sells.</summary>
sealed class ShopCheckout : Command
{
    public const string Success = """{"success":true,"message":"ok"}""";

    const int FirstOfProof = 2;

    public override void Run(Call call)
    {
        string id = call.Text(1);
        if (call.Text(FirstOfProof) == "") SellAtOnce(call, id);
        else Credit(call, id);
    }

    /// <summary>The goods travel with the answer.</summary>
    static void SellAtOnce(Call call, string id)
    {
        var custom = call.Me.Custom;
        var ware = custom.StarterPacks.Where(pack => pack.IsFree).Concat(Wares.MarketOn(call.Realm.Today)).FirstOrDefault(ware => ware.ID == id);
        if (ware == null || custom.Had.ContainsKey(id)) throw Failure("not on offer");
        if (ware.Cost is { } cost && !TryPay(call.Me.Purse, cost)) throw Failure("too dear");
        custom.Take(ware);
        call.Preface = Success + "&";
    }

    /// <summary>Once for each tag; a repeat only hears that all is well. Who has paid gets his ware even if it is no longer on offer.</summary>
    static void Credit(Call call, string id)
    {
        // The receipt may hold slashes of its own.
        var me = call.Me;
        string tag = call.Text(call.Count - 1);
        string proof = string.Join('/', Enumerable.Range(FirstOfProof, call.Count - 1 - FirstOfProof).Select(call.Text));
        var ware = Wares.Paid.FirstOrDefault(ware => ware.ID == id) ?? throw Failure("unknown product");
        var order = Order.Of(me, tag);
        if (order.Buyer != me.Owner || !Till.Proves(proof, ware.Sku, tag, me.Custom.CustomerID)) throw Failure("invalid receipt");
        call.Document = Success;
        if (order.IsCredited) return;
        call.Realm.Ledger.File(tag, order with { IsCredited = true });
        me.Custom.Refundable = me.Custom.Take(ware, order.BonusPercent);
        // A pack without mushrooms is a first payment too.
        me.Purse.MushroomsBought += Math.Max(1, me.Custom.Refundable);
        me.Custom.Tell("payment_done");
    }

    static bool TryPay(Purse purse, OfferContent cost)
    {
        long left = cost.Type switch
        {
            OfferContentType.Mushrooms => purse.Mushrooms -= cost.Amount,
            OfferContentType.Wood => purse.Wood -= cost.Amount,
            OfferContentType.Stone => purse.Stone -= cost.Amount,
            OfferContentType.Metal => purse.Metal -= cost.Amount,
            OfferContentType.Souls => purse.Souls -= cost.Amount,
            _ => -1,
        };
        return left >= 0;
    }

    static Refusal Failure(string message) => new(message) { Document = $$"""{"success":false,"message":"{{message}}"}""" };
}
