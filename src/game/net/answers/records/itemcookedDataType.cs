namespace KestroGames.Varnquist.Network.Messages;

/// <summary>A scroll that the witch brewed.</summary>
public sealed class itemcookedDataType : AComplexDataType
{
    public override int LongSize => 3;

    [MessageOrder(0, 3, 1)] public long? scrollindex;
    [MessageOrder(4, 7, 1)] public long? scrollpicindex;
    [MessageOrder(8, 11, 1)] public long? cookdate;
}
