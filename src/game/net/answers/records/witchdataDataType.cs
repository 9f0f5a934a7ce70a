namespace KestroGames.Varnquist.Network.Messages;

/// <summary>The witch's kettle and her scrolls.</summary>
public sealed class witchdataDataType : AComplexDataType
{
    public override int LongSize => 35;

    [MessageOrder(0, 3, 1)] public long? level;
    [MessageOrder(4, 7, 1)] public long? exp;
    [MessageOrder(8, 11, 1)] public long? expnext;
    [MessageOrder(12, 15, 1)] public long? todayitemtyp;
    [MessageOrder(16, 19, 1)] public long? lastdayitemreroll;
    [MessageOrder(20, 23, 1)] public long? status;
    [MessageOrder(24, 27, 1)] public long? cookingcompletedate;
    [MessageOrder(28, 31, 1)] public long? itemcookedcount;
    [MessageOrder(32, 139, 9)] public itemcookedDataType[]? itemscooked;
}
