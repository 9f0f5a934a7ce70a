/*
 * Writes the detailed stats of one own pet, which petssaveDataType leaves out and marks as not
 * current. Values that are null keep what the pet has.
 */
namespace KestroGames.Varnquist.Network.Messages;

/// <summary>The present stats of one own pet.</summary>
public sealed class petsstatsDataType : AComplexDataType
{
    public override int LongSize => 17;

    [MessageOrder(0, 3, 1)] public long? petindex;
    [MessageOrder(4, 7, 1)] public long? level;
    [MessageOrder(8, 11, 1)] public long? armor;
    [MessageOrder(12, 15, 1)] public long? _class;
    [MessageOrder(16, 35, 5)] public long?[]? attribut;
    [MessageOrder(36, 55, 5)] public long?[]? attributbonus;
    [MessageOrder(56, 59, 1)] public long? damagemin;
    [MessageOrder(60, 63, 1)] public long? damagemax;
    [MessageOrder(64, 67, 1)] public long? element;

    /// <summary>Writes the pet's stats and announces the own pets at once.</summary>
    public override void Handle(GameModel model, Response response, string messageName)
    {
        // The pet's index is required, since it alone tells which pet is meant.
        if (!IsOwn || petindex is not { } index || model.Pets.Own is not { } own) return;
        // The index is used as sent, without the 1 that petssaveDataType adds to its array places.
        var pet = own.GetPet((int)index);
        pet.Armor = (int?)armor ?? pet.Armor;
        pet.SetAttributes(attribut, attributbonus);
        pet.DamageMin = (int?)damagemin ?? pet.DamageMin;
        pet.DamageMax = (int?)damagemax ?? pet.DamageMax;
        pet.Class = _class?.ToClass() ?? pet.Class;
        // Tells that the stats belong to the pet's present state, until the next petssaveDataType
        // record clears it.
        pet.HasCurrentStats = true;
        own.Changed();
    }
}
