/*
 * Runs as a loop of callbacks around Next, which works through two queues in SsoManager:
 * characters already found come first, and only when none is left is the next sign-on method
 * asked. A character is imported, ignored or put to the player, and these ways lead back to Next.
 * When both queues are empty, End stores the ignored characters and shows the result. The counter
 * and flags carry over from step to step, and a new start does not reset them.
 */
namespace KestroGames.Varnquist.View.UIActions;

/// <summary>Asks sign-on methods for the player's characters, offers them one by one, and keeps on this device those he wants.</summary>
/// <param name="importSilently">Tells only of what it finds, and leaves out what was declined before.</param>
/// <param name="specificMethodOnly">None for all.</param>
/// <param name="importableAccsFromOtherMethods">How many the caller knows of already.</param>
public sealed class SsoImportAccountsAction(bool importSilently, bool connectedMethodsOnly, ASsoMethod? specificMethodOnly,
    int importableAccsFromOtherMethods = 0) : AUIAction
{
    int importedAccounts;
    /// <summary>
    /// The first two hold the player's "repeat for all" answer. Once either is true no further
    /// import dialog opens, so they cannot both become true. The third stays true after a single
    /// cancelled search.
    /// </summary>
    bool importAll, ignoreAll, wasCalledOff;
    /// <summary>
    /// A silent run keeps this default and so counts as wanted to its end; a run that is not silent
    /// replaces it before the search begins.
    /// </summary>
    Func<bool> isWanted = () => true;

    protected override void DoExecute()
    {
        if (importSilently) SsoManager.IgnoredAccounts.LoadFromPrefs();
        else
        {
            SsoManager.IgnoredAccounts.Reset();
            isWanted = OpeningRequests.WatchWish();
        }
        SsoManager.FindAccounts(HandleImportResponse, connectedMethodsOnly, specificMethodOnly);
    }

    /// <summary>Whoever no longer waits is asked nothing: he may be playing by now.</summary>
    void HandleImportResponse(ASsoMethod? method, bool cancelled)
    {
        // Returning here ends the run: neither Next nor End follows.
        if (!isWanted()) return;
        EventBus.Instance.OnIsLoading(false, "");
        wasCalledOff |= cancelled;
        // When the dialog is shown, the loop goes on from its OK button. A silent run, or a
        // cancellation that names no method, passes straight on.
        if (!cancelled || importSilently || method == null) Next();
        else new OpenDialogAction(new() { TitelTextID = "connection_error", ContentTextID = SsoManager.CancelledTextID(method), OKAction = Next }).Execute();
    }

    void Next()
    {
        if (SsoManager.ImportableAccounts.TryDequeue(out var account))
        {
            // Consent for all skips the dialog but not the check in CheckAndImport.
            if (importAll) CheckAndImport(account);
            else if (ignoreAll) OnIgnoreAccount(account);
            else ShowImportDialog(account);
        }
        else if (SsoManager.ImportMethods.TryDequeue(out var method))
        {
            if (!importSilently) EventBus.Instance.OnIsLoading(true, "");
            method.FindAccounts(GameModel.Server.SessionID, HandleImportResponse);
        }
        else End();
    }

    /// <summary>A search that was called off has not shown that there is nobody.</summary>
    void End()
    {
        SsoManager.IgnoredAccounts.Persist();
        // After an import the player selection opens, unless the current screen is None or
        // AutoLogin. Without one, the message that nobody was found needs a total of 0: none found
        // here plus 1 known to the caller makes 1, and nothing is said.
        if (importedAccounts > 0)
        {
            if (isWanted() && screenManager.CurrentScreenType is not (ScreenType.None or ScreenType.AutoLogin))
                new OpenPlayerSelectAction(userTriggered: false).Execute();
        }
        else if (SsoManager.ImportableAccountsFound + importableAccsFromOtherMethods == 0 && !importSilently && !wasCalledOff)
            new OpenDialogAction(new()
            {
                TitelTextID = "error_no_importable_accounts_title",
                ContentTextID = "error_no_importable_accounts_text",
            }, PopupType.Automatic).Execute();
    }

    void ShowImportDialog(SsoAccount account)
    {
        new OpenDialogAction(new()
        {
            TitelTextID = "import_account_title",
            ContentTextID = "import_account_text_" + SsoManager.ToSsoMethodLocaName(account.SsoMethod),
            ContentTextValues = [AccountTexts.Stress(account.PlayerName), AccountTexts.World(Config.GetWorldDomain(account.ServerID)).MakeYellow()],
            ToggleTextID = "repeat_for_all",
            CancelTextID = "not_now",
            OKWithToggleAction = Accept,
            CancelWithToggleAction = Decline,
            CloseWithToogleAction = Decline,
        }).Execute();

        void Accept(bool forAll)
        {
            importAll = forAll;
            CheckAndImport(account);
        }

        void Decline(bool forAll)
        {
            ignoreAll = forAll;
            OnIgnoreAccount(account);
        }
    }

    void CheckAndImport(SsoAccount account)
    {
        string world = Config.GetWorldDomain(account.ServerID);
        // The check is given two ways onward: the import, or Next, which leaves this character and
        // takes the following one.
        new MultiAccountCheckAction(world, AccountTexts.World(world), RichText.Escape(account.PlayerName),
            () => OnTryImportAccount(account, world), Next).Execute();
    }

    void OnIgnoreAccount(SsoAccount account)
    {
        SsoManager.IgnoredAccounts.Add(account);
        Next();
    }

    /// <summary>Whoever is playing meanwhile stays as he is.</summary>
    void OnTryImportAccount(SsoAccount account, string world)
    {
        if (SsoManager.GetMethod(account.SsoMethod) is { } method && method.ImportAccount(account))
        {
            var player = new PlayerData { PlayerID = account.PlayerID, Name = account.PlayerName, Server = world, SSO = method.MethodName };
            PlayerPrefHandling.Local.ImportFromKestroStorage(player, save: true);
            importedAccounts++;
        }
        else Log.Error($"SSO| Could not import {account}");
        // Reached after a failed import too, so one character that cannot be imported does not
        // hold up the rest.
        Next();
    }
}
