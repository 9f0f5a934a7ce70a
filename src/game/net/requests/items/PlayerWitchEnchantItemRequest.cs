namespace KestroGames.Varnquist.Network.Requests;

/// <param name="scrollNumber">The scroll, counted from 1.</param>
public sealed class PlayerWitchEnchantItemRequest(int scrollNumber, DragDropArea area) : AItemRequest("PlayerWitchEnchantItem", scrollNumber, area)
{
    public int ItemIndex { get; } = scrollNumber;
    public DragDropArea Area { get; } = area;
}
