/*
 * Logs a character in on a given world to prove him, and keeps him on the device unless it is only
 * a check. DoExecute sets the server's domain before it calls the inherited Login; the outcome
 * arrives in OnRefused or OnLoggedIn, which update the connection state and then run the caller's
 * callback.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Proves that a character belongs to the player, without entering the game.</summary>
/// <param name="server">The world's domain.</param>
/// <param name="isCharacterConnect">Only a check; else the character is kept on this device.</param>
public sealed class ImportCharacterAction(string server, string playerName, string password, string? sso,
    Action<Response>? onFailureAction, bool isCharacterConnect,
    Action? onSuccessAction, SsoConnectMode ssoConnectMode = SsoConnectMode.None, ACommand<GameModel>? followCommand = null)
    : ADeviceCharacterLogin(playerName, password, sso, ssoConnectMode)
{
    public static Func<long>? GetVersionNumber { get; set; }

    protected override long ClientVersion => GetVersionNumber?.Invoke() ?? 0;
    protected override IReadOnlyList<string> HeldBack => [GameEntry.Whispers];
    protected override bool KeepsCharacter => !isCharacterConnect;

    protected override void DoExecute()
    {
        if (!TryBegin()) return;
        GameModel.Server.SetCurrentServerDomain(server);
        Login();
    }

    protected override void OnRefused(Response? response)
    {
        GameModel.Server.IsConnected = false;
        // A missing response is replaced by an error response, so callers can read ErrorMessage
        // without a null check.
        onFailureAction?.Invoke(response ?? Response.CreateErrorResponse(ErrorHandling.ERROR_SERVER_NOT_AVAILABLE, ""));
    }

    /// <summary>Whoever is playing plays on.</summary>
    protected override void OnSignOnFailed() { }

    protected override void OnLoggedIn()
    {
        // The loading cover goes before the success callback runs, because that callback may raise
        // it again, as Connect in VQAccountCharacterConnectScreen does.
        EventBus.Instance.OnIsLoading(false, "");
        // Whispers are named in HeldBack; those that have piled up are handled now and no longer
        // postponed.
        GameModel.PostponedResponses.RemovePostponedMessageType(GameEntry.Whispers, handlePostponedMessages: true);
        GameModel.Server.IsConnected = true;
        if (KeepsCharacter)
        {
            Keep(email: "", isGuest: false);
            PlayerPrefHandling.Local.SetCurrentPlayerUnsaved(GameModel, false, savePrefs: true);
        }
        onSuccessAction?.Invoke();
        // Runs after the success callback, and not at all for a mere check.
        if (KeepsCharacter) followCommand?.Execute();
    }

    public static void Forget() => GetVersionNumber = null;
}
