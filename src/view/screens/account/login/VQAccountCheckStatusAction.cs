namespace KestroGames.Varnquist.View.UIActions;

/// <summary>
/// Makes sure that the sign-in still counts, and renews it once if it has run out. If that fails the player is told and signed out here. Nothing follows
/// when he no longer waits for it.
/// </summary>
/// <param name="fullAccountCheck">Also reads the account anew.</param>
/// <param name="onFailure">Once the player has read it; none for the character selection.</param>
public sealed class VQAccountCheckStatusAction(bool fullAccountCheck, Action? onSuccess, Action? onFailure) : AUIAction
{
    bool triedToRefresh;
    int owner;
    Func<bool> isWanted = null!;

    static VQAccount Account => SsoManager.CurrentVQAccount;

    protected override void DoExecute()
    {
        owner = Account.Owner;
        isWanted = OpeningRequests.WatchWish();
        if (!Account.IsLoggedIn) OnFailed();
        else VQAccountRequest.Insist(fullAccountCheck ? VQAccountRequest.GetAccountStatus : VQAccountRequest.GetAccountLoginStatus, OnSucceeded, OnRefused);
    }

    void OnSucceeded()
    {
        if (isWanted()) onSuccess?.Invoke();
    }

    void OnRefused()
    {
        if (SsoManager.LastHTTPErrorStatus == VQAccountParser.Unauthorized && !triedToRefresh && Account.IsLoggedIn && Account.AutoLogin())
        {
            triedToRefresh = true;
            VQAccountRequest.Insist((yes, no) => VQAccountRequest.RefreshAccessToken(Account.Credentials.Refresh, Account.Credentials.UsedMethod, yes, no),
                OnSucceeded, OnRefused);
        }
        else OnFailed();
    }

    void OnFailed()
    {
        Action? then = null;
        if (isWanted())
        {
            then = onFailure ?? new OpenPlayerSelectAction(userTriggered: false).Execute;
            // Whoever waits for this check may have covered the screens.
            EventBus.Instance.OnIsLoading(false, "");
        }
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
