namespace KestroGames.Varnquist.Network.Messages;

/// <summary>What a building or a unit of the fortress costs.</summary>
public sealed class fortresspriceDataType : AComplexDataType
{
    public override int LongSize => 4;

    [MessageOrder(0, 3, 1)] public long? time;
    [MessageOrder(4, 7, 1)] public long? gold;
    [MessageOrder(8, 11, 1)] public long? wood;
    [MessageOrder(12, 15, 1)] public long? stone;
}
