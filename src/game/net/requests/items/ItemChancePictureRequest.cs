namespace KestroGames.Varnquist.Network.Requests;

public sealed class ItemChancePictureRequest(DragDropArea sourceArea, int sourceSlot, int newPicIndex)
    : AItemRequest("ItemChancePicture", sourceArea, sourceSlot, newPicIndex)
{
    public DragDropArea SourceArea { get; } = sourceArea;
    public int SourceSlot { get; } = sourceSlot;
}
