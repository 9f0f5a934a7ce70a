/*
 * Holds the levels, units, stores and prices common to the player's fortress and those of others.
 * Lookups turn a building or unit into an index and return 0 for what is missing, so they work
 * before the server's data has arrived. Unit limits follow from building levels, and the number
 * still trainable follows from those limits. SetBuildingLevels merges a server update into the
 * known levels, and derived classes extend ResetModel with their own fields.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>What the client knows of any fortress. Lists by building or unit start with the first kind, that is at its value minus 1.</summary>
public abstract class AFortress(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>Soldiers that the server advises for an attack; below 1 it has no advice.</summary>
    public long SoldierAdvice { get; set; }

    public long Level { get; set; }
    public long Honor { get; set; }
    public long WoodInStore { get; set; }
    public long WoodInStoreMax { get; set; }
    public long StoneInStore { get; set; }
    public long StoneInStoreMax { get; set; }
    public long XPInStoreMax { get; set; }
    public short Soldiers { get; set; }
    public short Mages { get; set; }
    public short Archers { get; set; }
    public short SoldiersInQueue { get; set; }
    public short MagesInQueue { get; set; }
    public short ArchersInQueue { get; set; }

    /// <summary>Soldiers, mages, archers.</summary>
    public long[] UnitsBuildStartTime { get; set; } = [];

    public long[] UnitsBuildFinishTime { get; set; } = [];

    /// <summary>By the value of <see cref="UnitType"/>; the first entry is the fortifications'.</summary>
    public long[] UnitLevels { get; set; } = [];

    /// <summary>
    /// The soldier's price comes first; OtherFortress reads it there to weigh loot against cost.
    /// </summary>
    public FortressPrice[] UnitPrices { get; set; } = [];
    public long[] UnitUpgrade { get; set; } = [];
    public long HallOfKnightsLevel { get; set; }
    public int[] BuildingLevel { get; set; } = [];

    /// <summary>The building under construction.</summary>
    public BuildingType BuildIndex { get; set; }

    public long BuildFinishTime { get; set; }
    public long BuildStartTime { get; set; }

    /// <summary>
    /// Fortress has value 1 and so index 0. None gives index -1, which yields 0 like any index
    /// beyond the end.
    /// </summary>
    public int GetBuildingLevel(BuildingType building) => BuildingLevel.ElementAtOrDefault((int)building - 1);
    public bool HasBuilding(BuildingType building) => GetBuildingLevel(building) > 0;
    /// <summary>
    /// Takes the value itself as the index, without subtracting 1, because entry 0 belongs to the
    /// fortifications; UnitType.None therefore reads their level.
    /// </summary>
    public int GetUnitLevel(UnitType unitType) => (int)UnitLevels.ElementAtOrDefault((int)unitType);
    /// <summary>
    /// Subtracts 1, unlike GetUnitLevel, since this list has no entry for the fortifications.
    /// </summary>
    public long GetUnitUpgrade(UnitType unit) => UnitUpgrade.ElementAtOrDefault((int)unit - 1);

    public long Units(UnitType type) => type switch
    {
        UnitType.Soldier => Soldiers,
        UnitType.Mage => Mages,
        UnitType.Archer => Archers,
        _ => 0,
    };

    public long UnitsInQueue(UnitType type) => type switch
    {
        UnitType.Soldier => SoldiersInQueue,
        UnitType.Mage => MagesInQueue,
        UnitType.Archer => ArchersInQueue,
        _ => 0,
    };

    /// <summary>
    /// Each level of the unit's building adds a fixed number of places: level 4 allows 12 soldiers,
    /// 4 mages or 8 archers. A missing building has level 0 and allows none.
    /// </summary>
    public long MaxUnits(UnitType type) => type switch
    {
        UnitType.Soldier => 3 * GetBuildingLevel(BuildingType.Barracks),
        UnitType.Mage => GetBuildingLevel(BuildingType.MagesTower),
        UnitType.Archer => 2 * GetBuildingLevel(BuildingType.Archery),
        _ => 0,
    };

    public long MaxSoldiers => MaxUnits(UnitType.Soldier);
    public long MaxMages => MaxUnits(UnitType.Mage);
    public long MaxArchers => MaxUnits(UnitType.Archer);
    /// <summary>
    /// Units in training already take their places: with a limit of 12, 5 soldiers and 2 in the
    /// queue, 5 more can be trained.
    /// </summary>
    public long TrainableUnits(UnitType type) => MaxUnits(type) - Units(type) - UnitsInQueue(type);
    public long TrainableSoldiers => TrainableUnits(UnitType.Soldier);
    public long TrainableMages => TrainableUnits(UnitType.Mage);
    public long TrainableArchers => TrainableUnits(UnitType.Archer);
    /// <summary>
    /// The hall may not outgrow the fortress building: hall 3 can rise under fortress 4, but hall 4
    /// cannot.
    /// </summary>
    public bool CanImproveHall => HallOfKnightsLevel < GetBuildingLevel(BuildingType.Fortress);

    /// <summary>Takes over the levels that the server named.</summary>
    public void SetBuildingLevels(IReadOnlyList<long?> fortressBuildingLevels)
    {
        // A list of another length starts a new array, so the old levels are dropped and unnamed
        // ones become 0.
        if (BuildingLevel.Length != fortressBuildingLevels.Count) BuildingLevel = new int[fortressBuildingLevels.Count];
        // A null entry keeps the level already there: 3 and 2, updated with null and 4, become 3
        // and 4.
        for (int i = 0; i < BuildingLevel.Length; i++) BuildingLevel[i] = (int)(fortressBuildingLevels[i] ?? BuildingLevel[i]);
    }

    public override void ResetModel()
    {
        SoldierAdvice = Level = Honor = HallOfKnightsLevel = BuildFinishTime = BuildStartTime = 0;
        WoodInStore = WoodInStoreMax = StoneInStore = StoneInStoreMax = XPInStoreMax = 0;
        Soldiers = Mages = Archers = SoldiersInQueue = MagesInQueue = ArchersInQueue = 0;
        UnitsBuildStartTime = UnitsBuildFinishTime = UnitLevels = UnitUpgrade = [];
        UnitPrices = [];
        // The empty array makes the next SetBuildingLevels call with any entries allocate a new
        // one.
        BuildingLevel = [];
        BuildIndex = BuildingType.None;
    }
}
