/*
 * Holds the underworld's stores, buildings, units and prices, and works out from them what is true
 * at the estimated server time. The stored amounts are a snapshot taken at ResourceTimestamp, and
 * the Calculated properties add what was produced since, so amount, rate and timestamp belong
 * together and should be set together. Lookups by kind give 0 or null where a list has no entry,
 * which lets the checks for luring and gathering run on an empty model.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The underworld. Lists by kind start with the first kind, that is at its value minus 1.</summary>
public sealed class Underworld(GameModel root) : AModel<GameModel>(root)
{
    public const int MaxHeroLuresPerDay = 5;
    public const double GoldmineEventMultiplicator = 1.5;
    /// <summary>
    /// The bonus of GoldmineEventMultiplicator as text: 1.5 is 50 percent more. Change both
    /// together.
    /// </summary>
    public const string GoldmineEventPercentage = "50";
    public const int VacationModeActivationFee = 70;
    public const int VacationModeDailyCosts = 50;
    public const int VacationModeMaxDays = 30;

    /// <summary>From here on gold can be gathered while the pit is being upgraded.</summary>
    const int GoldPitLevelThatKeepsWorking = 25;

    public long TimeMachineMushrooms { get; set; }
    public long GoldPerHour { get; set; }
    public long GoldInStore { get; set; }
    public long GoldInStoreMax { get; set; }
    public long SoulsPerHour { get; set; }
    public long SoulsMax { get; set; }
    public long SoulsMaxNext { get; set; }
    public long SoulsInStore { get; set; }
    public long SoulsInStoreMax { get; set; }

    /// <summary>When the stores held their stored amounts.</summary>
    public long ResourceTimestamp { get; set; }

    public int[] BuildingLevel { get; set; } = [];
    public long BuildFinishTime { get; set; }
    public UnderworldBuildingType BuildIndex { get; set; }
    public long BuildStartTime { get; set; }

    /// <summary>Level of the next hero to lure.</summary>
    public long EnemyLevel { get; set; }

    public long BattlesToday { get; set; }
    public long AdventureTimePerDayMax { get; set; }
    public long AdventureTimeInStore { get; set; }
    public long AdventureTimeInStoreMax { get; set; }
    public long BonusFactor { get; set; }
    public UnderworldPrice[] BuildingPrices { get; set; } = [];
    public UnderworldUpgradePrice[] UnitUpgradePrices { get; set; } = [];
    public UnderworldUnit[] Units { get; set; } = [];
    public long SoulsPerKilledHero { get; set; }
    public Player? NextHeroToLure { get; set; }

    /// <summary>
    /// GoldPit is 3 and is read at index 2. None leads to index -1, which gives level 0 like any
    /// index outside the array, so buildings are simply absent before the data arrive.
    /// </summary>
    public int GetBuildingLevel(UnderworldBuildingType building) => BuildingLevel.ElementAtOrDefault((int)building - 1);
    /// <summary>
    /// A unit has the level of the building it belongs to; other values map to None and so to level
    /// 0.
    /// </summary>
    public int GetBuildingLevel(UnderworldUnitType unit) => GetBuildingLevel(unit switch
    {
        UnderworldUnitType.Goblin => UnderworldBuildingType.GoblinPit,
        UnderworldUnitType.Troll => UnderworldBuildingType.TrollBlock,
        UnderworldUnitType.Keeper => UnderworldBuildingType.Keeper,
        _ => UnderworldBuildingType.None,
    });

    public bool HasBuilding(UnderworldBuildingType building) => GetBuildingLevel(building) > 0;
    public UnderworldUnit? GetUnit(UnderworldUnitType unit) => Units.ElementAtOrDefault((int)unit - 1);
    public UnderworldPrice? GetUnderworldBuildingPrice(UnderworldBuildingType building) => BuildingPrices.ElementAtOrDefault((int)building - 1);
    public UnderworldUpgradePrice? GetUnderworldUnitUpgradePrice(UnderworldUnitType unit) => UnitUpgradePrices.ElementAtOrDefault((int)unit - 1);
    /// <summary>
    /// The gate's level is the number of lures a day, up to the limit: level 3 allows 3, level 8
    /// allows 5.
    /// </summary>
    public int HeroesLuredMax => Math.Min(GetBuildingLevel(UnderworldBuildingType.UnderworldGate), MaxHeroLuresPerDay);
    /// <summary>
    /// The gate alone is not enough; at least one building that houses units must stand as well.
    /// </summary>
    public bool HasUnlockedLuring => HasBuilding(UnderworldBuildingType.UnderworldGate)
        && (HasBuilding(UnderworldBuildingType.GoblinPit) || HasBuilding(UnderworldBuildingType.TrollBlock) || HasBuilding(UnderworldBuildingType.Keeper));

    public bool CanLure => HasUnlockedLuring && BattlesToday < HeroesLuredMax;
    public bool BuildStarted => Root.Server.EstimatedServerTime >= BuildStartTime;
    public bool BuildFinished => Root.Server.EstimatedServerTime >= BuildFinishTime;
    /// <summary>
    /// The start counts as building, the finish does not. After a reset both times are 0, so a
    /// build has started and finished at once and this is false.
    /// </summary>
    public bool IsBuilding => BuildStarted && !BuildFinished;
    public bool IsBuildingType(UnderworldBuildingType type) => IsBuilding && BuildIndex == type;
    public long BuildDuration => BuildFinishTime - BuildStartTime;
    /// <summary>
    /// Turns negative after the finish, unlike a countdown that stops at 0.
    /// </summary>
    public double BuildTimeLeft => BuildFinishTime - Root.Server.EstimatedServerTime;
    public float BuildTimePassed => ProductionFormulas.TimePassed(BuildStartTime, BuildFinishTime, Root.Server.EstimatedServerTime);

    /// <summary>
    /// The cap is applied after adding: 900 in store and 300 produced give 1000 where the maximum
    /// is 1000.
    /// </summary>
    public long GoldInStoreCalculated =>
        Math.Min(GoldInStoreMax, GoldInStore + ProductionFormulas.Produced(GoldPerHour, ResourceTimestamp, Root.Server.EstimatedServerTime));

    /// <summary>
    /// The event's bonus comes after the cap, so the result can exceed GoldInStoreMax: 1000 becomes
    /// 1500. The cast drops fractions, so 333 gives 499.
    /// </summary>
    public long GoldInStoreCalculatedGoldEvent => (long)(GoldInStoreCalculated * GoldmineEventMultiplicator);

    public long SoulsInStoreCalculated =>
        ProductionFormulas.InStore(SoulsInStore, SoulsInStoreMax, SoulsPerHour, ResourceTimestamp, Root.Server.EstimatedServerTime);

    /// <summary>
    /// Only the gold pit and the soul extractor have a time at which they are full; 0 means that
    /// there is none.
    /// </summary>
    public long GetProductionFinishedTimestamp(UnderworldBuildingType building) => building switch
    {
        UnderworldBuildingType.GoldPit => ProductionFormulas.FullAt(GoldInStore, GoldInStoreMax, GoldPerHour, ResourceTimestamp),
        UnderworldBuildingType.SoulExtractor => ProductionFormulas.FullAt(SoulsInStore, SoulsInStoreMax, SoulsPerHour, ResourceTimestamp),
        _ => 0,
    };

    /// <summary>The character can own no more of what the building makes; gold has no limit.</summary>
    public bool StorageFull(UnderworldBuildingType building) => building == UnderworldBuildingType.SoulExtractor && Root.Ressources.Souls >= SoulsMax;

    /// <summary>
    /// Compares BuildIndex itself and not IsBuildingType, so an upgrade blocks gathering until
    /// BuildIndex changes, even when its finish time has passed. The gold pit is exempt from level
    /// 25 on. Souls also need room in the character's own stock, while the time machine just needs
    /// something in store.
    /// </summary>
    public bool CanGather(UnderworldBuildingType building) => building switch
    {
        UnderworldBuildingType.TimeMachine => BuildIndex != building && AdventureTimeInStore > 0,
        UnderworldBuildingType.SoulExtractor =>
            BuildIndex != building && ProductionFormulas.IsWorthGathering(SoulsInStoreCalculated, SoulsPerHour) && !StorageFull(building),
        UnderworldBuildingType.GoldPit =>
            (BuildIndex != building || GetBuildingLevel(building) >= GoldPitLevelThatKeepsWorking)
                && ProductionFormulas.IsWorthGathering(GoldInStoreCalculated, GoldPerHour),
        _ => false,
    };

    public override void ResetModel()
    {
        TimeMachineMushrooms = ResourceTimestamp = EnemyLevel = BattlesToday = BonusFactor = 0;
        GoldPerHour = GoldInStore = GoldInStoreMax = 0;
        SoulsPerHour = SoulsMax = SoulsMaxNext = SoulsInStore = SoulsInStoreMax = 0;
        AdventureTimePerDayMax = AdventureTimeInStore = AdventureTimeInStoreMax = 0;
        BuildFinishTime = BuildStartTime = 0;
        // The arrays are replaced, not emptied, so code that kept a reference still sees the old
        // values and has to read the property again.
        BuildingLevel = [];
        BuildingPrices = [];
        UnitUpgradePrices = [];
        Units = [];
        SoulsPerKilledHero = 0;
        BuildIndex = UnderworldBuildingType.None;
        NextHeroToLure = null;
    }
}
