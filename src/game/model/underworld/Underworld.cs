namespace KestroGames.Varnquist.Models;

/// <summary>The underworld. Lists by kind start with the first kind, that is at its value minus 1.</summary>
public sealed class Underworld(GameModel root) : AModel<GameModel>(root)
{
    public const int MaxHeroLuresPerDay = 5;
    public const double GoldmineEventMultiplicator = 1.5;
    public const string GoldmineEventPercentage = "50";
    public const int VacationModeActivationFee = 70;
    public const int VacationModeDailyCosts = 50;
    public const int VacationModeMaxDays = 30;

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

    public int GetBuildingLevel(UnderworldBuildingType building) => BuildingLevel.ElementAtOrDefault((int)building - 1);
    public int GetBuildingLevel(UnderworldUnitType unit) => default; // shell
    public bool HasBuilding(UnderworldBuildingType building) => GetBuildingLevel(building) > 0;
    public UnderworldUnit? GetUnit(UnderworldUnitType unit) => Units.ElementAtOrDefault((int)unit - 1);
    public UnderworldPrice? GetUnderworldBuildingPrice(UnderworldBuildingType building) => BuildingPrices.ElementAtOrDefault((int)building - 1);
    public UnderworldUpgradePrice? GetUnderworldUnitUpgradePrice(UnderworldUnitType unit) => UnitUpgradePrices.ElementAtOrDefault((int)unit - 1);
    public int HeroesLuredMax => default; // shell
    public bool HasUnlockedLuring => default; // shell
    public bool CanLure => default; // shell
    public bool BuildStarted => Root.Server.EstimatedServerTime >= BuildStartTime;
    public bool BuildFinished => Root.Server.EstimatedServerTime >= BuildFinishTime;
    public bool IsBuilding => BuildStarted && !BuildFinished;
    public bool IsBuildingType(UnderworldBuildingType type) => IsBuilding && BuildIndex == type;
    public long BuildDuration => BuildFinishTime - BuildStartTime;
    public double BuildTimeLeft => BuildFinishTime - Root.Server.EstimatedServerTime;
    public float BuildTimePassed => default; // shell
    public long GoldInStoreCalculated => default; // shell
    public long GoldInStoreCalculatedGoldEvent => default; // shell
    public long SoulsInStoreCalculated => default; // shell
    public long GetProductionFinishedTimestamp(UnderworldBuildingType building) => default; // shell
    public bool StorageFull(UnderworldBuildingType building) => default; // shell
    public bool CanGather(UnderworldBuildingType building) => default; // shell

    public override void ResetModel() { } // shell
}
