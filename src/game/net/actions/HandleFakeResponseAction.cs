namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Applies an answer as if the server had sent it, for developers.</summary>
public sealed class HandleFakeResponseAction(string fakeResponseString, string group = "", Action<Response>? responseAction = null) : AGameAction
{
    protected override void DoExecute()
    {
        var response = Response.Parse(fakeResponseString, group);
        ResponseHandling.HandleResponse(GameModel, response, true);
        responseAction?.Invoke(response);
        if (!response.ErrorHandled) ErrorHandling.HandleError(GameModel, response);
        response.HandleDirtyModels();
    }
}
