namespace KestroGames.PracticeWorld;

/// <summary>The stock of the weapon shop and of the magic shop. Prices stand in the items.</summary>
sealed class Shops : Part, IHoldsItems
{
    const int Goods = 6;

    /// <summary>Of twelve places at the magic shop, so many have potions and hourglasses on a usual day.</summary>
    const int Places = 12, PotionPlaces = 4, HourglassPlaces = 1;

    const int TwinHourglassOdds = 5;

    public Item?[] Weapons { get; set; } = [];
    public Item?[] Magic { get; set; } = [];

    /// <summary>The hero's level when both shops were last filled.</summary>
    public int StockLevel { get; set; }

    public override void NewDay()
    {
        StockLevel = Me.Character.Level;
        Restock(ShopType.Weapon);
        Restock(ShopType.Magic);
    }

    public override void Renew() => NewDay();

    /// <summary>A beginner outgrows the morning's wares within minutes, so each of his levels brings new ones.</summary>
    public override void Review()
    {
        if (Me.Character.Level > StockLevel && Me.Character.Level <= Balance.SettledLevel) Renew();
    }

    public void Restock(ShopType shop)
    {
        Item?[] stock = [.. Enumerable.Range(0, Goods).Select(_ => MakeWare(shop))];
        if (shop == ShopType.Weapon) Weapons = stock;
        else Magic = stock;
        // The first steps ask for a weapon, and new wares would cost a mushroom.
        if (shop == ShopType.Weapon && Me.Tasks.ForBeginners) Weapons[0] = Priced(Me.Loot.Make(ItemType.Weapon, quality: 1));
    }

    /// <summary>Charges for a ware, which from now on is worth what the shop would pay, and puts another in its place.</summary>
    public void SellToHero(Call call, Slot shelf)
    {
        var ware = shelf.Item!;
        var shop = shelf.Area == DragDropArea.WeaponShop ? ShopType.Weapon : ShopType.Magic;
        call.Pay(ware.Coins, ware.Mushrooms);
        Me.Report(new WareBought(shop, ware, ware.Coins));
        Me.Report(new ItemGained(ware));
        ware.Coins = Balance.Resale(ware.Coins);
        ware.Mushrooms = 0;
        shelf.Item = MakeWare(shop);
    }

    /// <summary>Takes an item for its price, and gives back what its upgrades cost.</summary>
    /// <param name="factor">On the coins; the witch pays more.</param>
    public void BuyFromHero(Call call, Slot slot, int factor = 1)
    {
        call.Refuse(slot.IsShop || slot.IsWorn, "you cannot sell from here");
        var item = slot.Item!;
        Me.Give(new Reward(RewardType.Gold, factor * item.Coins), new Reward(RewardType.Mushrooms, item.Mushrooms));
        Me.Report(TaskType.EarnGoldSell, factor * item.Coins);
        Me.Smith.HandOver(PriceCalculations.GetArcaneMetalSellPrice(item));
        slot.Item = null;
    }

    public Slot? SlotAt(DragDropArea area, int index) => area switch
    {
        DragDropArea.WeaponShop => new Slot(area, Weapons, index),
        DragDropArea.MagicShop => new Slot(area, Magic, index),
        _ => null,
    };

    public override void Write(playersaveDataType save) => save.brannockrerolltime = save.quibbetrerolltime = (Me.Realm.Today + 1) * Balance.Day;

    Item MakeWare(ShopType shop)
    {
        var random = Me.Realm.Random;
        int epics = Me.Times(SpecialSubEvent.EpicShop);
        return Priced(shop == ShopType.Weapon ? Me.Loot.Arm(epics) : random.Next(Places) switch
        {
            < PotionPlaces => PotionKinds.Any(random, Me.Character.Level),
            var place when place < PotionPlaces + HourglassPlaces * Me.Times(SpecialSubEvent.Hourglass) => Hourglasses(random),
            _ => Me.Loot.Jewel(epics),
        });
    }

    static Item Priced(Item ware)
    {
        ware.Coins = Balance.Retail(ware.Coins);
        return ware;
    }

    /// <summary>The picture's number is how many they are.</summary>
    Item Hourglasses(Random random)
    {
        int count = random.Next(TwinHourglassOdds) == 0 ? 2 : 1;
        return new Item(ItemType.Hourglass, count, 0, 0, new int[3], new int[3]) { Coins = Balance.Resale(Balance.Price(Me.Character.Level, count)) };
    }
}

partial class Hero
{
    public Shops Shops => Part<Shops>();
}
