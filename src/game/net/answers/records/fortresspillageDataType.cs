namespace KestroGames.Varnquist.Network.Messages;

/// <summary>An older form of the result of an attack on a fortress.</summary>
public sealed class fortresspillageDataType : AComplexDataType
{
    public override int LongSize => 24;

    [MessageOrder(0, 3, 1)] public long? won;
    [MessageOrder(4, 7, 1)] public long? fightnr;
    [MessageOrder(8, 11, 1)] public long? gold;
    [MessageOrder(12, 15, 1)] public long? exp;
    [MessageOrder(16, 19, 1)] public long? coins;
    [MessageOrder(20, 23, 1)] public long? honor;
    [MessageOrder(24, 27, 1)] public long? grouphonor;
    [MessageOrder(28, 31, 1)] public long? rankold;
    [MessageOrder(32, 35, 1)] public long? ranknew;
    [MessageOrder(84, 87, 1)] public long? stone;
    [MessageOrder(88, 91, 1)] public long? wood;
    [MessageOrder(92, 95, 1)] public long? fortresshonor;
}
