namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Signs in at a provider and then tells the account service so; once more, if the method finds its refusal worth that.</summary>
public abstract class ASsoAccountAction(ASsoMethod method) : AUIAction
{
    bool hasRetried;

    protected ASsoMethod Method => method;

    protected abstract void Send(Action onSuccess, Action onFailure);
    protected abstract void OnSuccess();

    /// <summary>The player has not signed in, or not granted all that is needed; the account service was not asked.</summary>
    protected abstract void OnLoginFailure();

    /// <summary>The reason stands in <see cref="SsoManager.LastErrorCode"/>.</summary>
    protected abstract void OnRefused();

    protected sealed override void DoExecute()
    {
        SsoManager.LastErrorCode = VQAccountErrorCodes.UNKNOWN;
        // The cover over the first try still lies there, unless the player has closed it.
        if (!hasRetried) EventBus.Instance.OnIsLoading(true, "");
        method.WhenReady(() =>
        {
            VQAnalyticsHelper.SSOAttempt(GameModel);
            method.Login(OnLoginSuccess, OnLoginFailure, forceLogin: false);
        }, OnLoginFailure);
    }

    void OnLoginSuccess()
    {
        if (method.HasRequiredPermissions) Send(OnSuccess, OnRequestFailure);
        else OnLoginFailure();
    }

    void OnRequestFailure()
    {
        if (hasRetried || !method.VQAccountRetryLoginOnSsoServerError(SsoManager.LastErrorCode))
        {
            OnRefused();
            return;
        }
        hasRetried = true;
        DoExecute();
    }
}
