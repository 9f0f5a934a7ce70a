namespace KestroGames.PracticeWorld;

partial class Blessings
{
    /// <summary>All buildings at that level, as far as they go.</summary>
    [Word]
    void Fortress(Hero me, long level)
    {
        me.Fortress.Construction = null;
        for (var building = BuildingType.Fortress; building <= BuildingType.Fortifications; building++)
            me.Fortress.SetLevel(building, (int)Math.Clamp(level, 0, FortressBalance.TopLevelOf(building)));
    }

    [Word] void Soldiers(Hero me, long number) => me.Fortress.Army.Soldiers.Count = (int)Math.Clamp(number, 0, short.MaxValue);

    /// <summary>Soldiers, mages and archers as good as after so many visits to the smithy.</summary>
    [Word]
    void Drill(Hero me, long upgrades)
    {
        foreach (var troop in me.Fortress.Troops) troop.Upgrades = (int)Math.Clamp(upgrades, 0, FortressBalance.TopUpgrade);
    }

    /// <summary>So much wood and stone in the secret depot.</summary>
    [Word] void Depot(Hero me, long number) => me.Purse.SecretWood = me.Purse.SecretStone = Math.Max(0, number);

    /// <summary>A neighbour attacks now, shield or not.</summary>
    [Word]
    void FortressRaid(Hero me, long number)
    {
        me.Fortress.FullShield = 0;
        new FortressAssault().Strike(me, realm.Now);
    }
}
