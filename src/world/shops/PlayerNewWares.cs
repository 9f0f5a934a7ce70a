/*
 * Takes payment, a mushroom or a viewing, then has the hero's shops replace one stock and reports
 * it as a task.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Replaces the stock of one shop.</summary>
sealed class PlayerNewWares : Command
{
    enum Currency { Mushroom = 1, Video = 2 }

    public override void Run(Call call)
    {
        var shop = call.Enum<ShopType>(0);
        var currency = call.Enum<Currency>(1);
        // Restock fills the magic shop for whatever is not the weapon shop, so None must stop
        // here.
        call.Refuse(shop == ShopType.None);
        if (currency == Currency.Mushroom) call.Pay(mushrooms: 1);
        else call.Me.Viewing.Spend(shop == ShopType.Magic ? PlacementType.RerollMagicShop : PlacementType.RerollWeaponShop);
        call.Me.Shops.Restock(shop);
        call.Me.Report(TaskType.RestockShops);
    }
}
