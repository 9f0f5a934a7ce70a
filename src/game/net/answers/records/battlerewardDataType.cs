namespace KestroGames.Varnquist.Network.Messages;

/// <summary>What a battle brought.</summary>
public sealed class battlerewardDataType : AComplexDataType
{
    public override int LongSize => 18;

    [MessageOrder(0, 3, 1)] public long? won;
    [MessageOrder(4, 7, 1)] public long? fightnr;
    [MessageOrder(8, 11, 1)] public long? gold;
    [MessageOrder(12, 15, 1)] public long? exp;
    [MessageOrder(16, 19, 1)] public long? coins;
    [MessageOrder(20, 23, 1)] public long? honor;
    [MessageOrder(24, 27, 1)] public long? grouphonor;
    [MessageOrder(28, 31, 1)] public long? rankold;
    [MessageOrder(32, 35, 1)] public long? ranknew;
}
