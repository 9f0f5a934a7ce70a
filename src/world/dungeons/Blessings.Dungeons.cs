namespace KestroGames.PracticeWorld;

partial class Blessings
{
    // These two take the dungeon's number, from 1.
    [Word] void Key(Hero me, long id) => me.Unlocks.Add(UnlockType.Dungeon, (int)id);
    [Word] void ShadowKey(Hero me, long id) => me.Unlocks.Add(UnlockType.ShadowDungeon, (int)id);

    /// <summary>So many floors are won in the dungeon that was opened or fought in last, and the next fight is free.</summary>
    [Word]
    void Floor(Hero me, long floors)
    {
        var dungeon = new Dungeon(me.Dungeons.LastType, me.Dungeons.LastWasShadow);
        me.Dungeons.SetFloorsWon(dungeon, (int)Math.Clamp(floors, 0, dungeon.Floors));
        me.Dungeons.NextFight = 0;
    }

    /// <summary>The first so many dungeons of the light world are done.</summary>
    [Word]
    void Cleared(Hero me, long count)
    {
        foreach (var type in DungeonHelper.GetDungeonMapTypes(DungeonCardType.Light).Where(type => type.GetOrderWithinWorld() <= count))
        {
            var dungeon = new Dungeon(type);
            me.Unlocks.Add(dungeon.Key.Type, dungeon.Key.ID);
            me.Unlocks.Take(dungeon.Key.Type, dungeon.Key.ID);
            me.Dungeons.SetFloorsWon(dungeon, dungeon.Floors);
        }
    }

    /// <summary>So many enemies of the traveling dungeon are beaten, and the next fight is free.</summary>
    [Word] void ResetDD(Hero me, long floors) => (me.Wagon.FloorsWon, me.Wagon.NextFight) = ((int)Math.Clamp(floors, 0, Wagon.Floors), 0);
}
