namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Logs a character of this device in and opens the town.</summary>
/// <param name="email">Kept for a guest, who has not confirmed it yet.</param>
/// <param name="sso">The sign-on method; none for a password.</param>
/// <param name="setUnsavedFlag">The character is a guest's.</param>
/// <param name="wrongPasswordAction">In place of the dialog that asks for the password again.</param>
/// <param name="onEntered">Runs once the town is open.</param>
public sealed class LoginCommand(string playerName, string password, string email = "", string? sso = null, SsoConnectMode ssoConnectMode = SsoConnectMode.None,
    bool setUnsavedFlag = false, Action? wrongPasswordAction = null, Action? onEntered = null)
    : ADeviceCharacterLogin(playerName, password, sso, ssoConnectMode)
{
    public static Func<long>? GetVersionNumber { get; set; }

    protected override long ClientVersion => GetVersionNumber?.Invoke() ?? 0;
    protected override IReadOnlyList<string> HeldBack => GameEntry.HeldBack;

    protected override void DoExecute()
    {
        if (GameEntry.IsUnderWay() || !TryBegin()) return;
        GameEntry.ReportAttempt();
        Login();
    }

    protected override void Login()
    {
        GameEntry.Prepare();
        base.Login();
    }

    protected override void OnRefused(Response? response)
    {
        GameEntry.GiveUp();
        if (response?.ErrorMessage != ErrorLocaHelper.WRONG_PASSWORD) return;
        GameModel.Server.IsConnected = false;
        response.ErrorHandled = true;
        if (wrongPasswordAction != null) wrongPasswordAction();
        else
            new OpenDialogAction<PasswordScreenProperties>(ScreenType.WrongPasswordDialog,
                new() { PlayerName = PlayerName, ServerDomain = World }, PopupType.Automatic).Execute();
    }

    protected override void OnSignOnFailed() => GameEntry.GiveUp();

    protected override void OnLoggedIn() => GameEntry.Run(SavePlayer, CheckSsoMethod + onEntered);

    void SavePlayer()
    {
        Keep(email, setUnsavedFlag);
        // Else the next start finds the hero's password where it was before.
        if (GuestAccount.FindUnfinished(PlayerName, World) is { } guest && Preferences.Save()) guest.Finish();
    }

    void CheckSsoMethod()
    {
        if (ConnectMode == SsoConnectMode.DisconnectLocally) PlayerPrefHandling.Local.RemoveSsoPrefs(GameModel.Players.Own.Name, World);
        else SsoManager.CheckCurrentAccount(GameModel,
            response => Log.Info("SSO account check " + (response.Success ? "success" : "error: " + response.ErrorMessage)), null);
    }

    public static void Forget() => GetVersionNumber = null;
}
