namespace KestroGames.Varnquist.Network.Messages;

/// <summary>The set-up of one fight of a battle.</summary>
public sealed class fightersDataType : AComplexDataType
{
    public override int LongSize => 99;

    [MessageOrder(0, 3, 1)] public long? fighttype;
    [MessageOrder(4, 7, 1)] public long? fightsubtype;
    [MessageOrder(8, 11, 1)] public long? fightsubtypelevel;
    [MessageOrder(12, 15, 1)] public long? fightpicindex;
    [MessageOrder(16, 19, 1)] public long? fightnumber;
    [MessageOrder(20, 395, 2)] public fightheaderDataType[]? header;
}
