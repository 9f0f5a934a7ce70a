/*
 * Describes an item within a larger record and turns it into an Item. FromDataType returns the old
 * item when there is no record, and otherwise lets Merge build a new one. There each value comes
 * from the record, else from the old item, else is 0 or None.
 */
namespace KestroGames.Varnquist.Network.Messages;

/// <summary>An item inside another record.</summary>
public sealed class itemDataType : AComplexDataType
{
    public override int LongSize => 12;

    /// <summary>
    /// Shares its entry with the next two fields: type 1, sockel 2 and enchantmenttyp 3 make 1 + 2
    /// * 65536 + 3 * 16777216 = 50462721.
    /// </summary>
    [MessageOrder(0, 1, 1)] public short? type;
    [MessageOrder(2)] public byte? sockel;
    [MessageOrder(3)] public byte? enchantmenttyp;
    [MessageOrder(4, 5, 1)] public short? picindex;
    [MessageOrder(6, 7, 1)] public short? enchantmentpower;
    [MessageOrder(8, 11, 1)] public long? damagemin;
    [MessageOrder(12, 15, 1)] public long? damagemax;
    [MessageOrder(16, 27, 3)] public long?[]? attributtyp;
    [MessageOrder(28, 39, 3)] public long?[]? attributvalue;
    [MessageOrder(40, 43, 1)] public long? gold;
    [MessageOrder(44)] public byte? coins;
    [MessageOrder(45)] public byte? upgradelevel;
    [MessageOrder(46, 47, 1)] public short? sockelpower;

    /// <summary>The item, in which whatever was not sent is as in the old one.</summary>
    public static Item? FromDataType(itemDataType? itemdatatype, Item? oldItem) => itemdatatype?.Merge(oldItem) ?? oldItem;

    Item Merge(Item? old)
    {
        CheckOld(old);
        // Only null falls back to the old item. A sent 0 counts, so gold 0 turns 50 old coins into
        // 0.
        return new(
            type?.ToItemType() ?? old?.Type ?? ItemType.None,
            picindex ?? old?.Index ?? 0,
            (int)(damagemin ?? old?.MinDamage ?? 0),
            (int)(damagemax ?? old?.MaxDamage ?? 0),
            gold ?? old?.Coins ?? 0,
            coins ?? old?.Mushrooms ?? 0,
            Merge(old?.AttributeTypes, attributtyp),
            Merge(old?.AttributeValues, attributvalue),
            sockel ?? old?.Socket ?? 0,
            sockelpower ?? old?.SocketPower ?? 0,
            enchantmenttyp ?? (byte)(old?.EnchantmentType ?? 0),
            enchantmentpower ?? old?.EnchantmentPower ?? 0,
            upgradelevel ?? old?.UpgradeLevel ?? 0,
            0);
    }

    /// <summary>
    /// The result has three places in any case. Old values 4, 5, 6 with null, 9, null sent give 4,
    /// 9, 6, and a place missing in the old array counts as 0.
    /// </summary>
    static int[] Merge(int[]? old, long?[]? values) => [.. Enumerable.Range(0, 3).Select(i => (int)(values?[i] ?? old?.ElementAtOrDefault(i) ?? 0))];
}
