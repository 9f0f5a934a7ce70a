namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerSmithSwapRunesRequest(DragDropArea areaA, int slotA, DragDropArea areaB, int slotB)
    : AItemRequest("PlayerSmithSwapRunes", areaA, slotA, areaB, slotB)
{
    public DragDropArea SourceAreaA { get; } = areaA;
    public int SourceSlotA { get; } = slotA;
    public DragDropArea SourceAreaB { get; } = areaB;
    public int SourceSlotB { get; } = slotB;
}
