namespace KestroGames.PracticeWorld;

/// <summary>What things cost and yield in a fortress, by levels.</summary>
static class FortressBalance
{
    public const int Buildings = 12, TopLevel = 20, TopUpgrade = 25, StoreHours = 12;
    public const int TrainingTime = 10 * Balance.Minute, SearchTime = 2 * Balance.Hour, FreeOpponentPause = 5 * Balance.Minute;

    /// <summary>Of everything that is made, paid or stored there is so many times as much wood as stone.</summary>
    public const int WoodPerStone = 3;

    const int TopTreasury = 15, TopMine = 100, PercentALabourer = 5;
    const double PriceGrowth = 1.5, YieldGrowth = 1.35;

    public static int TopLevelOf(BuildingType building) => building switch
    {
        BuildingType.Treasury => TopTreasury,
        BuildingType.GemMine => TopMine,
        _ => TopLevel,
    };

    /// <summary>A price at a level; every level makes it half as dear again.</summary>
    public static long Raised(long first, int level) => (long)(first * Math.Pow(PriceGrowth, level));

    /// <summary>What a building makes an hour; nothing before it stands.</summary>
    public static long Yield(long first, int level) => level < 1 ? 0 : (long)(first * Math.Pow(YieldGrowth, level - 1));

    public static long BuildTime(int level) => Math.Min(Raised(2 * Balance.Minute, level), Balance.Day);

    /// <summary>The gold of so many minutes of questing.</summary>
    public static long Coins(Hero me, int minutes) => (long)(minutes * Balance.QuestMinuteCoins(me.Character.Level));

    public static long BuildCoins(Hero me) => Coins(me, minutes: 10);

    public static long WoodPerHour(int hut) => Yield(120, hut);

    public static long StonePerHour(int quarry) => WoodPerHour(quarry) / WoodPerStone;

    public static long WoodRoom(int keep) => Raised(400, keep);

    /// <summary>Of the level after this one; nothing at the last. The mine, which goes on beyond the others, gets no dearer there.</summary>
    public static FortressPrice BuildPrice(Hero me, BuildingType building, int level, int labourers)
    {
        if (level >= TopLevelOf(building)) return default;
        int step = Math.Min(level, TopLevel);
        bool comesBeforeWood = level == 0 && building is BuildingType.Fortress or BuildingType.WoodCuttersHut or BuildingType.Quarry;
        long wood = comesBeforeWood ? 0 : Raised(building == BuildingType.Fortress ? 120 : 60, step);
        return Materials(wood) with { Time = BuildTime(step) * 100 / (100 + PercentALabourer * labourers), Gold = BuildCoins(me) };
    }

    /// <summary>A quarter of an hour's wood and stone.</summary>
    public static FortressPrice UnitPrice(int hut) => Materials(WoodPerHour(Math.Max(1, hut)) / 4);

    public static FortressPrice UpgradePrice(int upgrades) => upgrades >= TopUpgrade ? default : Materials(Raised(45, upgrades));

    public static FortressPrice KnightsPrice(int knights) => knights >= TopLevel ? default : Materials(Raised(90, knights));

    public static int UnitLevel(int upgrades) => 25 + 5 * upgrades;

    public static int WallLevel(int fortifications) => 20 + 6 * fortifications;

    static FortressPrice Materials(long wood) => new(0, 0, wood, wood / WoodPerStone);
}
