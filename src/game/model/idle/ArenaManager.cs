namespace KestroGames.Varnquist.Models;

/// <summary>The idle game. The server computes its economy.</summary>
public sealed class ArenaManager(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>A purchase multiplier that counts like 1.</summary>
    public const int MaxMultiplier = -1;

    public const double EnchantmentStartThreshold = 1000;
    public const double EndgameThreshold = 1e100;
    public const double RunesAbsoluteMax = 1e151;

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

    public bool IsCompleted => RunesTotal > RunesAbsoluteMax;
    public long[] Durations => default!; // shell
    public double TotalMoneyPerSecond => default; // shell
    public long MerchantDuration => MerchantOfferValidUntil - (long)Root.Server.EstimatedServerTime;
    public bool HasMerchant => MerchantDuration > 0;
    public long MerchantNextAppearDuration => MerchantNextAppear - (long)Root.Server.EstimatedServerTime;
    public bool ShouldPlayerInteract => default; // shell
    public double Price(int index, int multiplier) => default; // shell
    public bool CanIncrease(int index, int multiplier) => default; // shell
    public static long GetMinLevel(long level) => default; // shell
    public static long GetMaxLevel(long level) => default; // shell

    public override void ResetModel() { } // shell
}
