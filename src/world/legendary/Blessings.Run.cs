namespace KestroGames.PracticeWorld;

// Each of these words opens the legendary dungeon and begins a run, where that is needed.
partial class Blessings
{
    const int MostKeys = 999;

    [Word]
    void RunTheme(Hero me, long theme)
    {
        OpenLegendary(me);
        Replace(me, me.Run.Event! with { Theme = (int)Math.Clamp(theme, (int)IADungeonType.Treat, (int)IADungeonType.Holiday) });
    }

    /// <summary>1 makes the run an ultimate one, for nothing.</summary>
    [Word] void RunUltimate(Hero me, long number) => StagedDescent(me).IsUltimate = number != 0;

    /// <summary>The room that was left last: after 24 comes the first boss.</summary>
    [Word] void RunRoom(Hero me, long room) => Staging(me).LeaveRoom((int)Math.Clamp(room, 0, Descent.Rooms - 1));

    [Word] void RunKeys(Hero me, long number) => StagedDescent(me).Keys = (int)Math.Clamp(number, 0, MostKeys);

    /// <summary>In per cent. After a fall it is what has come back.</summary>
    [Word] void RunLife(Hero me, long percent) => Staging(me).SetLife((int)Math.Clamp(percent, 0, 100));

    /// <summary>A blessing, 1 to 8, or a mishap, 101 to 105.</summary>
    [Word] void RunBuff(Hero me, long type) => Staging(me).AddCharm((DungeonBuffType)type);

    /// <summary>A gem of fate, 1 to 23; the oldest of three gives way.</summary>
    [Word] void RunGem(Hero me, long gem) => Staging(me).AddGem((DungeonGemOfFate)Math.Clamp(gem, 1, RunGemKinds.All.Count));

    /// <summary>From 1, all goes wrong, to 100, all goes well; 0 leaves it to chance.</summary>
    [Word] void RunLuck(Hero me, long luck) => me.Run.Luck = (int)Math.Clamp(luck, 0, RunDice.BestLuck);

    // These five make the left door, and what stands behind it. A variant is that of a special room which has several.
    [Word] void RunDoor(Hero me, long kind) => Staging(me).SetDoor((DungeonStep)kind);
    [Word] void RunTrap(Hero me, long trap) => Staging(me).SetTrap((DungeonTrap)trap);
    [Word] void RunStep(Hero me, long kind) => Staging(me).SetRoom((DungeonStep)kind);
    [Word] void RunBox(Hero me, long container) => Staging(me).SetContainer((ContainerType)container);
    [Word] void RunVariant(Hero me, long variant) => Staging(me).SetVariant(variant);

    RunStaging Staging(Hero me)
    {
        StagedDescent(me);
        return new(me);
    }

    Descent StagedDescent(Hero me)
    {
        OpenLegendary(me);
        if (!me.Run.Descent.IsUnderWay) me.Run.Begin(isUltimate: false);
        me.Run.Descent.BeginTurn();
        return me.Run.Descent;
    }

    void OpenLegendary(Hero me)
    {
        if (!me.Run.IsOn) Legendary(me, (long)EventPhase.Open);
        me.Run.Review();
    }
}
