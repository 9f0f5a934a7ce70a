namespace KestroGames.Varnquist.Network.Actions;

/// <param name="errorAction">Gets the server's words, and deals with them.</param>
public sealed class WitchEnchantItemCommand(int itemIndex, DragDropArea area, Action? successAction, Action<string>? errorAction = null) : AGameAction
{
    protected override void DoExecute() => Send(new PlayerWitchEnchantItemRequest(itemIndex, area) { ResponseAction = OnAnswer });

    void OnAnswer(Response response)
    {
        if (response.Success) successAction?.Invoke();
        else if (errorAction != null)
        {
            errorAction(response.ErrorMessage);
            response.ErrorHandled = true;
        }
    }
}
