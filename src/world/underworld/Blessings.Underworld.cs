namespace KestroGames.PracticeWorld;

partial class Blessings
{
    /// <summary>Opens it, with all buildings at that level as far as they go.</summary>
    [Word]
    void Underworld(Hero me, long level)
    {
        me.Unlocks.Add(UnlockType.Underworld);
        me.Unlocks.Take(UnlockType.Underworld);
        me.Underworld.Construction = null;
        for (var building = UnderworldBuildingType.HeartOfDarkness; building <= UnderworldBuildingType.Keeper; building++)
        {
            var least = building == UnderworldBuildingType.HeartOfDarkness ? 1 : 0;
            me.Underworld.SetLevel(building, (int)Math.Clamp(level, least, UnderworldBalance.TopLevelOf(building)));
        }
    }
}
