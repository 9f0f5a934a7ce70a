namespace KestroGames.PracticeWorld;

/// <summary>What things cost and yield in an underworld, by levels.</summary>
static class UnderworldBalance
{
    public const int Buildings = 10, TopLevel = 15, TopUpgrade = 25;

    /// <summary>Minutes of thirst that a level of the time machine keeps of a day, and for how many days it has room.</summary>
    public const int MinutesALevel = 4, DaysKept = 10;

    const int TopGoldPit = 100;
    const double UpgradeGrowth = 1.25;

    public static int TopLevelOf(UnderworldBuildingType building) => building == UnderworldBuildingType.GoldPit ? TopGoldPit : TopLevel;

    public static long SoulsPerHour(int extractor) => FortressBalance.Yield(5000, extractor);

    public static long SoulRoom(int heart) => FortressBalance.Raised(60_000, heart);

    /// <summary>Half a quest minute an hour and level.</summary>
    public static long CoinsPerHour(Hero me, int pit) => FortressBalance.Coins(me, minutes: pit) / 2;

    /// <summary>Two hours of the extractor, and a tenth more for each level of the torture chamber.</summary>
    public static long SoulsOfAHero(int extractor, int chamber) => 2 * SoulsPerHour(Math.Max(1, extractor)) * (10 + chamber) / 10;

    /// <summary>Of the level after this one; nothing at the last. The gold pit, which goes on beyond the others, gets no dearer there.</summary>
    public static UnderworldPrice BuildPrice(Hero me, UnderworldBuildingType building, int level)
    {
        if (level >= TopLevelOf(building)) return new(0, 0, 0);
        int step = Math.Min(level, TopLevel);
        bool comesBeforeSouls = level == 0 && building == UnderworldBuildingType.SoulExtractor;
        return new(FortressBalance.BuildTime(step), FortressBalance.BuildCoins(me), comesBeforeSouls ? 0 : FortressBalance.Raised(10_000, step));
    }

    /// <summary>Always both gold and souls: the client takes a price without either for one that cannot be paid.</summary>
    public static Outlay UpgradePrice(Hero me, int upgrades) =>
        upgrades >= TopUpgrade ? new() : new(FortressBalance.Coins(me, minutes: 5), Souls: (long)(4000 * Math.Pow(UpgradeGrowth, upgrades)));
}
