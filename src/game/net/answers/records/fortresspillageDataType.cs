namespace KestroGames.Varnquist.Network.Messages;

/// <summary>An older form of the result of an attack on a fortress.</summary>
public sealed class fortresspillageDataType : ABattleResultDataType
{
    public override int LongSize => 24;

    [MessageOrder(84, 87, 1)] public long? stone;
    [MessageOrder(88, 91, 1)] public long? wood;
    [MessageOrder(92, 95, 1)] public long? fortresshonor;
}
