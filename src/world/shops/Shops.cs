namespace KestroGames.PracticeWorld;

/// <summary>The stock of the weapon shop and of the magic shop. Prices stand in the items.</summary>
sealed class Shops : Part
{
    const int Goods = 6, PotionOdds = 3;

    public Item?[] Weapons { get; set; } = [];
    public Item?[] Magic { get; set; } = [];

    public override void NewDay()
    {
        Restock(ShopType.Weapon);
        Restock(ShopType.Magic);
    }

    public override void Renew() => NewDay();

    public void Restock(ShopType shop)
    {
        var stock = Enumerable.Range(0, Goods).Select(_ => MakeItem(shop)).ToArray();
        if (shop == ShopType.Weapon) Weapons = stock;
        else Magic = stock;
    }

    /// <summary>What has been sold makes room for something else.</summary>
    public void Refill(Item?[] stock, int slot) => stock[slot] = MakeItem(stock == Weapons ? ShopType.Weapon : ShopType.Magic);

    Item MakeItem(ShopType shop)
    {
        var (random, character) = (Me.Realm.Random, Me.Character);
        var item = shop == ShopType.Weapon ? Forge.Arm(random, character.Class, character.Level, Me.Times(SpecialSubEvent.EpicShop))
            : random.Next(PotionOdds) == 0 ? PotionKinds.Any(random, character.Level)
            : Forge.Jewel(random, character.Class, character.Level, Me.Times(SpecialSubEvent.EpicShop));
        item.Coins = Balance.Price(character.Level, Math.Max(1, item.ItemQualityLevel));
        return item;
    }

    public override void Write(playersaveDataType save) =>
        save.brannockrerolltime = save.quibbetrerolltime = (Me.Realm.Today + 1) * Balance.Day;
}

partial class Hero
{
    public Shops Shops => Part<Shops>();
}

sealed class ShopSheets : Sheets
{
    protected override IEnumerable<Sheet> List =>
    [
        new("storeitemsbrannock", me => Wire.Items(me.Shops.Weapons)),
        new("storeitemsquibbet", me => Wire.Items(me.Shops.Magic)),
        new("itemlevelshop", me => Wire.Number(me.Character.Level)),
    ];
}

sealed class PlayerNewWares : Command
{
    const int ByVideo = 2;

    public override void Run(Call call)
    {
        var shop = (ShopType)call.Int(0);
        call.Refuse(shop is not (ShopType.Weapon or ShopType.Magic));
        if (call.Int(1) != ByVideo) call.Pay(mushrooms: 1);
        call.Me.Shops.Restock(shop);
    }
}
