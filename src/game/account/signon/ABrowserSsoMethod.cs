namespace KestroGames.Varnquist.Sso;

/// <summary>
/// A method that signs in on a page of the account service. It is begun in the browser; when the player comes back, the
/// open account screen asks the service for the token, and <see cref="Resume"/> goes on where the player left.
/// </summary>
public abstract class ABrowserSsoMethod : ASsoMethod
{
    string token = "", externalID = "";
    bool awaitsRefocus;
    Action? onInitComplete;

    public override string VQAccountToken => token;
    public override string Token => token;
    public override string ExternalID => externalID;
    public override bool IsLoggedIn => false;
    public override bool HasRequiredPermissions => true;
    public override bool IsAvailable => true;
    public override bool IsInitialized => token != "";
    public override bool IsConnected => IsInitialized;
    public override bool CanImportCharacters => false;
    public override bool AwaitsRefocus => awaitsRefocus;
    public override bool IsUsingLazyInit => true;

    public override void Init(Action? onInit)
    {
        int attempt = ++Attempt;
        onInitComplete = onInit;
        awaitsRefocus = false;
        VQAccountRequest.StartExternalLogin(this, () => awaitsRefocus = true, () =>
        {
            if (attempt == Attempt) Complete();
        });
    }

    public override void SetExternalID(string id) => externalID = id;

    public override bool VQAccountHandleSsoServerResponse(string token)
    {
        this.token = token;
        return token == "";
    }

    public override void Resume()
    {
        if (IsInitialized) Complete();
    }

    void Complete()
    {
        var then = onInitComplete;
        onInitComplete = null;
        awaitsRefocus = false;
        then?.Invoke();
    }

    public override void Login(Action? onSuccess, Action? onFailure, bool forceLogin)
    {
        awaitsRefocus = false;
        (IsInitialized ? onSuccess : onFailure)?.Invoke();
    }

    public override void Reset()
    {
        Attempt++;
        token = externalID = "";
        onInitComplete = null;
        awaitsRefocus = false;
    }

    public override void FindAccounts(string sessionID, Action<ASsoMethod, bool> onResponse) => onResponse(this, true);

    public override void GetEmailAddress(Action<string> onSuccess) { }
}
