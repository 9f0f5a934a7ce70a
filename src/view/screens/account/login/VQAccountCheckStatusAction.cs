namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Makes sure that the sign-in still counts, and renews it once if it has run out. If that fails the player is told and signed out here.</summary>
/// <param name="fullAccountCheck">Also reads the account anew.</param>
/// <param name="onFailure">Once the player has read it; none for the character selection.</param>
public sealed class VQAccountCheckStatusAction(bool fullAccountCheck, Action? onSuccess, Action? onFailure) : AUIAction
{
    bool triedToRefresh;
    int owner;

    static VQAccount Account => SsoManager.CurrentVQAccount;

    protected override void DoExecute()
    {
        owner = Account.Owner;
        if (!Account.IsLoggedIn) OnFailed();
        else VQAccountRequest.Insist(fullAccountCheck ? VQAccountRequest.GetAccountStatus : VQAccountRequest.GetAccountLoginStatus, onSuccess, OnRefused);
    }

    void OnRefused()
    {
        if (SsoManager.LastHTTPErrorStatus == VQAccountParser.Unauthorized && !triedToRefresh && Account.IsLoggedIn && Account.AutoLogin())
        {
            triedToRefresh = true;
            VQAccountRequest.Insist((yes, no) => VQAccountRequest.RefreshAccessToken(Account.Credentials.Refresh, Account.Credentials.UsedMethod, yes, no),
                onSuccess, OnRefused);
        }
        else OnFailed();
    }

    void OnFailed()
    {
        var then = onFailure ?? new OpenPlayerSelectAction(userTriggered: false).Execute;
        // Whoever waits for this check may have covered the screens.
        EventBus.Instance.OnIsLoading(false, "");
        new OpenDialogAction(new()
        {
            TitelTextID = "error_forced_logout_title",
            ContentTextID = "error_forced_logout_text",
            OkTextID = "ok",
            OKAction = then,
            CloseAction = then,
        }, PopupType.Automatic).Execute();
        // Somebody else may have signed in meanwhile.
        if (owner == Account.Owner) Account.OnLogoutReceived();
    }
}
