namespace KestroGames.Varnquist.Network.Messages;

/// <summary>A scroll that the witch brewed.</summary>
public sealed class itemcookedDataType : AComplexDataType
{
    public override int LongSize => 3;

    [MessageOrder(0, 3, 1)] public long? scrollindex;
    [MessageOrder(4, 7, 1)] public long? scrollpicindex;
    [MessageOrder(8, 11, 1)] public long? cookdate;

    /// <summary>The scroll, in which whatever was not sent is as in the old one.</summary>
    public static Scroll? FromDataType(itemcookedDataType? itemDataType, Scroll? oldItem) => itemDataType?.Merge(oldItem) ?? oldItem;

    public static Scroll?[]? FromDataType(itemcookedDataType?[]? itemDataTypes, Scroll?[]? oldItems) =>
        itemDataTypes?.Select((scroll, i) => FromDataType(scroll, oldItems?.ElementAtOrDefault(i))).ToArray();

    Scroll Merge(Scroll? old)
    {
        CheckOld(old);
        return new(scrollindex % 1000 ?? old?.Index ?? 0, scrollpicindex % 1000 ?? old?.PicIndex ?? 0, cookdate ?? old?.CookDate ?? 0);
    }
}
