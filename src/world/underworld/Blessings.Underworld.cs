namespace KestroGames.PracticeWorld;

partial class Blessings
{
    /// <summary>Opens it, with all buildings at that level as far as they go.</summary>
    [Word]
    void Underworld(Hero me, long level)
    {
        me.Unlocks.Add(UnlockType.Underworld);
        me.Unlocks.Take(UnlockType.Underworld);
        FindHeart(me);
        me.Underworld.Construction = null;
        for (var building = UnderworldBuildingType.HeartOfDarkness; building <= UnderworldBuildingType.Keeper; building++)
        {
            int least = building == UnderworldBuildingType.HeartOfDarkness ? 1 : 0;
            me.Underworld.SetLevel(building, (int)Math.Clamp(level, least, UnderworldBalance.TopLevelOf(building)));
        }
    }

    /// <summary>What had to be there for the miners to find it; the menu keeps the underworld locked otherwise.</summary>
    static void FindHeart(Hero me)
    {
        const int Depth = Restrictions.GemMineLevelForUnderworld;
        me.Companions.Join();
        foreach (var building in (BuildingType[])[BuildingType.Fortress, BuildingType.GemMine])
            me.Fortress.SetLevel(building, Math.Max(Depth, me.Fortress.LevelOf(building)));
    }
}
