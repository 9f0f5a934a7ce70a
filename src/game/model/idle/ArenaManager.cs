/*
 * Holds the state of the idle game: money, runes, the buildings and a merchant's offer. The
 * buildings are spread over parallel arrays, where one index, from 0, means the same building in
 * each. Durations, income and affordable steps are worked out from these on every read, and the
 * merchant's times are measured against the estimated server time. Before data arrive and after
 * ResetModel the arrays are empty, which the derived members allow for.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The idle game. The server computes its economy.</summary>
public sealed class ArenaManager(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>A purchase multiplier that counts like 1.</summary>
    public const int MaxMultiplier = -1;

    public const double EnchantmentStartThreshold = 1000;
    public const double EndgameThreshold = 1e100;
    public const double RunesAbsoluteMax = 1e151;

    const int Buildings = 10;

    /// <summary>
    /// Must stay in ascending order, because the lookups below take the first or last match as the
    /// nearest milestone.
    /// </summary>
    static readonly long[] milestones = [25, 50, 100, 250, 500, 1000, 2500, 5000, 10_000, 25_000, 50_000];

    public long FileOffset { get; set; }
    public long PlayerID { get; set; }
    public long RuneCount { get; set; }
    public double TimerLastCollected { get; set; }
    public double MoneyTotalGained { get; set; }
    public double Money { get; set; }
    public double RunesGainedWhenUpgradingNow { get; set; }
    public double MoneyGainedThisSession { get; set; }
    public double RunesTotal { get; set; }
    public double BuildingTenBoost { get; set; }

    /// <summary>These have an entry for each of the ten buildings.</summary>
    public long[] Level { get; set; } = [];

    public long[] TimerStart { get; set; } = [];
    public long[] TimerEnd { get; set; } = [];
    public double[] MoneyPerCycle { get; set; } = [];
    public double[] PriceNext1 { get; set; } = [];
    public double[] PriceNext10 { get; set; } = [];
    public double[] PriceNext25 { get; set; } = [];
    public double[] PriceNext100 { get; set; } = [];
    public long MerchantOfferValidUntil { get; set; }
    public long MerchantNextAppear { get; set; }
    public MerchantItemType[] MerchantItems { get; set; } = [];
    public long[] MerchantItemPrices { get; set; } = [];
    public long[] MoneyUpgrade { get; set; } = [];
    public long[] SpeedUpgrade { get; set; } = [];
    public int MerchantOfferSeen { get; set; }

    /// <summary>
    /// Strictly more: a total of exactly the maximum is not complete yet.
    /// </summary>
    public bool IsCompleted => RunesTotal > RunesAbsoluteMax;
    /// <summary>
    /// Without timers this gives ten zeros, so callers can still index it by building.
    /// </summary>
    public long[] Durations => TimerEnd.Length == 0 ? new long[Buildings] : [.. TimerEnd.Zip(TimerStart, (end, start) => end - start)];
    /// <summary>
    /// A building with 600 money per cycle and a duration of 60 adds 10. Those with a duration of 0
    /// are left out, as dividing by it would not give a finite number.
    /// </summary>
    public double TotalMoneyPerSecond => Durations.Zip(MoneyPerCycle).Where(b => b.First > 0).Sum(b => b.Second / b.First);
    /// <summary>
    /// Falls below zero once the offer has run out, which is what HasMerchant tests.
    /// </summary>
    public long MerchantDuration => MerchantOfferValidUntil - (long)Root.Server.EstimatedServerTime;
    public bool HasMerchant => MerchantDuration > 0;
    public long MerchantNextAppearDuration => MerchantNextAppear - (long)Root.Server.EstimatedServerTime;

    /// <summary>A building that is not there yet can be paid.</summary>
    public bool ShouldPlayerInteract => Level.Zip(PriceNext1).Any(b => b.First < 1 && Money >= b.Second);

    /// <summary>What the next levels of a building cost; 0 where it cannot be raised by as many.</summary>
    public double Price(int index, int multiplier) => PriceNext1.ElementAtOrDefault(index) < 1 ? 0 : multiplier switch
    {
        1 or MaxMultiplier => PriceNext1[index],
        10 => PriceNext10[index],
        25 => PriceNext25[index],
        100 => PriceNext100[index],
        _ => 0,
    };

    /// <summary>
    /// A price of 0 stands for a step that cannot be taken, so it must be ruled out before the
    /// comparison, which any amount of money would pass.
    /// </summary>
    public bool CanIncrease(int index, int multiplier) => Price(index, multiplier) is > 0 and var price && Money >= price;

    /// <summary>The milestones between which a building's level lies. After the last one there is nothing to reach.</summary>
    public static long GetMinLevel(long level) => level >= milestones[^1] ? 1 : milestones.LastOrDefault(m => m <= level);

    /// <summary>
    /// Level 60 lies between 50 and 100, level 10 between 0 and 25, and level 25 already between 25
    /// and 50. From 50,000 on both methods give 1; without that check First would throw here.
    /// </summary>
    public static long GetMaxLevel(long level) => level >= milestones[^1] ? 1 : milestones.First(m => m > level);

    /// <summary>
    /// A milestone counts as soon as it is reached: level 50 gives 2, and from 50,000 on it is all
    /// 11.
    /// </summary>
    public static int CountMilestones(long level) => milestones.Count(m => m <= level);

    public override void ResetModel()
    {
        FileOffset = PlayerID = RuneCount = MerchantOfferValidUntil = MerchantNextAppear = 0;
        TimerLastCollected = MoneyTotalGained = Money = RunesGainedWhenUpgradingNow = MoneyGainedThisSession = RunesTotal = BuildingTenBoost = 0;
        // Chained properties share one empty array, which does no harm as it has no elements; new
        // data need arrays of their own.
        Level = TimerStart = TimerEnd = [];
        MoneyPerCycle = PriceNext1 = PriceNext10 = PriceNext25 = PriceNext100 = [];
        MerchantItems = [];
        MerchantItemPrices = MoneyUpgrade = SpeedUpgrade = [];
        MerchantOfferSeen = 0;
    }
}
