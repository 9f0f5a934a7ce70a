/*
 * Copies the state of the idle game into the model's ArenaManager. Single values that were not
 * sent keep what the model has, and the arrays of ten buildings or three merchant offers are
 * combined with the old ones by DeltaHelper. Several values go by other names in the model, so the
 * assignments in Handle are the place to look up which field feeds which property. Nothing is
 * marked on the answer; the model itself is told of the change at the end.
 */
namespace KestroGames.Varnquist.Network.Messages;

/// <summary>The state of the idle game.</summary>
public sealed class idlesaveDataType : AComplexDataType
{
    /// <summary>
    /// The last field ends at byte 471, which makes 472 bytes or 118 entries.
    /// </summary>
    public override int LongSize => 118;

    [MessageOrder(0, 3, 1)] public long? fileoffset;
    [MessageOrder(4, 7, 1)] public long? playerid;
    /// <summary>
    /// Ends up in the model as RuneCount, whereas runestotal is a value of its own.
    /// </summary>
    [MessageOrder(8, 11, 1)] public long? prestigecount;
    [MessageOrder(12, 51, 10)] public long?[]? level;
    /// <summary>
    /// Ten doubles fit into 40 bytes because each takes a single entry, just like a long: the
    /// entries are text, not raw eight-byte numbers.
    /// </summary>
    [MessageOrder(52, 91, 10)] public double?[]? moneypercycle;
    [MessageOrder(92, 131, 10)] public double?[]? timerstart;
    [MessageOrder(132, 171, 10)] public double?[]? timerend;
    [MessageOrder(172, 211, 10)] public long?[]? upgradefactorspeed;
    [MessageOrder(212, 251, 10)] public long?[]? upgradefactormoney;
    [MessageOrder(252, 255, 1)] public long? travelingmercantnextappear;
    [MessageOrder(256, 259, 1)] public long? travelingmercantoffervaliduntil;
    [MessageOrder(260, 271, 3)] public long?[]? travelingmercantitem;
    [MessageOrder(272, 283, 3)] public long?[]? travelingmercantitemprice;
    [MessageOrder(284, 287, 1)] public double? timerlastcollected;
    [MessageOrder(288, 291, 1)] public double? money;
    [MessageOrder(292, 295, 1)] public double? moneytotalgained;
    [MessageOrder(296, 299, 1)] public double? moneygainedthissession;
    [MessageOrder(300, 303, 1)] public double? runesgainedwhenupgradingnow;
    [MessageOrder(304, 307, 1)] public double? runestotal;
    [MessageOrder(308, 311, 1)] public double? buildingtenboost;
    [MessageOrder(312, 351, 10)] public double?[]? pricenext1;
    [MessageOrder(352, 391, 10)] public double?[]? pricenext10;
    [MessageOrder(392, 431, 10)] public double?[]? pricenext25;
    [MessageOrder(432, 471, 10)] public double?[]? pricenext100;

    /// <summary>Writes the idle game and announces it at once.</summary>
    public override void Handle(GameModel model, Response response, string messageName)
    {
        var own = model.ArenaManager;
        own.FileOffset = fileoffset ?? own.FileOffset;
        own.PlayerID = playerid ?? own.PlayerID;
        // AddDelta serves the arrays that are whole numbers on both sides. Merge serves those of
        // doubles and those that need a conversion.
        own.Level = DeltaHelper.AddDelta(own.Level, level)!;
        // The times arrive as doubles, and the cast cuts off the fraction, so 12.9 becomes 12.
        // TimerLastCollected below is taken without such a cast.
        own.TimerStart = DeltaHelper.Merge(own.TimerStart, timerstart, value => (long)value)!;
        own.TimerEnd = DeltaHelper.Merge(own.TimerEnd, timerend, value => (long)value)!;
        own.TimerLastCollected = timerlastcollected ?? own.TimerLastCollected;
        own.MoneyPerCycle = DeltaHelper.Merge(own.MoneyPerCycle, moneypercycle, value => value)!;
        own.MerchantOfferValidUntil = travelingmercantoffervaliduntil ?? own.MerchantOfferValidUntil;
        own.MerchantNextAppear = travelingmercantnextappear ?? own.MerchantNextAppear;
        // Item types are converted one by one, and their prices go separately; both arrays have
        // three places, so the same index means the same offer.
        own.MerchantItems = DeltaHelper.Merge(own.MerchantItems, travelingmercantitem, value => value.ToMerchantItemType())!;
        own.MerchantItemPrices = DeltaHelper.AddDelta(own.MerchantItemPrices, travelingmercantitemprice)!;
        own.MoneyUpgrade = DeltaHelper.AddDelta(own.MoneyUpgrade, upgradefactormoney)!;
        own.SpeedUpgrade = DeltaHelper.AddDelta(own.SpeedUpgrade, upgradefactorspeed)!;
        own.Money = money ?? own.Money;
        own.MoneyTotalGained = moneytotalgained ?? own.MoneyTotalGained;
        own.MoneyGainedThisSession = moneygainedthissession ?? own.MoneyGainedThisSession;
        own.RuneCount = prestigecount ?? own.RuneCount;
        own.RunesGainedWhenUpgradingNow = runesgainedwhenupgradingnow ?? own.RunesGainedWhenUpgradingNow;
        own.RunesTotal = runestotal ?? own.RunesTotal;
        own.BuildingTenBoost = buildingtenboost ?? own.BuildingTenBoost;
        // The four price arrays are kept apart, one for each number in their names, and each is
        // merged only with its own predecessor.
        own.PriceNext1 = DeltaHelper.Merge(own.PriceNext1, pricenext1, value => value)!;
        own.PriceNext10 = DeltaHelper.Merge(own.PriceNext10, pricenext10, value => value)!;
        own.PriceNext25 = DeltaHelper.Merge(own.PriceNext25, pricenext25, value => value)!;
        own.PriceNext100 = DeltaHelper.Merge(own.PriceNext100, pricenext100, value => value)!;
        // Must stay behind the last assignment, or the announcement would go out with a
        // half-written state.
        own.Changed();
    }
}
