namespace KestroGames.Varnquist.Network.Messages;

/// <summary>What the next level of a fortress unit costs.</summary>
public sealed class upgradepriceDataType : AComplexDataType
{
    public override int LongSize => 3;

    [MessageOrder(0, 3, 1)] public long? nextlevel;
    [MessageOrder(4, 7, 1)] public long? wood;
    [MessageOrder(8, 11, 1)] public long? stone;
}
