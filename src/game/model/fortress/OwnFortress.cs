/*
 * Extends the common fortress data with what only the player needs: prices, production,
 * protection, the gem search and the next enemy. Most members are computed at each read from
 * stored times and the estimated server time, so they change without any update. Store contents
 * are projected from the amounts held at ResourceTimestamp through ProductionFormulas, and
 * CanGather builds on that projection. Checks of what can be afforded compare prices with the
 * character's resources in Root.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The player's fortress: beside what any fortress shows, its prices, running jobs and the next enemy.</summary>
public sealed class OwnFortress(GameModel root) : AFortress(root)
{
    public FortressPrice HallOfKnightsUpgradePrice { get; set; }
    public long ProtectionTimerFull { get; set; }
    public long ProtectionTimerHalf { get; set; }

    /// <summary>When the stores held their stored amounts.</summary>
    public long ResourceTimestamp { get; set; }

    public long SecretWoodMax { get; set; }
    public long SecretStoneMax { get; set; }
    public long WoodMax { get; set; }
    public long WoodMaxNext { get; set; }
    public long StoneMax { get; set; }
    public long StoneMaxNext { get; set; }
    /// <summary>
    /// Indexed by unit value minus 1, as GetUpgradePrices reads it.
    /// </summary>
    public UpgradePrice[] UpgradePrices { get; set; } = [];
    /// <summary>
    /// Indexed by building value minus 1; an empty array means that no prices are known yet.
    /// </summary>
    public FortressPrice[] FortressPrices { get; set; } = [];
    public long WallLevel { get; set; }
    public long WoodPerHour { get; set; }
    public long StonePerHour { get; set; }
    public long XPPerHour { get; set; }
    public long XPInStore { get; set; }

    /// <summary>The running gem search; 0 for none.</summary>
    public long GemstoneIndex { get; set; }

    public long GemstoneFinishTime { get; set; }
    public long GemstoneStartTime { get; set; }
    public long NextFreeEnemyDate { get; set; }
    public long NextEnemyID { get; set; }
    public long LastEnemyID { get; set; }
    public long NextFreeTryDuration { get; set; } = 300;

    public bool BuildStarted => Root.Server.EstimatedServerTime >= BuildStartTime;
    public bool BuildFinished => Root.Server.EstimatedServerTime >= BuildFinishTime;
    /// <summary>
    /// Includes the start second and excludes the end second. With both times at 0, as after a
    /// reset, building counts as finished and this is false.
    /// </summary>
    public bool IsBuilding => BuildStarted && !BuildFinished;
    public long BuildDuration => BuildFinishTime - BuildStartTime;
    /// <summary>
    /// Negative once the building is done; BuildFinished tells the two cases apart.
    /// </summary>
    public double BuildTimeLeft => BuildFinishTime - Root.Server.EstimatedServerTime;
    public float BuildTimePassed => ProductionFormulas.TimePassed(BuildStartTime, BuildFinishTime, Root.Server.EstimatedServerTime);
    public bool IsHarvestingGems => GemstoneIndex != 0;
    public long HarvestingDuration => GemstoneFinishTime - GemstoneStartTime;
    public long GemMineMiningDuration => HarvestingDuration;
    /// <summary>
    /// Means something only while IsHarvestingGems is true; with the times at 0 it is far below 0.
    /// </summary>
    public double HarvestingTimeLeft => GemstoneFinishTime - Root.Server.EstimatedServerTime;
    public double SecondsUntilGemMineFinishes => HarvestingTimeLeft;
    public float HarvestingTimePassed => ProductionFormulas.TimePassed(GemstoneStartTime, GemstoneFinishTime, Root.Server.EstimatedServerTime);
    public int ProtectionTimeFullLeft => SecondsLeft(ProtectionTimerFull);
    public int ProtectionTimeHalfLeft => SecondsLeft(ProtectionTimerHalf);
    /// <summary>
    /// A date of 0, as after a reset, counts as a free try.
    /// </summary>
    public bool HasFreeTry => Root.Server.EstimatedServerTime >= NextFreeEnemyDate;
    public double NextFreeTryTimeLeft => NextFreeEnemyDate - Root.Server.EstimatedServerTime;
    /// <summary>
    /// The stored amount belongs to ResourceTimestamp, so amount, rate and timestamp must be set
    /// together, or the projection starts from the wrong moment.
    /// </summary>
    public long WoodInStoreCalculated => InStore(WoodInStore, WoodInStoreMax, WoodPerHour);
    public long StoneInStoreCalculated => InStore(StoneInStore, StoneInStoreMax, StonePerHour);
    public long XPInStoreCalculated => InStore(XPInStore, XPInStoreMax, XPPerHour);

    /// <summary>When a store will be full.</summary>
    public long GetProductionFinishedTimestamp(BuildingType building) => building switch
    {
        BuildingType.Academy => ProductionFormulas.FullAt(XPInStore, XPInStoreMax, XPPerHour, ResourceTimestamp),
        BuildingType.Quarry => ProductionFormulas.FullAt(StoneInStore, StoneInStoreMax, StonePerHour, ResourceTimestamp),
        BuildingType.WoodCuttersHut => ProductionFormulas.FullAt(WoodInStore, WoodInStoreMax, WoodPerHour, ResourceTimestamp),
        _ => 0,
    };

    /// <summary>The character can own no more of what the building makes.</summary>
    public bool StorageFull(BuildingType building) => building switch
    {
        BuildingType.Quarry => Root.Ressources.Stone >= StoneMax,
        BuildingType.WoodCuttersHut => Root.Ressources.Wood >= WoodMax,
        _ => false,
    };

    /// <summary>
    /// A building under construction gives nothing, and neither does one whose product the
    /// character has no room for. StorageFull is false for the Academy, so experience has no such
    /// limit. Last, the projected store must be worth gathering at its hourly rate; other buildings
    /// have nothing to gather.
    /// </summary>
    public bool CanGather(BuildingType building) => building != BuildIndex && !StorageFull(building) && building switch
    {
        BuildingType.Academy => ProductionFormulas.IsWorthGathering(XPInStoreCalculated, XPPerHour),
        BuildingType.Quarry => ProductionFormulas.IsWorthGathering(StoneInStoreCalculated, StonePerHour),
        BuildingType.WoodCuttersHut => ProductionFormulas.IsWorthGathering(WoodInStoreCalculated, WoodPerHour),
        _ => false,
    };

    /// <summary>
    /// A building without an entry gets a price of all zeros, which looks free; CanAffordUpgrade
    /// guards against an empty list for that reason.
    /// </summary>
    public FortressPrice GetFortressPrices(BuildingType building) => FortressPrices.ElementAtOrDefault((int)building - 1);
    public UpgradePrice GetUpgradePrices(UnitType unitType) => UpgradePrices.ElementAtOrDefault((int)unitType - 1);

    public bool CanAffordUpgrade(BuildingType buildingType)
    {
        var price = GetFortressPrices(buildingType);
        var own = Root.Ressources;
        // Without the length check, every upgrade would seem affordable before the prices arrive,
        // since the missing price is 0 throughout. Having exactly the price is enough.
        return FortressPrices.Length > 0 && own.Stone >= price.Stone && own.Wood >= price.Wood && own.Coins >= price.Gold;
    }

    /// <summary>
    /// A price with neither wood nor stone stands for no upgrade on offer, which is also the state
    /// after a reset.
    /// </summary>
    public bool HallOfKnightsUpgradeAvailable => HallOfKnightsUpgradePrice is { Wood: > 0 } or { Stone: > 0 };
    /// <summary>
    /// The fortress building must allow a higher hall, an upgrade must be on offer, and stone and
    /// wood must both suffice.
    /// </summary>
    public bool CanUpgradeHallOfKnights => CanImproveHall && HallOfKnightsUpgradeAvailable
        && Root.Ressources.Stone >= HallOfKnightsUpgradePrice.Stone && Root.Ressources.Wood >= HallOfKnightsUpgradePrice.Wood;

    /// <summary>
    /// A timer in the past gives 0 instead of a negative number, and the upper bound keeps the cast
    /// to int from overflowing.
    /// </summary>
    int SecondsLeft(long timer) => (int)Math.Clamp(timer - Root.Server.EstimatedServerTime, 0, int.MaxValue);

    /// <summary>
    /// Supplies the shared timestamp and the current server time, so that the three stores are
    /// projected in the same way.
    /// </summary>
    long InStore(long stored, long storeMax, long perHour) =>
        ProductionFormulas.InStore(stored, storeMax, perHour, ResourceTimestamp, Root.Server.EstimatedServerTime);

    public override void ResetModel()
    {
        // Clears the common levels, units and stores, which the lines below do not touch.
        base.ResetModel();
        HallOfKnightsUpgradePrice = default;
        ProtectionTimerFull = ProtectionTimerHalf = ResourceTimestamp = WallLevel = 0;
        SecretWoodMax = SecretStoneMax = WoodMax = WoodMaxNext = StoneMax = StoneMaxNext = 0;
        UpgradePrices = [];
        FortressPrices = [];
        WoodPerHour = StonePerHour = XPPerHour = XPInStore = 0;
        GemstoneIndex = GemstoneFinishTime = GemstoneStartTime = 0;
        NextFreeEnemyDate = NextEnemyID = LastEnemyID = 0;
    }
}
