/*
 * Starts a building or its next level, one at a time. Run clears a finished construction, checks
 * the unlock level and Allows, then takes the price. Allows holds the rules for each building and
 * changes nothing.
 */
namespace KestroGames.PracticeWorld;

sealed class FortressBuildStart : Command
{
    /// <summary>From this level on the mine can grow while somebody searches in it.</summary>
    const int DeepMine = 25;

    static readonly BuildingType[] beforeSmithy = [BuildingType.Barracks, BuildingType.Archery, BuildingType.MagesTower, BuildingType.Fortifications];

    public override void Run(Call call)
    {
        var building = (BuildingType)call.Int(0, 1, FortressBalance.Buildings);
        var own = call.Me.Fortress;
        // An overdue building is finished first, or it would still hold the workers; with no
        // construction the comparison is false.
        if (own.Construction?.Job.Finish <= call.Now) own.FinishConstruction();
        call.Refuse(own.Construction != null, "no free workers");
        call.Refuse(call.Me.Character.Level < Restrictions.FortressUnlockLevel || !Allows(own, building));

        var price = own.PriceOf(building);
        // Keeps what was paid, which FortressBuildStop gives back.
        own.Construction = new((int)building, Job.Begin(call.Me, price.Time), Outlay.Of(price).TakeFrom(call));
    }

    public static bool Allows(Fortress own, BuildingType building)
    {
        int level = own.LevelOf(building);
        if (level >= FortressBalance.TopLevelOf(building)) return false;
        if (building == BuildingType.Fortress) return true;
        // A unit's building can't grow while its recruits are queued, and a gem search holds up
        // the mine only below level 25.
        return own.LevelOf(BuildingType.Fortress) >= Restrictions.NeededFortressLevel(building, level) && building switch
        {
            BuildingType.GemMine => own.GemSearch == null || level >= DeepMine,
            BuildingType.Barracks => own.TroopOf(UnitType.Soldier).Queue == 0,
            BuildingType.MagesTower => own.TroopOf(UnitType.Mage).Queue == 0,
            BuildingType.Archery => own.TroopOf(UnitType.Archer).Queue == 0,
            BuildingType.Smithy => beforeSmithy.All(other => own.LevelOf(other) > 0),
            _ => true,
        };
    }
}
