namespace KestroGames.Varnquist.Network.Actions;

/// <summary>New wares for a shop, for a mushroom or a watched video.</summary>
/// <param name="newGoodsReceivedFailure">Also after a lost answer.</param>
public sealed class ShopGetNewWaresCommand(ShopType shopType, bool skipByAd, Action<ShopType>? newGoodsReceivedSuccess,
    Action? newGoodsReceivedFailure = null) : AGameAction
{
    const string MoreVideosNeeded = "need to watch more videos";

    protected override void DoExecute() => Send(new PlayerNewWaresRequest(shopType, skipByAd) { ResponseAction = OnAnswer, Ended = OnEnded });

    void OnAnswer(Response response)
    {
        if (response.Success) return;
        if (response.ErrorMessage == MoreVideosNeeded) response.ErrorHandled = true;
        else GameModel.TV.RewardedPlacement = PlacementType.Undefined;
    }

    void OnEnded(Response? response)
    {
        if (response is { Success: true }) newGoodsReceivedSuccess?.Invoke(shopType);
        else newGoodsReceivedFailure?.Invoke();
    }
}
