namespace KestroGames.Varnquist.Network.Requests;

public sealed class IdlePrestigeRequest(bool useCoins) : ARequest("IdlePrestige", useCoins)
{
    /// <summary>Called when the prestige went through, before the sender's other callbacks.</summary>
    public Action? SuccessAction { get; set; }

    protected override void OnAfterResponseHandled(Response response)
    {
        if (response.Success) SuccessAction?.Invoke();
    }
}
