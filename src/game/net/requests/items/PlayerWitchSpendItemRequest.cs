namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerWitchSpendItemRequest(DragDropArea sourceArea, int sourceSlot) : AItemRequest("PlayerWitchSpendItem", sourceArea, sourceSlot)
{
    public DragDropArea SourceArea { get; } = sourceArea;
    public int SourceSlot { get; } = sourceSlot;
}
