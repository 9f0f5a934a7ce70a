namespace KestroGames.Varnquist.View.UIActions;

/// <summary>
/// Proves to a world that a character of this device belongs to the player: by its password, or by the sign-on method that
/// it is stored with. Whatever becomes of it, exactly one of <see cref="OnLoggedIn"/>, <see cref="OnRefused"/> and
/// <see cref="OnSignOnFailed"/> ends it. After the last, a dialog lets the player try the password.
/// </summary>
public abstract class ADeviceCharacterLogin(string playerName, string password, string? sso, SsoConnectMode ssoConnectMode) : AUIAction
{
    const string SocialNetwork = "facebook";

    readonly LoginRecount recount = new();
    string playerName = playerName;
    string? sso = sso;
    int ssoLoginsSent;
    int provenPlayerID;
    CancellationToken patience;
    CancellationTokenRegistration signOnWatch;

    /// <summary>What the player calls the character; the world may call it otherwise.</summary>
    protected string PlayerName { get; } = playerName;
    protected SsoConnectMode ConnectMode { get; private set; } = ssoConnectMode;
    protected abstract long ClientVersion { get; }

    /// <summary>Message types that wait until the login has come to its end.</summary>
    protected abstract IReadOnlyList<string> HeldBack { get; }

    /// <summary>A mere check leaves the stored characters alone.</summary>
    protected virtual bool KeepsCharacter => true;

    protected string World => GameModel.Server.CurrentServerDomain;

    /// <summary>Where the device still looks for the character: it follows a merge of worlds only once a login has succeeded there.</summary>
    string StoredWorld => GameModel.Server.GetServerDomainWithMergeCheck(returnEmpty: true) is { Length: > 0 } old
        && PlayerPrefHandling.Local.IsPlayerStored(playerName, old) ? old : World;

    /// <summary>The world before its merge; 0 for none.</summary>
    int OldWorldID => Config.GetServerID(GameModel.Server.GetServerDomainWithMergeCheck(returnEmpty: true));

    protected abstract void OnLoggedIn();

    /// <param name="response">None when there was no connection, or the player did not wait.</param>
    protected abstract void OnRefused(Response? response);

    /// <summary>The sign-on method did not prove the character, or the player did not wait for it. A session that there was goes on.</summary>
    protected abstract void OnSignOnFailed();

    protected bool TryBegin()
    {
        GameModel.Server.RemoveTempServer();
        if (GameModel.Config.GameWorlds.Count > 0) return true;
        Log.Error("Tried to login before config was loaded");
        return false;
    }

    protected virtual void Login()
    {
        EventBus.Instance.OnIsLoading(true, "");
        patience = LoadingScreen.Patience;
        if (!string.IsNullOrEmpty(sso) && !PlayerPrefHandling.Local.GetCurrentPlayerSSOTryConnect(GameModel))
        {
            signOnWatch = patience.Register(OnSignOnFailed);
            LoginWithSso(0);
        }
        else LoginWithPassword(0);
    }

    void Send(ARequest request, Action<Response> onAnswer)
    {
        request.HeldBack = HeldBack;
        request.Ended = response =>
        {
            if (response == null) Refuse(null);
            else onAnswer(response);
        };
        GameEntry.Send(request, patience);
    }

    void Refuse(Response? response)
    {
        EventBus.Instance.OnIsLoading(false, "");
        OnRefused(response);
    }

    // ---- by password

    void LoginWithPassword(int attempt)
    {
        long count = GetLoginCount();
        string[] hashes = RequestHelper.GetPossibleHashes(password, count);
        string hash = hashes[Math.Min(attempt, hashes.Length - 1)];
        Send(new AccountLoginRequest(playerName, hash, count, ClientIdentity.DeviceName, ClientIdentity.DeviceToken, ClientVersion, OldWorldID), response =>
        {
            if (response.Success || attempt >= hashes.Length - 1 || recount.IsWanted(response))
            {
                OnAnswer(response);
                return;
            }
            response.ErrorHandled = true;
            LoginWithPassword(attempt + 1);
        });
    }

    long GetLoginCount() => GameModel.Server.LoginCount is not 0 and var count ? count : PlayerPrefHandling.GetPlayerLoginCount(playerName, StoredWorld, 0) + 1;

    void OnAnswer(Response response)
    {
        if (response.Success)
        {
            if (KeepsCharacter) Follow();
            OnLoggedIn();
        }
        else if (recount.IsWanted(response)) recount.Repeat(response, Login);
        else if (response.ErrorMessage == ErrorLocaHelper.WRONG_PASSWORD && UnfinishedRename.Find(World, playerName) is { } newName)
        {
            response.ErrorHandled = true;
            playerName = newName;
            Login();
        }
        else Refuse(response);
    }

    /// <summary>
    /// The world may call the character otherwise, and may have taken in the one it is from. The name changes first: another
    /// character of this device may bear the old one here.
    /// </summary>
    void Follow()
    {
        var device = PlayerPrefHandling.Local;
        string home = StoredWorld;
        string name = GameModel.Players.Own.Name;
        if (!device.IsPlayerStored(name, home)) device.SetPlayerName(PlayerName, home, name, savePrefs: false);
        device.SetPlayerGameWorld(home, name, World, savePrefs: true);
    }

    // ---- by sign-on method. Once the player has lost his patience, each step ends here: he may be playing somebody else.

    void LoginWithSso(int retry)
    {
        if (patience.IsCancellationRequested) return;
        if (SsoManager.GetMethod(sso!) is not { } method)
        {
            OnSsoFailure($"there is no method {sso}");
            return;
        }
        if (method.IsInitialized)
        {
            method.Login(() => LoginAtWorld(method), () => OnSsoFailure($"{method.MethodName} refused"), forceLogin: false);
            return;
        }
        if (method.IsUsingLazyInit) method.LazyInit();
        string notReady = $"Failed to log in via SSO method {method.MethodName} - method not initialized";
        if (GameModel.Players.Own.ID != 0) OnSsoFailure(notReady);
        else if (retry > method.MaxLoginRetries) OnSsoFailure($"{notReady} after {method.MaxLoginRetries} retries");
        else
        {
            var step = Errand.Begin();
            screenManager.DoDelayed(1, () => step.End(() => LoginWithSso(retry + 1)));
        }
    }

    void LoginAtWorld(ASsoMethod method)
    {
        if (patience.IsCancellationRequested) return;
        int worldID = Config.GetServerID(World);
        if (worldID == 0 || !PlayerPrefHandling.TryGetPlayer(playerName, StoredWorld, out var player))
        {
            OnSsoFailure(worldID == 0 ? "No server ID found for domain: " + World : $"{playerName} on {World} is not stored");
            return;
        }
        SsoRequest.Login(method, GameModel.Server.SessionID, response => OnSsoServerResponse(method, response), worldID,
            playerName, player.PlayerID, OldWorldID);
        ssoLoginsSent++;
    }

    void OnSsoServerResponse(ASsoMethod method, Response response)
    {
        if (patience.IsCancellationRequested) return;
        string session = response.Text("sessionid");
        int playerID = response.Int("playerid");
        if (!response.Success && method.RetryLoginOnSsoServerError(response, SsoRequest.ProcedureAccountLogin, ssoLoginsSent)) LoginWithSso(0);
        else if (!response.Success || session == "" || playerID == 0) OnSsoFailure("sso server login failed: " + response.ErrorMessage);
        else
        {
            signOnWatch.Unregister();
            provenPlayerID = playerID;
            GameModel.Server.SetCurrentServerDomain(World);
            Send(new AccountLoginSSOClientRequest(session, playerID, ClientIdentity.DeviceName, ClientIdentity.DeviceToken,
                ClientVersion, GameModel.Tracking.CID), answer =>
            {
                if (answer.Success) OnAnswer(answer);
                else
                {
                    answer.ErrorHandled = true;
                    OnSsoFailure("SSO client login failed: " + answer.ErrorMessage);
                }
            });
        }
    }

    /// <summary>Keeps the character on this device. Another one of that name, which was stored here, makes room for it only now.</summary>
    protected void Keep(string email, bool isGuest)
    {
        var device = PlayerPrefHandling.Local;
        if (provenPlayerID != 0 && device.TryGetData(GameModel.Players.Own.Name, World, out var player) && player.PlayerID != provenPlayerID)
            device.DeleteProfile(player.SaveSlot, save: false);
        device.SaveCurrentPlayer(password, email, sso, isGuest, GameModel, null, save: true);
    }

    /// <summary>Offers the password instead.</summary>
    void OnSsoFailure(string reason)
    {
        if (patience.IsCancellationRequested) return;
        signOnWatch.Unregister();
        Log.Warning(reason);
        Log.Info("Sso login failed, opening login error fallback dialog...");
        EventBus.Instance.OnIsLoading(false, "");
        OnSignOnFailed();
        Ask("error_invalid_token_title", "error_invalid_token_text", () =>
        {
            if (!PlayerPrefHandling.TryGetPlayer(playerName, StoredWorld, out var player)) Log.Error($"{playerName} on {World} is not stored");
            else if (player.SSO.Contains(SocialNetwork, StringComparison.Ordinal))
                Ask("facebook_disconnect_account_confirmation_title", "facebook_disconnect_account_confirmation_text",
                    () => TryPassword(SsoConnectMode.DisconnectLocally));
            else TryPassword(SsoConnectMode.None);
        });
    }

    static void Ask(string title, string text, Action onOk) => new OpenDialogAction(new()
    {
        TitelTextID = title,
        ContentTextID = text,
        ForceShowCancelButton = true,
        OKAction = onOk,
    }, PopupType.Automatic).Execute();

    void TryPassword(SsoConnectMode mode)
    {
        sso = null;
        ConnectMode = mode;
        provenPlayerID = 0;
        Login();
    }
}
