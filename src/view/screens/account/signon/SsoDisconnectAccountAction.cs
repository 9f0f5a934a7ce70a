/*
 * Looks up the sign-on method, asks the player in a dialog, and on OK sends the disconnect
 * request. A successful answer removes the character's sign-on preferences from this device and
 * then runs the follow-up command. After a failure the method decides whether a new login is worth
 * trying; if so, that login leads back to Disconnect, otherwise the error is shown.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>After a question, unties a character from the sign-on method that he logs in by.</summary>
public sealed class SsoDisconnectAccountAction(string playerName, int playerID, string sso, string serverDomain, ACommand<GameModel>? followCommand = null)
    : AUIAction
{
    int disconnectRequestsSent;

    protected override void DoExecute()
    {
        if (SsoManager.GetMethod(sso) is not { } method)
        {
            Log.Error($"SSO| There is no method {sso} to disconnect from");
            return;
        }
        string name = SsoManager.ToSsoMethodLocaName(sso);
        string id = name + "_disconnect_account_confirmation";
        // Only the title is looked up, so an account title needs its "_text" beside it. Without
        // that title, both texts come from the "_disconnect_app_confirmation" pair.
        if (!LocaProvider.HasLoca(id + "_title")) id = name + "_disconnect_app_confirmation";
        new OpenDialogAction(new()
        {
            TitelTextID = id + "_title",
            ContentTextID = id + "_text",
            ForceShowCancelButton = true,
            OKAction = () => Disconnect(method),
        }).Execute();
    }

    void Disconnect(ASsoMethod method)
    {
        // Counted before sending, so the first answer is judged with 1 and the one after a renewed
        // login with 2.
        disconnectRequestsSent++;
        SsoRequest.DisconnectAccount(method, GameModel.Server.SessionID, response => OnAnswer(method, response),
            Config.GetServerID(serverDomain), playerName, playerID);
    }

    void OnAnswer(ASsoMethod method, Response response)
    {
        if (response.Success)
        {
            PlayerPrefHandling.Local.RemoveSsoPrefs(playerName, serverDomain);
            followCommand?.Execute();
        }
        else if (method.RetryLoginOnSsoServerError(response, SsoRequest.ProcedureAccountDisconnect, disconnectRequestsSent))
            method.Login(() => Disconnect(method), () => ShowError(response), forceLogin: false);
        else ShowError(response);
    }

    static void ShowError(Response response) =>
        new OpenDialogAction(new() { Title = "Account Disconnect Error", Message = RichText.Escape(response.ErrorMessage) }, PopupType.Automatic).Execute();
}
