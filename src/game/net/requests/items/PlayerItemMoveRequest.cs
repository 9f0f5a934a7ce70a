namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerItemMoveRequest(DragDropArea sourceArea, int sourceSlot, DragDropArea targetArea, int targetSlot, Item? item)
    : AItemRequest("PlayerItemMove", sourceArea, sourceSlot, targetArea, targetSlot,
        item?.Type ?? 0, item?.RawPicIndex ?? 0, item?.Coins ?? 0, item?.Mushrooms ?? 0)
{
    public DragDropArea SourceArea { get; } = sourceArea;
    public int SourceSlot { get; } = sourceSlot;
    public ItemType SourceItemType { get; } = item?.Type ?? 0;
    public DragDropArea TargetArea { get; } = targetArea;
    public int TargetSlot { get; } = targetSlot;
}
