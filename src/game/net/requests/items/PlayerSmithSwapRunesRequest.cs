namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerSmithSwapRunesRequest(DragDropArea sourceAreaA, int sourceSlotA, DragDropArea sourceAreaB, int sourceSlotB)
    : AItemRequest("PlayerSmithSwapRunes", sourceAreaA, sourceSlotA, sourceAreaB, sourceSlotB)
{
    public DragDropArea SourceAreaA { get; } = sourceAreaA;
    public int SourceSlotA { get; } = sourceSlotA;
    public DragDropArea SourceAreaB { get; } = sourceAreaB;
    public int SourceSlotB { get; } = sourceSlotB;
}
