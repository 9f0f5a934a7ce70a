namespace KestroGames.Varnquist.Network.Messages;

/// <summary>What a building of the underworld costs.</summary>
public sealed class underworldpriceDataType : AComplexDataType
{
    public override int LongSize => 3;

    [MessageOrder(0, 3, 1)] public long? time;
    [MessageOrder(4, 7, 1)] public long? gold;
    [MessageOrder(8, 11, 1)] public long? souls;
}
