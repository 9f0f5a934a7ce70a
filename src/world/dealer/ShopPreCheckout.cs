namespace KestroGames.PracticeWorld;

/// <summary>Notes a purchase that the store has taken up, so that a sale's bonus holds for it even when it is paid after the sale.</summary>
sealed class ShopPreCheckout : Command
{
    public override void Run(Call call)
    {
        string tag = call.Text(3);
        call.Refuse(!Guid.TryParse(tag, out _));
        call.Realm.Ledger.File(tag, Order.Of(call.Me, tag));
        call.Document = ShopCheckout.Success;
    }
}
