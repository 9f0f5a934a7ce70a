namespace KestroGames.Varnquist.Network.Actions;

/// <param name="errorAction">Gets the server's words, and says whether it has dealt with them.</param>
public sealed class WitchEnchantItemCommand(int itemIndex, DragDropArea area, Action? successAction, Func<string, bool>? errorAction = null)
    : AGameAction
{
    protected override void DoExecute() => Send(new PlayerWitchEnchantItemRequest(itemIndex, area) { ResponseAction = OnAnswer });

    void OnAnswer(Response response)
    {
        if (response.Success) successAction?.Invoke();
        else if (errorAction?.Invoke(response.ErrorMessage) == true) response.ErrorHandled = true;
    }
}
