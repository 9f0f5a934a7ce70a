namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Logs a character of the signed-in account in and opens the town.</summary>
/// <param name="uuID">The account.</param>
/// <param name="isAutoLogin">The player did not ask for it. If it is refused, the next start asks.</param>
/// <param name="followCommand">Goes on after the character was renamed.</param>
public sealed class VQAccountCharacterLoginAction(string uuID, string characterID, bool isAutoLogin = false,
    ACommand<GameModel>? followCommand = null) : AUIAction
{
    readonly LoginRecount recount = new();
    CancellationToken patience;

    public static Func<long>? GetVersionNumber { get; set; }

    static VQAccountCharacterPlayerPrefHandling Store => PlayerPrefHandling.VQAccount;

    protected override void DoExecute()
    {
        if (GameEntry.IsUnderWay()) return;
        GameModel.Server.RemoveTempServer();
        if (GameModel.Config.GameWorlds.Count == 0)
        {
            Log.Error("Tried to login before config was loaded");
            return;
        }
        GameEntry.ReportAttempt();
        patience = LoadingScreen.Patience;
        // The screen of the automatic login stands there to be left; elsewhere a second click must not begin a second login.
        if (!isAutoLogin) EventBus.Instance.OnIsLoading(true, "");
        new VQAccountCheckStatusAction(fullAccountCheck: false, Login, null).Execute();
    }

    void Login()
    {
        if (isAutoLogin ? screenManager.CurrentScreenType != ScreenType.AutoLogin : patience.IsCancellationRequested) return;
        GameEntry.Prepare();
        EventBus.Instance.OnIsLoading(true, "");
        long version = GetVersionNumber?.Invoke() ?? 0;
        GameEntry.Send(new VQAccountLoginCharacterRequest(uuID, characterID, ClientIdentity.DeviceName, ClientIdentity.DeviceToken, version)
        {
            HeldBack = GameEntry.HeldBack,
            Ended = OnEnded,
        }, patience);
    }

    void OnEnded(Response? response)
    {
        if (response is { Success: true }) OnLoggedIn();
        else if (response is { ErrorMessage: "" } && recount.IsWanted(response)) recount.Repeat(response, Login);
        else
        {
            EventBus.Instance.OnIsLoading(false, "");
            GameEntry.GiveUp();
            GameModel.Server.IsConnected = false;
            if (isAutoLogin)
            {
                // What got lost may go well the next time.
                if (response is { ErrorMessage: not "" }) SsoManager.CurrentVQAccount.SaveCharacterAutoLogin("");
                new OpenPlayerSelectAction(userTriggered: true).Execute();
            }
            if (response != null) GameEntry.Tell(response);
        }
    }

    void OnLoggedIn()
    {
        if (!Store.TryGetData(characterID, out var player)) EnterGame();
        else if (player.IsCharacterMarkedForDeletion) RevokeDeletion(player);
        else
        {
            player.VacationUntil = 0;
            EnterGame();
        }
    }

    void EnterGame()
    {
        // Already for the dialog that may ask for a new name.
        UpdatePlayer();
        GameEntry.Run(UpdatePlayer, () => Store.DeleteDeprecatedData(characterID), followCommand);
    }

    void UpdatePlayer() => Store.UpdatePlayerData(GameModel, Store.TryGetData(characterID, out var player) ? player : null);

    /// <summary>Whoever logs in wants to stay; the account service knows already.</summary>
    void RevokeDeletion(PlayerData player)
    {
        VQAccountRequest.GetCharacterData(characterID, null, null);
        GameModel.Server.IsConnected = true;
        EventBus.Instance.OnIsLoading(false, "");
        player.CharacterDeleteAt = 0;
        player.IsFavorite = false;
        Store.UpdateCharacterSorting([.. Store.GetCharacters().Where(c => c != player), player], null, null);
        new OpenDialogAction(new()
        {
            TitelTextID = "delete_revoked_title",
            ContentTextID = "delete_revoked_text",
            OKAction = EnterGame,
            CloseAction = EnterGame,
        }, PopupType.Automatic).Execute();
    }

    public static void Forget() => GetVersionNumber = null;
}
