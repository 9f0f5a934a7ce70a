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
}
