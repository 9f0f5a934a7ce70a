namespace KestroGames.Varnquist.Network.Messages;

/// <summary>The result of an attack on a fortress.</summary>
public sealed class fortresspillagerv1DataType : AComplexDataType
{
    public override int LongSize => 27;

    [MessageOrder(0, 3, 1)] public long? won;
    [MessageOrder(4, 7, 1)] public long? fightnr;
    [MessageOrder(8, 11, 1)] public long? gold;
    [MessageOrder(12, 15, 1)] public long? exp;
    [MessageOrder(16, 19, 1)] public long? coins;
    [MessageOrder(20, 23, 1)] public long? honor;
    [MessageOrder(24, 27, 1)] public long? grouphonor;
    [MessageOrder(28, 31, 1)] public long? rankold;
    [MessageOrder(32, 35, 1)] public long? ranknew;
    [MessageOrder(84, 87, 1)] public long? stone;
    [MessageOrder(88, 91, 1)] public long? wood;
    [MessageOrder(92, 95, 1)] public long? fortresshonor;
    [MessageOrder(96, 99, 1)] public long? fortresssoldiers;
    [MessageOrder(100, 103, 1)] public long? fortressarchers;
    [MessageOrder(104, 107, 1)] public long? fortressmages;

    public override void Handle(GameModel model, Response response, string messageName)
    {
        var battle = model.Battles.GetOrCreateBattle(response.InstanceID);
        battle.Won = won is null ? battle.Won : won != 0;
        battle.Gold = gold ?? battle.Gold;
        battle.XP = exp ?? battle.XP;
        battle.Mushrooms = coins ?? battle.Mushrooms;
        battle.Honor = honor ?? battle.Honor;
        battle.GroupHonor = grouphonor ?? battle.GroupHonor;
        battle.OldRank = rankold ?? battle.OldRank;
        battle.NewRank = ranknew ?? battle.NewRank;
        battle.Stone = stone ?? battle.Stone;
        battle.Wood = wood ?? battle.Wood;
        battle.FortressHonor = fortresshonor ?? battle.FortressHonor;
        battle.Soldiers = fortresssoldiers ?? battle.Soldiers;
        battle.Archers = fortressarchers ?? battle.Archers;
        battle.Mages = fortressmages ?? battle.Mages;
        battle.RewardItems = [];
    }
}
