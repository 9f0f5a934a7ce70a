namespace KestroGames.PracticeWorld;

/// <summary>Has the smithy improve a kind of unit: as often as it has levels, and to the end once it is finished.</summary>
sealed class FortressUpgrade : Command
{
    public override void Run(Call call)
    {
        var unit = (UnitType)call.Int(0, 1, 3);
        var own = call.Me.Fortress;
        var troop = own.TroopOf(unit);
        int smithy = own.LevelOf(BuildingType.Smithy);
        call.Refuse(troop.Upgrades >= (smithy >= FortressBalance.TopLevel ? FortressBalance.TopUpgrade : smithy));
        Outlay.Of(FortressBalance.UpgradePrice(troop.Upgrades)).TakeFrom(call);

        troop.Upgrades++;
        if (unit == UnitType.Soldier && own.Opponent is { } opponent)
            own.Opponent = Opponent.Of(call.Me, call.Realm.Population(call.World).Find(opponent.ID)!, opponent.Revenge);
    }
}
