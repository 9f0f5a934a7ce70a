/*
 * Stores the outcome of a fortress attack in the battle of the answer's instance ID. The inherited
 * SetResult supplies that battle, and the resources, honor and unit counts are then written on
 * top, each keeping its old value when null.
 */
namespace KestroGames.Varnquist.Network.Messages;

/// <summary>The result of an attack on a fortress.</summary>
public sealed class fortresspillagerv1DataType : ABattleResultDataType
{
    public override int LongSize => 27;

    /// <summary>
    /// Twelve entries that Handle does not read; they keep stone at byte 84.
    /// </summary>
    [MessageOrder(36, 83, 12)] public long[] free = [];
    [MessageOrder(84, 87, 1)] public long? stone;
    [MessageOrder(88, 91, 1)] public long? wood;
    [MessageOrder(92, 95, 1)] public long? fortresshonor;
    [MessageOrder(96, 99, 1)] public long? fortresssoldiers;
    [MessageOrder(100, 103, 1)] public long? fortressarchers;
    [MessageOrder(104, 107, 1)] public long? fortressmages;

    public override void Handle(GameModel model, Response response, string messageName) => AddBattleData(model.Battles, response.InstanceID);

    void AddBattleData(Battles battles, int responseID)
    {
        var battle = SetResult(battles, responseID);
        battle.Stone = stone ?? battle.Stone;
        battle.Wood = wood ?? battle.Wood;
        battle.FortressHonor = fortresshonor ?? battle.FortressHonor;
        battle.Soldiers = fortresssoldiers ?? battle.Soldiers;
        battle.Archers = fortressarchers ?? battle.Archers;
        battle.Mages = fortressmages ?? battle.Mages;
        // The reward items are emptied on each call, whatever the record brought.
        battle.RewardItems = [];
    }
}
