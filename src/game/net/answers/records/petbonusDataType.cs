/*
 * Stores pet bonuses under the identity of the player they belong to, and creates that player's
 * pet data if there is none yet.
 */
namespace KestroGames.Varnquist.Network.Messages;

/// <summary>The pet bonuses of a player that was looked at.</summary>
public sealed class petbonusDataType : AComplexDataType
{
    public override int LongSize => 6;

    [MessageOrder(0, 3, 1)] public long? playerid;
    [MessageOrder(4, 23, 5)] public long?[]? petbonus;

    public override void Handle(GameModel model, Response response, string messageName)
    {
        // Without the ID there is no player to store the bonuses for, so nothing is changed.
        if (playerid is not { } id)
        {
            Log.Error("petbonus has no playerID");
            return;
        }
        var player = PlayerResponseHandler.GetPlayerWorldIdentity(model, response, id);
        // Has to come before the lookup below, which then finds the new entry.
        if (!model.Pets.HasPets(player)) model.Pets.AddPets(player, new PetsData(model) { PlayerID = id });
        if (model.Pets.GetPets(player) is { } pets) pets.Bonus = DeltaHelper.Merge(pets.Bonus, petbonus, value => (int)value)!;
    }
}
