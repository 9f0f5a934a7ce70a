namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerItemMoveMultipleRequest(DragDropArea sourceArea, DragDropArea targetArea, IEnumerable<PendingItemReward> rewards)
    : ARequest("PlayerItemMovemultiple", [sourceArea, targetArea, .. rewards.SelectMany(Parts)])
{
    /// <summary>There is something to move.</summary>
    public override int MinParameters => 4;

    static Parameter[] Parts(PendingItemReward reward) =>
        [reward.SlotIndex, reward.Item.Type, reward.Item.RawPicIndex, reward.Item.Coins, reward.Item.Mushrooms];
}
