namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerSmithUpgradeItemRequest(DragDropArea sourceArea, int sourceSlot, int levels) : AItemRequest("PlayerItemUpgrade", sourceArea, sourceSlot, levels)
{
    public DragDropArea SourceArea { get; } = sourceArea;
    public int SourceSlot { get; } = sourceSlot;
}
