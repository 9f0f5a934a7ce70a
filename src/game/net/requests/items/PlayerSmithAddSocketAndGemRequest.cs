namespace KestroGames.Varnquist.Network.Requests;

/// <summary>Opens a socket, and sets a gem into it when one is named.</summary>
public sealed class PlayerSmithAddSocketAndGemRequest(bool paid, DragDropArea itemArea, int itemSlot,
    DragDropArea gemArea = DragDropArea.None, int gemSlot = -1)
    : AItemRequest("PlayerItemAddSocket", gemArea == DragDropArea.None || gemSlot < 0
        ? [paid, itemArea, itemSlot]
        : [paid, itemArea, itemSlot, gemArea, gemSlot])
{
    public DragDropArea ItemArea { get; } = itemArea;
    public int ItemSlot { get; } = itemSlot;
    public DragDropArea GemArea { get; } = gemArea;
    public int GemSlot { get; } = gemSlot;
}
