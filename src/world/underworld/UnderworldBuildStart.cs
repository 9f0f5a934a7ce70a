/*
 * Starts work on one underworld building. A job whose time has run out is finished first, so that
 * it does not hold the single construction slot.
 */
namespace KestroGames.PracticeWorld;

sealed class UnderworldBuildStart : Command
{
    public override void Run(Call call)
    {
        var building = (UnderworldBuildingType)call.Int(0, 1, UnderworldBalance.Buildings);
        var own = call.Me.Underworld;
        if (own.Construction?.Job.Finish <= call.Now) own.FinishConstruction();
        call.Refuse(own.Construction != null, "no free workers");
        call.Refuse(!own.IsOpen || !Allows(own, building));

        var price = own.PriceOf(building);
        own.Construction = new((int)building, Job.Begin(call.Me, price.Time), new Outlay(price.Gold, Souls: price.Souls).TakeFrom(call));
    }

    public static bool Allows(Underworld own, UnderworldBuildingType building)
    {
        int level = own.LevelOf(building);
        // From level 15 on only the gold pit, whose top is 100, can pass, and only once the lowest
        // of all levels is 15 too; the heart's level is not asked there.
        if (level >= UnderworldBalance.TopLevel) return level < UnderworldBalance.TopLevelOf(building) && own.Levels.Min() >= UnderworldBalance.TopLevel;
        return building == UnderworldBuildingType.HeartOfDarkness
            || own.LevelOf(UnderworldBuildingType.HeartOfDarkness) >= Restrictions.NeededHeartLevel(building, level);
    }
}
