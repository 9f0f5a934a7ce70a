namespace KestroGames.Varnquist.Sso;

/// <summary>A method that signs in through a kit of its platform, and can find the player's characters.</summary>
public abstract class AKitSsoMethod : ASsoMethod
{
    (Action? OnSuccess, Action? OnFailure, Errand.Step Step) pendingLogin;

    public sealed override string VQAccountToken => Token;
    public sealed override string ExternalID => "";
    public sealed override bool CanImportCharacters => true;
    public sealed override bool AwaitsRefocus => false;

    /// <summary>Whether its search looks among the beta worlds.</summary>
    protected virtual bool SearchesBeta => false;

    /// <summary>A search without an answer counts as called off, not as one that has found nothing.</summary>
    public sealed override void FindAccounts(string sessionID, Action<ASsoMethod, bool> onResponse)
    {
        if (IsAvailable) WhenReady(() => Login(Search, GiveUp, forceLogin: false), GiveUp);
        else GiveUp();

        void Search() => SsoRequest.GetAccountList(this, sessionID, response => onResponse(this, !response.Success), SearchesBeta);
        void GiveUp() => onResponse(this, true);
    }

    /// <summary>A second sign-in takes the place of the first.</summary>
    protected void BeginLogin(Action? onSuccess, Action? onFailure)
    {
        pendingLogin.Step.End(() => { });
        pendingLogin = (onSuccess, onFailure, Errand.Begin());
    }

    protected void EndLogin(bool hasSucceeded)
    {
        var (onSuccess, onFailure, step) = pendingLogin;
        pendingLogin = default;
        step.End(() => (hasSucceeded ? onSuccess : onFailure)?.Invoke());
    }
}
