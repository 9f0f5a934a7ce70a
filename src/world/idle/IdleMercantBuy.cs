namespace KestroGames.PracticeWorld;

/// <summary>Buys one of the merchant's offers, if it is still what the player has seen.</summary>
sealed class IdleMercantBuy : Command
{
    public override void Run(Call call)
    {
        int index = call.Index(0, Merchant.OfferCount);
        var seen = new Merchant.Ware(call.Enum<MerchantItemType>(1), call.Int(2));
        var merchant = call.Me.Merchant;
        call.Refuse(!merchant.IsThere || call.Me.Manager.IsCompleted || merchant.Offers[index] != seen);
        call.Pay(mushrooms: seen.Price);
        merchant.Sell(seen.Type);
        call.Me.Report(TaskType.ArenaManagerBuy);
    }
}
