/*
 * Lays out eight prices, a metal and an arcane one for each of four jobs. A number takes four
 * offsets in MessageOrder, so the offsets 0 to 31 make up the LongSize of 8.
 */
namespace KestroGames.Varnquist.Network.Messages;

/// <summary>The blacksmith's prices.</summary>
public sealed class smithinfoDataType : AComplexDataType
{
    public override int LongSize => 8;

    [MessageOrder(0, 3, 1)] public long? metal_upgradeitem;
    [MessageOrder(4, 7, 1)] public long? arcane_upgradeitem;
    [MessageOrder(8, 11, 1)] public long? metal_removestone;
    [MessageOrder(12, 15, 1)] public long? arcane_removestone;
    [MessageOrder(16, 19, 1)] public long? metal_addsocket;
    [MessageOrder(20, 23, 1)] public long? arcane_addsocket;
    [MessageOrder(24, 27, 1)] public long? metal_dismantle;
    [MessageOrder(28, 31, 1)] public long? arcane_dismantle;
}
