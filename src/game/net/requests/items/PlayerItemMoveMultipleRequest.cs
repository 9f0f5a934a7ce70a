namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerItemMoveMultipleRequest(DragDropArea sourceArea, DragDropArea targetArea, IEnumerable<PendingItemReward> rewards)
    : ARequest("PlayerItemMovemultiple", [sourceArea, targetArea, .. rewards.SelectMany(Parts)])
{
    static Parameter[] Parts(PendingItemReward reward) =>
        [reward.SlotIndex, reward.Item.Type, reward.Item.RawPicIndex, reward.Item.Coins, reward.Item.Mushrooms];
}
