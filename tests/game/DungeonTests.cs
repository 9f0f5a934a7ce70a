/*
 * Checks the rules for dungeons by setting fields of the model and reading the states derived from
 * them. DungeonHelper answers for types, levels, keys and whole worlds, while Dungeons works out
 * the portal, the legendary dungeon and the price of life. Several tests change one field at a
 * time on the same model, so an assertion rests on the assignments before it. Limits in time are
 * reached by advancing the clock.
 */
namespace KestroGames.Tests;

public class DungeonTests : WithModel
{
    static Dungeons Dungeons => Model.Dungeons;

    [Fact]
    public void Every_dungeon_of_the_map_has_its_own_place_and_keys()
    {
        var map = DungeonHelper.GetDungeonMapTypes(DungeonCardType.Light);
        // Sorting before the comparison lets one assertion catch both a gap and a duplicate among
        // the 33 places.
        Assert.Equal(Enumerable.Range(1, 33), map.Select(type => type.ToLightShadowWorldOrderNumber()).Order());
        // 33 types with a light and a shadow key each make 66; a smaller number would mean that
        // two keys share an index.
        Assert.Equal(66, map.SelectMany(type => new[] { DungeonHelper.DungeonTypeToKeyIndex(type, false), DungeonHelper.DungeonTypeToKeyIndex(type, true) })
            .Distinct().Count());
        Assert.All([UnlockType.Dungeon, UnlockType.ShadowDungeon], type => Assert.Null(ItemHelper.ToItem(new(type, 99))));
        // Types off the map, and even the bare number 40, give -1 instead of an exception.
        Assert.Equal([-1, -1, -1], new[] { DungeonType.Tower, DungeonType.None, (DungeonType)40 }.Select(type => type.ToLightShadowWorldOrderNumber()));
    }

    /// <summary>
    /// The face ids follow no running order: light 9, 10 and 11 give 14, 12 and 13. Type and
    /// isShadow are needed together, since type 0 gives 10 or 59, and an id does not lead back to
    /// one dungeon, since light 9 and shadow 14 both give 14.
    /// </summary>
    [Theory]
    [InlineData(0, false, 10)]
    [InlineData(9, false, 14)]
    [InlineData(10, false, 12)]
    [InlineData(11, false, 13)]
    [InlineData(12, false, 45)]
    [InlineData(24, false, 9)]
    [InlineData(14, true, 14)]
    [InlineData(13, true, 77)]
    [InlineData(0, true, 59)]
    public void A_dungeon_gives_the_key_of_the_next(int type, bool isShadow, int key) =>
        Assert.Equal(key, DungeonHelper.GetDungeonKeyRewardFaceID((DungeonType)type, isShadow));

    [Fact]
    public void A_world_is_as_its_dungeons_are()
    {
        // The level is measured against the second argument: 10 of 10 is done, while 0 is already
        // open with nothing beaten. Negative levels are markers, not progress.
        Assert.Equal([DungeonState.ComingSoon, DungeonState.Closed, DungeonState.Open, DungeonState.Done],
            new[] { -3, -1, 0, 10 }.Select(level => DungeonHelper.GetDungeonState(level, 10)));

        var map = DungeonHelper.GetDungeonMapTypes(DungeonCardType.Shadow);
        foreach (var type in map) Dungeons.DungeonProgressShadow[type] = -1;
        Assert.Equal(DungeonState.Closed, DungeonHelper.GetWorldState(Model, DungeonCardType.Shadow));
        // One open dungeon is enough to open the world while the others stay at -1.
        Dungeons.DungeonProgressShadow[DungeonType.Hell] = 3;
        Assert.Equal(DungeonState.Open, DungeonHelper.GetWorldState(Model, DungeonCardType.Shadow));
        foreach (var type in map) Dungeons.DungeonProgressShadow[type] = 10;
        Assert.Equal(DungeonState.Done, DungeonHelper.GetWorldState(Model, DungeonCardType.Shadow));

        // The Twister keeps its progress in the shadow table, but 10 is not its end: at 999 it is
        // still open.
        Dungeons.DungeonProgressShadow[DungeonType.Twister] = 999;
        Assert.Equal(DungeonState.Open, DungeonHelper.GetWorldState(Model, DungeonCardType.Twister));
        // The tower's state is taken over from its own State and not worked out from a level.
        Model.Towers.Own.State = DungeonState.ClosedForToday;
        Assert.Equal(DungeonState.ClosedForToday, DungeonHelper.GetWorldState(Model, DungeonCardType.Tower));
    }

    [Fact]
    public void Keys_of_the_map_are_found_among_the_unlocks()
    {
        Model.Players.Own.FeatureUnlocks =
        [
            new(UnlockType.Dungeon, 20), new(UnlockType.Dungeon, 3), new(UnlockType.Dungeon, 15), new(UnlockType.ShadowDungeon, 4)
        ];
        // Id 3 is both unlocked and pending but must come out once, and the keys come out as 3, 7,
        // 20 although they went in as 20, 3, 7. Unlock 15 is dropped although its type is Dungeon,
        // and 4 because it is a shadow key.
        Model.Players.Own.PendingElementUnlocks.AddRange([new(UnlockType.Dungeon, 7), new(UnlockType.Dungeon, 3)]);
        Assert.Equal([3, 7, 20], DungeonHelper.GetMapKeys(Model, false, DungeonCardType.Light)!.Select(unlock => unlock.ID));
        // A card without map keys gives null, not an empty list, so callers have to check for it.
        Assert.Null(DungeonHelper.GetMapKeys(Model, false, DungeonCardType.Tower));
    }

    /// <summary>
    /// Act is level / 10 + 1 and floor is level % 10 + 1, so 49 gives act 5, floor 10. Beyond the
    /// last floor both stay at 5 and 10, but the location, 5 + level / 10, runs on: 60 gives 11.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 1, 5)]
    [InlineData(9, 1, 10, 5)]
    [InlineData(10, 2, 1, 6)]
    [InlineData(49, 5, 10, 9)]
    [InlineData(60, 5, 10, 11)]
    public void The_portal_has_five_acts_of_ten_floors(int level, int act, int floor, int location)
    {
        Dungeons.PortalLevel = level;
        Assert.Equal((act, floor, location), (Dungeons.PlayerPortalAct, Dungeons.PlayerPortalFloor, Dungeons.PlayerPortalLocation));
    }

    [Fact]
    public void The_portal_opens_once_a_day()
    {
        var own = Model.Players.Own;
        // Below level 99 the portal is closed even with the full bonus of 50. From 99 on the bonus
        // decides, and 49 still leaves a floor to fight.
        own.Character.Level = 98;
        own.Stats.PlayerPortalBonus = 50;
        Assert.Equal(DungeonState.Closed, Dungeons.PortalState);
        own.Character.Level = 99;
        Assert.Equal(DungeonState.Done, Dungeons.PortalState);
        own.Stats.PlayerPortalBonus = 49;
        Assert.Equal(DungeonState.Open, Dungeons.PortalState);
        // The last fight is kept as a day of the year on the server's clock; its highest value,
        // 366, fits a short.
        Dungeons.LastPortalFightDay = (short)Model.Server.EstimatedServerDateTime.DayOfYear;
        Assert.Equal(DungeonState.ClosedForToday, Dungeons.PortalState);
    }

    [Fact]
    public void A_run_of_the_legendary_dungeon_may_end_after_its_close()
    {
        Dungeons.DungeonType = IADungeonType.Wizard;
        Dungeons.OpenTime = Now;
        Dungeons.CloseTime = Now + 10;
        Dungeons.CloseTimeWithGracePeriod = Now + 20;
        Dungeons.Status = DungeonStatus.Dead;
        Assert.Equal((IADungeonType.Wizard, false), (Dungeons.OpenDungeonType, Dungeons.CanFinishLastRun));
        // CloseTime itself no longer belongs to the opening, and the last second of grace is the
        // one before CloseTimeWithGracePeriod: at +10 the run can be finished, at +20 it cannot.
        Clock.Advance(TimeSpan.FromSeconds(10));
        Assert.Equal((IADungeonType.None, true), (Dungeons.OpenDungeonType, Dungeons.CanFinishLastRun));
        Clock.Advance(TimeSpan.FromSeconds(10));
        Assert.False(Dungeons.CanFinishLastRun);

        // Room 30 is shown as 31. Floors count from zero, so the span 26 to 50 is floor 1, and the
        // last boss room is the EndRoom of the floor before it.
        Dungeons.Room = 30;
        Dungeons.Floors = [new() { StartRoom = 1, EndRoom = 25 }, new() { StartRoom = 26, EndRoom = 50 }];
        Assert.Equal((31, 1, 25), (Dungeons.VisualRoom, Dungeons.CurrentFloor, Dungeons.LastBossRoom));
    }

    /// <summary>
    /// Life refills over 86,400 seconds and the price covers what is missing: half a day gives 50
    /// percent, so 24 of 48 mushrooms. A time stamp in the future (-500) counts as no time passed,
    /// which keeps the price from rising above 48.
    /// </summary>
    [Theory]
    [InlineData(0, 48)]
    [InlineData(43_200, 24)]
    [InlineData(86_400, 0)]
    [InlineData(-500, 48)]
    public void Life_comes_back_in_a_day_or_for_mushrooms(int secondsAgo, int mushrooms) =>
        Assert.Equal(mushrooms, Dungeons.GetFullLifeMushroomCost(Dungeons.GetLifePercent(Now, Now - secondsAgo)));
}
