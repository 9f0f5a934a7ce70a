namespace KestroGames.Varnquist.Network.Actions;

/// <summary>New wares for a shop, for a mushroom or a watched video.</summary>
public sealed class ShopGetNewWaresCommand(ShopType shopType, bool skipByAd, Action<ShopType>? newGoodsReceivedSuccess) : AGameAction
{
    protected override void DoExecute() => Send(new PlayerNewWaresRequest(shopType, skipByAd) { Ended = OnEnded });

    void OnEnded(Response? response)
    {
        if (response is { Success: true }) newGoodsReceivedSuccess?.Invoke(shopType);
    }
}
