namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerSmithUpgradeItemRequest(DragDropArea sourceArea, int sourceSlot, int factor)
    : AItemRequest("PlayerItemUpgrade", sourceArea, sourceSlot, factor)
{
    public DragDropArea SourceArea { get; } = sourceArea;
    public int SourceSlot { get; } = sourceSlot;
}
