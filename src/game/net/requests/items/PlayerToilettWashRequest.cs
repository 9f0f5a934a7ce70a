namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerToilettWashRequest(DragDropArea sourceArea, int sourceSlot) : AItemRequest("PlayerToilettWash", sourceArea, sourceSlot)
{
    public DragDropArea SourceArea { get; } = sourceArea;
    public int SourceSlot { get; } = sourceSlot;
}
