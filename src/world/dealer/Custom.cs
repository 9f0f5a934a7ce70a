namespace KestroGames.PracticeWorld;

/// <summary>What a character has had from the dealer.</summary>
sealed class Custom : Part
{
    const int SaleBonusPercent = 20, BestMount = 4, FirstPaymentID = 7000;

    /// <summary>After so long a season's pack can be had again.</summary>
    const int BetweenSeasons = 10 * Balance.Day;

    /// <summary>When each ware was last had.</summary>
    public Dictionary<string, long> Had { get; set; } = [];

    /// <summary>Codes that were redeemed.</summary>
    public HashSet<string> Vouchers { get; set; } = [];

    /// <summary>The mushrooms of the last paid purchase, which a refund takes back.</summary>
    public long Refundable { get; set; }

    /// <summary>Only older saves hold any: banners and catalysts that were bought before the world boss came.</summary>
    public List<Reward> Owed { get; set; } = [];

    /// <summary>What the services outside the game know the character by.</summary>
    public string CustomerID => FormattableString.Invariant($"{Me.ID}_{PaymentID}_{GameConfig.NumberOf(Me.World)}_1");

    public int BonusPercent => Me.Celebrates(SpecialSubEvent.MushroomSale) ? SaleBonusPercent : 0;

    public IEnumerable<Ware> StarterPacks => [.. new[] { Wares.Welcome }.Where(IsOpen), .. Wares.StarterPacks.Where(IsOpen).Take(1)];

    public IEnumerable<Ware> SeasonPacks =>
        Wares.PacksOf(Me.Holiday.Event).Where(pack => !Had.TryGetValue(pack.ID, out long had) || had + BetweenSeasons < Me.Realm.Now);

    long PaymentID => FirstPaymentID + Me.ID;

    public static int BonusOn(OfferContent goods, int percent) => goods.Type == OfferContentType.Mushrooms ? goods.Amount * percent / 100 : 0;

    /// <summary>Hands a ware over.</summary>
    /// <returns>The mushrooms in it.</returns>
    public long Take(Ware ware, int bonusPercent = 0)
    {
        long before = Me.Purse.Mushrooms;
        Had[ware.ID] = Me.Realm.Now;
        foreach (var goods in ware.Goods) Unpack(goods.Type, goods.Amount + BonusOn(goods, bonusPercent));
        Me.Report(TaskType.MushroomDealerBuy);
        return Me.Purse.Mushrooms - before;
    }

    /// <summary>Tells the client of a payment, a refund or a payout, with the next answer.</summary>
    public void Tell(string news) => Me.Notices.Add("tracking", Wire.Letters(news));

    public override void NewDay()
    {
        foreach (string id in Had.Keys.Where(id => id.HasPrefix(Wares.MarketPrefix))) Had.Remove(id);
    }

    public override void Review()
    {
        Me.Give(Owed);
        Owed.Clear();
    }

    public override void Write(playersaveDataType save) => save.paymentid = PaymentID;

    bool IsOpen(Ware pack) => !Had.ContainsKey(pack.ID) && (pack.LevelBelow == 0 || Me.Character.Level < pack.LevelBelow);

    void Unpack(OfferContentType type, int amount)
    {
        var character = Me.Character;
        switch (type)
        {
            case OfferContentType.Gold: Me.Give(new Reward(RewardType.Gold, (long)amount * Resources.CoinsPerGold)); break;
            case OfferContentType.Hourglasses: Me.Give(new Reward(RewardType.Hourglass, amount)); break;
            case OfferContentType.LevelUp: character.Learn(Balance.ExperienceFor(character.Level)); break;
            case OfferContentType.Frame: Me.Settings.GainFrame(FrameType.Silver); break;
            case OfferContentType.Mount: character.Lease(BestMount, (long)amount * Balance.Day); break;
            case OfferContentType.LifePotion: Store(PotionKinds.Make(PotionKinds.LifePotion, character.Level)); break;
            // All others are called alike in both lists.
            default: Me.Give(new Reward(Enum.Parse<RewardType>(type.ToString()), amount)); break;
        }
    }

    void Store(Item item)
    {
        if (!Me.Bags.TryStore(item)) Me.Mail.Reward(RewardMessageType.PaymentPackage, [], [item]);
    }
}

partial class Hero
{
    public Custom Custom => Part<Custom>();
}
