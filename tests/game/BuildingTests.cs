/*
 * Checks the rules by which buildings are levelled, filled and emptied, and the ratings given
 * before an attack. The tests set levels, stores and timestamps directly on the own fortress or
 * the underworld of the model, then read the values derived from them. Levels turns named
 * buildings into the list the model expects. Stores are not ticked: their content is worked out
 * from the amount, the hourly rate and the time since the timestamp.
 */
namespace KestroGames.Tests;

/// <summary>The fortress and the underworld.</summary>
public class BuildingTests : WithModel
{
    static OwnFortress Fortress => Model.Fortresses.Own;
    static Underworld Underworld => Model.Underworld;

    /// <summary>
    /// Buildings are numbered from 1, so each goes to the position one below its number, and those
    /// not named stay at 0. A building of value 0 would throw.
    /// </summary>
    static int[] Levels<T>(int count, params (T Building, int Level)[] levels) where T : Enum
    {
        int[] list = new int[count];
        foreach (var (building, level) in levels) list[Convert.ToInt32(building) - 1] = level;
        return list;
    }

    [Fact]
    public void A_change_of_levels_touches_only_the_buildings_it_names()
    {
        Fortress.SetBuildingLevels([.. Enumerable.Repeat<long?>(3, 17)]);
        // A null leaves the level as it was, so only position 6, the Archery, changes.
        Fortress.SetBuildingLevels([.. Enumerable.Range(0, 17).Select(i => i == 6 ? 4L : (long?)null)]);
        Assert.Equal((4, 3), (Fortress.GetBuildingLevel(BuildingType.Archery), Fortress.GetBuildingLevel(BuildingType.Barracks)));
        // A list of another length, here 20 instead of 17, replaces all levels. Its nulls then
        // mean 0, and the Barracks lose their 3.
        Fortress.SetBuildingLevels([.. Enumerable.Range(0, 20).Select(i => i == 6 ? 5L : (long?)null)]);
        Assert.Equal((5, 0), (Fortress.GetBuildingLevel(BuildingType.Archery), Fortress.GetBuildingLevel(BuildingType.Barracks)));
    }

    [Fact]
    public void Units_fit_into_their_buildings()
    {
        Fortress.BuildingLevel = Levels(17, (BuildingType.Barracks, 5), (BuildingType.Archery, 4), (BuildingType.MagesTower, 2));
        Fortress.Soldiers = 10;
        Fortress.SoldiersInQueue = 3;
        Fortress.Archers = 9;
        // A level holds three soldiers, two archers or one mage. Of 15 places for soldiers 10 and
        // the queued 3 are taken, which leaves 2. Nine archers in 8 places give -1: the result is
        // not cut off at 0.
        Assert.Equal((2, -1, 2, 0), (Fortress.TrainableSoldiers, Fortress.TrainableArchers, Fortress.TrainableMages, Fortress.TrainableUnits(UnitType.None)));
    }

    /// <summary>
    /// 1800 seconds at 1000 an hour add 500, and 600 is cut to the maximum of 500; 360 seconds add
    /// 100. The extra 0.9 seconds must not show in the whole number. The last case loses 1 because
    /// a float cannot hold 16,777,217.
    /// </summary>
    [Theory]
    [InlineData(1000, 100, 500, 1800, 500)]
    [InlineData(1000, 100, 500, 360, 200)]
    [InlineData(0, 100, 500, 360, 100)]
    [InlineData(0, 16_777_217, 20_000_000, 0, 16_777_216)]
    public void A_store_fills_by_the_hour(long perHour, long stored, long storeMax, long seconds, long expected) =>
        Assert.Equal(expected, ProductionFormulas.InStore(stored, storeMax, perHour, Now, Now + seconds + 0.9));

    [Fact]
    public void A_store_that_nothing_fills_is_never_full()
    {
        // 400 are missing, which at 1000 an hour takes 0.4 hours, or 1440 seconds.
        Assert.Equal(Now + 1440, ProductionFormulas.FullAt(100, 500, 1000, Now));
        // A rate of 0 gives the lowest long as a mark instead of a time.
        Assert.Equal(long.MinValue, ProductionFormulas.FullAt(100, 500, 0, Now));
    }

    [Fact]
    public void Stone_is_gathered_when_there_is_some_and_room_for_it()
    {
        Fortress.StonePerHour = 3600;
        Fortress.StoneInStore = 3;
        Fortress.StoneInStoreMax = 500;
        Fortress.StoneMax = 100;
        // With the timestamp at Now nothing has been added yet, so the amounts set here count as
        // they are: 3 is too little to gather, 4 is enough.
        Fortress.ResourceTimestamp = Now;
        Assert.False(Fortress.CanGather(BuildingType.Quarry));
        Fortress.StoneInStore = 4;
        Assert.True(Fortress.CanGather(BuildingType.Quarry));
        // A quarry under construction gives nothing, whatever it holds.
        Fortress.BuildIndex = BuildingType.Quarry;
        Assert.False(Fortress.CanGather(BuildingType.Quarry));
        Fortress.BuildIndex = BuildingType.None;
        // The stock has reached StoneMax, so there is no room left.
        Model.Ressources.Stone = 100;
        Assert.False(Fortress.CanGather(BuildingType.Quarry));
    }

    /// <summary>
    /// The ratings follow the share of soldiers to the advice: 11 for an advice of 10 gives a
    /// chance of 2. The chance falls to 0 as soldiers are added, and only beyond that do the losses
    /// rise, to 3 at 19 and 4 at 25. An advice of 0 gives -1 for both.
    /// </summary>
    [Theory]
    [InlineData(10, 7, 4, 0)]
    [InlineData(10, 9, 3, 0)]
    [InlineData(10, 11, 2, 0)]
    [InlineData(10, 13, 1, 0)]
    [InlineData(10, 16, 0, 0)]
    [InlineData(10, 19, 0, 3)]
    [InlineData(10, 25, 0, 4)]
    [InlineData(0, 25, -1, -1)]
    public void The_adviser_rates_an_attack(int advice, int soldiers, int chance, int losses)
    {
        var other = new OtherFortress(Model) { SoldierAdvice = advice };
        // The last argument selects the rating: 0 is the chance, 2 the losses, and 1, in the next
        // test, the loot.
        Assert.Equal((chance, losses), (other.GetStrategyAdvice(Fortress, soldiers, 0), other.GetStrategyAdvice(Fortress, soldiers, 2)));
    }

    /// <summary>
    /// More wood gives a lower number. The limits belong to the step they close: 400 still gives 1,
    /// and 401 gives 0.
    /// </summary>
    [Theory]
    [InlineData(0, 4)]
    [InlineData(50, 3)]
    [InlineData(150, 2)]
    [InlineData(400, 1)]
    [InlineData(401, 0)]
    public void The_adviser_rates_the_loot(long wood, int expected)
    {
        Fortress.WoodMax = 10_000;
        Fortress.StoneMax = 10_000;
        Fortress.UnitPrices = [new(60, 1, 1, 1)];
        var other = new OtherFortress(Model) { SoldierAdvice = 1, Wood = wood };
        Assert.Equal(expected, other.GetStrategyAdvice(Fortress, 0, 1));
    }

    [Fact]
    public void Heroes_are_lured_through_the_gate_by_those_who_live_below()
    {
        // Gate level 2 is not yet enough; level 3 unlocks the luring.
        Underworld.BuildingLevel = Levels(10, (UnderworldBuildingType.UnderworldGate, 2));
        Assert.Equal((false, false), (Underworld.HasUnlockedLuring, Underworld.CanLure));
        Underworld.BuildingLevel = Levels(10, (UnderworldBuildingType.UnderworldGate, 3), (UnderworldBuildingType.TrollBlock, 1));
        Underworld.BattlesToday = 2;
        Assert.True(Underworld.CanLure);
        Underworld.BuildingLevel = Levels(10, (UnderworldBuildingType.UnderworldGate, 7), (UnderworldBuildingType.Keeper, 6));
        Underworld.BattlesToday = 5;
        // The gate allows 5 heroes at level 7, and five battles today use them up. The level of
        // the Keeper unit is that of its building.
        Assert.Equal((5, false, 6), (Underworld.HeroesLuredMax, Underworld.CanLure, Underworld.GetBuildingLevel(UnderworldUnitType.Keeper)));
    }

    [Fact]
    public void An_old_gold_pit_gives_gold_while_it_grows()
    {
        Underworld.GoldPerHour = 3600;
        Underworld.GoldInStore = 100;
        Underworld.GoldInStoreMax = 1000;
        Underworld.ResourceTimestamp = Now - 600;
        // 3600 an hour is one a second, so 600 seconds add 600 to the 100. The event figure is
        // half as much again, 1050, and is not held to the maximum of 1000.
        Assert.Equal((700, 1050), (Underworld.GoldInStoreCalculated, Underworld.GoldInStoreCalculatedGoldEvent));
        Underworld.BuildIndex = UnderworldBuildingType.GoldPit;
        Underworld.BuildingLevel = Levels(10, (UnderworldBuildingType.GoldPit, 24));
        // While the pit is being built, level 24 still blocks gathering and level 25 allows it,
        // unlike the quarry, which gave nothing during its construction.
        Assert.False(Underworld.CanGather(UnderworldBuildingType.GoldPit));
        Underworld.BuildingLevel = Levels(10, (UnderworldBuildingType.GoldPit, 25));
        Assert.True(Underworld.CanGather(UnderworldBuildingType.GoldPit));
    }
}
