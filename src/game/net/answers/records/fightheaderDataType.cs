/*
 * Holds one side of a fight as it was sent and builds a Combatant from it for fightersDataType.
 * GetCombatant makes a new object on each call and takes nothing from an earlier one, so a value
 * that was not sent becomes 0 or an empty name.
 */
namespace KestroGames.Varnquist.Network.Messages;

/// <summary>One combatant at the start of a fight.</summary>
public sealed class fightheaderDataType : AComplexDataType
{
    public override int LongSize => 47;

    [MessageOrder(0, 3, 1)] public long? id;
    [MessageOrder(4, 7, 1)] public string? name;
    [MessageOrder(8, 11, 1)] public long? level;
    [MessageOrder(12, 15, 1)] public long? lifemax;
    [MessageOrder(16, 19, 1)] public long? lifestart;
    [MessageOrder(20, 39, 5)] public long?[]? attribut;
    [MessageOrder(40, 79, 10)] public long?[]? face;
    [MessageOrder(80, 83, 1)] public long? race;
    [MessageOrder(84, 87, 1)] public long? gender;
    [MessageOrder(88, 91, 1)] public long? _class;
    /// <summary>
    /// Each item takes 48 bytes, the 12 entries of itemDataType, and the shield ends the record at
    /// entry 47.
    /// </summary>
    [MessageOrder(92, 139, 1)] public itemDataType? weapon;
    [MessageOrder(140, 187, 1)] public itemDataType? shield;

    public Combatant GetCombatant()
    {
        // Starting from five zeros makes the attributes depend on this record alone. Their order
        // is fixed: strength, dexterity, intelligence, constitution, luck.
        long[] attributes = DeltaHelper.AddDelta(new long[5], attribut)!;
        // The items get null as their old item, so nothing is carried over, and a weapon or shield
        // that was not sent stays null.
        return new Combatant
        {
            ID = id ?? 0,
            Name = (name ?? "").OnOneLine(),
            Level = (int)(level ?? 0),
            LifeMax = lifemax ?? 0,
            LifeStart = lifestart ?? 0,
            Strength = attributes[0],
            Dexterity = attributes[1],
            Intelligence = attributes[2],
            Constitution = attributes[3],
            Luck = attributes[4],
            Portrait = ResponseHelper.AsFaceData(face),
            Race = (race ?? 0).ToRace(),
            Gender = (gender ?? 0).ToGender(),
            Class = (_class ?? 0).ToClass(),
            Weapon = itemDataType.FromDataType(weapon, null),
            Shield = itemDataType.FromDataType(shield, null),
        };
    }
}
