/*
 * Adds the outcome of an underworld attack to a battle in the model. The battle is found, or
 * created, by the InstanceID of the response, so values that were not sent keep what that battle
 * already holds.
 */
namespace KestroGames.Varnquist.Network.Messages;

/// <summary>The result of an attack on an underworld.</summary>
public sealed class underworldpillageDataType : AComplexDataType
{
    public override int LongSize => 6;

    [MessageOrder(0, 3, 1)] public long? won;
    [MessageOrder(4, 7, 1)] public long? fightnr;
    [MessageOrder(8, 11, 1)] public long? gold;
    [MessageOrder(12, 15, 1)] public long? souls;
    [MessageOrder(16, 19, 1)] public long? bonussouls;
    [MessageOrder(20, 23, 1)] public long? exp;

    public override void Handle(GameModel model, Response response, string messageName)
    {
        var battle = model.Battles.GetOrCreateBattle(response.InstanceID);
        // Null leaves the result as it was; 0 is a defeat and any other number a victory.
        battle.Won = won is null ? battle.Won : won != 0;
        battle.Gold = gold ?? battle.Gold;
        battle.XP = exp ?? battle.XP;
        battle.Souls = souls ?? battle.Souls;
        battle.BonusSouls = bonussouls ?? battle.BonusSouls;
    }
}
