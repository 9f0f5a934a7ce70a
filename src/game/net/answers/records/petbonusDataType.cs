namespace KestroGames.Varnquist.Network.Messages;

/// <summary>The pet bonuses of a player that was looked at.</summary>
public sealed class petbonusDataType : AComplexDataType
{
    public override int LongSize => 6;

    [MessageOrder(0, 3, 1)] public long? playerid;
    [MessageOrder(4, 23, 5)] public long?[]? petbonus;
}
