namespace KestroGames.Varnquist.Sso;

/// <summary>A service of others through which a player signs in and finds characters.</summary>
public abstract class ASsoMethod
{
    bool initCalled;

    /// <summary>The name without blanks and underscores, in lower case.</summary>
    public string NormalizedName { get; internal set; } = "";

    public abstract string MethodName { get; }
    public abstract SsoAuthenticationMethods MethodType { get; }

    /// <summary>The token for the account service.</summary>
    public abstract string VQAccountToken { get; }

    /// <summary>What the IDs of its texts begin with.</summary>
    public abstract string LocaKey { get; }

    /// <summary>The token for the game worlds.</summary>
    public abstract string Token { get; }

    /// <summary>The id of a sign-in that was begun in the browser.</summary>
    public abstract string ExternalID { get; }

    /// <summary>Another number for every sign-in that begins or is called off: what belongs to a former one comes too late.</summary>
    public int Attempt { get; protected set; }

    public virtual string AuthorizationCode => "";
    public abstract bool IsLoggedIn { get; }
    public abstract bool HasRequiredPermissions { get; }
    public virtual bool HasPendingRequest { get; set; }

    /// <summary>Whether this build and device have it.</summary>
    public abstract bool IsAvailable { get; }

    public abstract bool IsInitialized { get; }

    /// <summary>It holds a token that still counts.</summary>
    public abstract bool IsConnected { get; }

    public abstract bool CanImportCharacters { get; }

    /// <summary>The player is in the browser, and the sign-in goes on once the game has the focus again.</summary>
    public abstract bool AwaitsRefocus { get; }

    public virtual int MaxLoginRetries => 10;

    /// <summary>It is made ready only when it is first needed.</summary>
    public virtual bool IsUsingLazyInit => false;

    /// <param name="onInit">Also runs when it has failed, which leaves the method uninitialised.</param>
    public abstract void Init(Action? onInit);

    /// <summary>Makes it ready unless it is. Exactly one of the callbacks runs, for a method of the browser only when the player is back.</summary>
    public void WhenReady(Action onReady, Action onFailure)
    {
        if (IsInitialized) onReady();
        else Prepare(() => (IsInitialized ? onReady : onFailure)());
    }

    public void LazyInit()
    {
        if (!initCalled) Prepare(null);
    }

    internal void Prepare(Action? onInit)
    {
        initCalled = true;
        Init(onInit);
    }

    /// <summary>Forgets tokens and state.</summary>
    public abstract void Reset();

    /// <summary>A sign-in in the browser has been confirmed.</summary>
    public virtual void Resume() { }

    /// <summary>Signs in. Exactly one of the callbacks runs.</summary>
    public abstract void Login(Action? onSuccess, Action? onFailure, bool forceLogin);

    /// <summary>Looks for characters; answers with itself and whether the player called it off.</summary>
    public abstract void FindAccounts(string sessionID, Action<ASsoMethod, bool> onResponse);

    public virtual bool ImportAccount(SsoAccount account)
    {
        Log.Info($"SSO| Import of a character through {MethodName}");
        return true;
    }

    public abstract void GetEmailAddress(Action<string> onSuccess);

    /// <summary>Whether it takes a message of a game world's answer for itself.</summary>
    public virtual bool HandleSsoServerResponse(Response response, string procedure, string messageType) => false;

    /// <summary>Receives the token of a sign-in in the browser.</summary>
    public virtual bool VQAccountHandleSsoServerResponse(string token) => false;

    public virtual void SetExternalID(string id) { }

    /// <summary>Whether a refused call is worth another sign-in.</summary>
    public virtual bool RetryLoginOnSsoServerError(Response response, string procedure, int attempts) => false;

    public virtual bool VQAccountRetryLoginOnSsoServerError(int lastErrorCode) => false;
}
