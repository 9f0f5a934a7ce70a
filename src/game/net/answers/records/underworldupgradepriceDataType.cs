namespace KestroGames.Varnquist.Network.Messages;

/// <summary>What the next level of an underworld unit costs.</summary>
public sealed class underworldupgradepriceDataType : AComplexDataType
{
    public override int LongSize => 3;

    [MessageOrder(0, 3, 1)] public long? nextlevel;
    [MessageOrder(4, 7, 1)] public long? gold;
    [MessageOrder(8, 11, 1)] public long? souls;
}
