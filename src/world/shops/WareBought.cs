namespace KestroGames.PracticeWorld;

/// <summary>Something was bought at the weapon shop or the magic shop.</summary>
sealed record WareBought(ShopType Shop, Item Ware, long Coins) : Deed
{
    public override IEnumerable<Counted> Counts(Hero me)
    {
        yield return new(Shop == ShopType.Weapon ? TaskType.BuyItemsWeaponShop : TaskType.BuyItemsMagicShop);
        yield return new(TaskType.SpentGoldShops, Coins);
        if (Ware.Type == ItemType.Weapon) yield return new(TaskType.BuyWeapon);
        if (Ware.Type == ItemType.Hourglass) yield return new(TaskType.BuyHourglasses, Ware.Index);
    }
}
