namespace KestroGames.PracticeWorld;

/// <summary>How many floors of each dungeon are won, and who waits on the next ones.</summary>
sealed class DungeonSheets : Sheets
{
    /// <summary>On either side of the current enemy.</summary>
    const int Neighbours = 2;

    protected override IEnumerable<Sheet> List =>
    [
        .. OfWorld("light", isShadow: false), .. OfWorld("shadow", isShadow: true),
        new("portalprogress", Portal, With: "currentdungeonenemieslight"),
    ];

    /// <summary>News of progress alone tells no screen, so the enemies travel with it.</summary>
    static Sheet[] OfWorld(string name, bool isShadow)
    {
        Dungeon[] all = [.. Dungeon.Types.Select(type => new Dungeon(type, isShadow))];
        return
        [
            new($"dungeonprogress{name}", me => Wire.Numbers([.. all.Select(dungeon => (long)me.Dungeons.FloorsWon(dungeon))]),
                With: $"currentdungeonenemies{name}"),
            new($"currentdungeonenemies{name}", me => OfOpen(me, Current)),
            new($"dungeonenemies{name}", me => OfOpen(me, Queue)),
        ];

        string OfOpen(Hero me, Func<Hero, Dungeon, int, IEnumerable<long>> write) =>
            Wire.Numbers([.. all.Where(me.Dungeons.HasEnemy).SelectMany(dungeon => write(me, dungeon, me.Dungeons.FloorsWon(dungeon)))]);
    }

    static IEnumerable<long> Current(Hero me, Dungeon dungeon, int floor)
    {
        int monster = dungeon.MonsterOn(floor);
        var own = monster == Dungeon.Mirror ? me.Character.Class : Bestiary.ClassOf(monster);
        return [monster, (int)dungeon.Type + 1, dungeon.LevelOn(floor), (int)own, (int)dungeon.ElementOn(floor), me.Loot.Level];
    }

    static IEnumerable<long> Queue(Hero me, Dungeon dungeon, int current) =>
        from floor in Enumerable.Range(current - Neighbours, 2 * Neighbours + 1)
        where floor >= 0 && floor < dungeon.Floors
        let marks = (dungeon.HasKey(floor) ? DungeonRewardType.Key : 0) | (dungeon.HasEpic(floor) ? DungeonRewardType.Epic : 0)
        from number in new long[] { dungeon.MonsterOn(floor), (int)dungeon.Type + 1, (int)marks }
        select number;

    /// <summary>The client knows the last fight by its day of the year, which must not close the portal again a year later.</summary>
    static string? Portal(Hero me)
    {
        var dungeons = me.Dungeons;
        int floors = me.Dungeons.FloorsWon(Dungeon.Portal);
        if (floors == Dungeons.Closed) return null;
        int day = dungeons.PortalDay == me.Realm.Today ? DateTime.UnixEpoch.AddDays(dungeons.PortalDay).DayOfYear : 0;
        return Wire.Numbers(floors, (long)Math.Ceiling(100 * (1 - dungeons.DemonWounds)), day);
    }
}
