namespace KestroGames.Varnquist.Network.Requests;

/// <summary>Moves several items at once, each to a place that the server finds.</summary>
public sealed class PlayerItemMoveMultipleRequest(DragDropArea sourceArea, DragDropArea targetArea) : ARequest("PlayerItemMovemultiple")
{
    readonly List<Parameter> itemValues = [];

    /// <summary>There is something to move.</summary>
    public override int MinParameters => 4;

    protected override IReadOnlyList<Parameter> Parameters => [sourceArea, targetArea, .. itemValues];

    public void AddItem(PendingItemReward pendingItemReward) => AddItem(pendingItemReward.SlotIndex, pendingItemReward.Item);

    public void AddItem(int sourceSlot, Item item) =>
        itemValues.AddRange([sourceSlot, item.Type, item.RawPicIndex, item.Coins, item.Mushrooms]);
}
