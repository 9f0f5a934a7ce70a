namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerToiletLoadRequest(DragDropArea sourceArea, int sourceSlot) : AItemRequest("PlayerToilettLoad", sourceArea, sourceSlot)
{
    public DragDropArea SourceArea { get; } = sourceArea;
    public int SourceSlot { get; } = sourceSlot;
}
