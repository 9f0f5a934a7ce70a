namespace KestroGames.Varnquist.Network.Requests;

/// <param name="itemIndex">The scroll, counted from 1.</param>
public sealed class PlayerWitchEnchantItemRequest(int itemIndex, DragDropArea area) : AItemRequest("PlayerWitchEnchantItem", itemIndex, area)
{
    public int ItemIndex { get; } = itemIndex;
    public DragDropArea Area { get; } = area;
}
