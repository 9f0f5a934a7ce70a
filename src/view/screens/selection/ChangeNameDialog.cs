/*
 * Renames the player's character or guild by a request to the server. A first press only asks for
 * confirmation and a second one sends; an edit or a refusal takes the confirmation back. Rename
 * hands the answer to OnRenamed or Refuse, and if none came it polls and lets OnLost judge by the
 * name the game then knows. OnRenamed closes the dialog and either logs an account's character in
 * anew or stores the name and calls OnSuccessAction.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Asks for another name. The button is pressed twice: a name is for long. Who closes the dialog does not get into the game.</summary>
public sealed class ChangeNameDialog : ADialogScreen<ChangeNameDialogProperties>
{
    const string RenameTextID = "rename", ConfirmTextID = "button_confirm";
    const int LongestName = 20, LongestGuildName = 32;

    [Bound] KestroButton renameButton = null!;
    [Bound] LocaText renameDelayText = null!;
    [Bound] KestroInputField nameInput = null!;
    [Bound] LocaText errorMessageText = null!;

    bool showsConfirmation;

    public override ScreenType Type => ScreenType.ChangeName;
    public override ACommand? AfterCloseClickedAction => new OpenPlayerSelectAction(userTriggered: false);

    OwnPlayer Own => GameModel.Players.Own;

    public override void OnOpenScreen()
    {
        Properties.ContentTextID = Properties.IsGuildName ? "select_new_name_guild_text" : "select_new_name_char_text";
        // The name stands between markup tags, so it is escaped lest its own characters be read as
        // markup.
        Properties.ContentTextValues = [$"<b>{RichText.Escape(Properties.CurrentName)}</b>"];
        base.OnOpenScreen();
        renameDelayText.Object.Active = !Properties.IsGuildName;
        nameInput.CharacterLimit = Properties.IsGuildName ? LongestGuildName : LongestName;
        // A guild's name is bound only by its length here; a character's also passes a validator
        // with the same limit.
        nameInput.Validator = Properties.IsGuildName ? null : new NameValidator { MaxLength = nameInput.CharacterLimit };
        nameInput.SetSilently(Properties.CurrentName);
        // Called by hand so that button, error text and confirmation match the name the dialog
        // opens with.
        OnNameInputChanged(Properties.CurrentName);
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        nameInput.Focus();
    }

    /// <summary>What was typed stays.</summary>
    public override void OnRefocusScreen() { }

    protected override ReturnKey ReturnKey => ReturnKey.EndsForm;

    /// <summary>
    /// The return key does what the button does, so it too has to be pressed twice. With a blank
    /// name it does nothing.
    /// </summary>
    protected override void OnReturn()
    {
        if (!renameButton.Interactable) return;
        OnNameInputEnd(nameInput.Text);
        OnRenameButtonClicked();
    }

    /// <summary>
    /// Spaces alone count as no name and disable the button. Taking the confirmation back ensures
    /// that the name confirmed is the name sent.
    /// </summary>
    public void OnNameInputChanged(string text)
    {
        renameButton.Interactable = text.Trim() != "";
        errorMessageText.TextID = "";
        Confirm(false);
    }

    public void OnNameInputEnd(string text) => nameInput.SetSilently(text.Trim());

    void Confirm(bool waits)
    {
        showsConfirmation = waits;
        Properties.OkTextID = waits ? ConfirmTextID : "";
        renameButton.Text!.TextID = waits ? ConfirmTextID : RenameTextID;
    }

    public void OnRenameButtonClicked()
    {
        if (!showsConfirmation)
        {
            Confirm(true);
            return;
        }
        errorMessageText.TextID = "";
        Send(renameButton, Rename);
    }

    void Rename()
    {
        string name = nameInput.Text.Trim();
        // Kept from before the request, because OnLost and OnRenamed run when Own.Name may already
        // be the new one.
        string oldName = Own.Name;
        string world = GameModel.Server.CurrentServerDomain;
        // Noted before the request goes out, so the attempt is on record even if no answer
        // arrives.
        if (!Properties.IsGuildName) UnfinishedRename.Begin(world, oldName, name);
        ARequest request = Properties.IsGuildName ? new GroupUpdateName(name) : new AccountUpdateUsernameRequest(name);
        request.Ended = response =>
        {
            // Whoever has left the game is asked again when he comes back.
            if (request.IsIgnored) return;
            if (response is { Success: true }) OnRenamed(oldName);
            else if (response != null)
            {
                response.ErrorHandled = true;
                Refuse("error_name_not_available_text");
                // The refused name cannot be sent again as it is; the next edit enables the button
                // through OnNameInputChanged.
                renameButton.Interactable = false;
            }
            // Only the answer may have got lost: the next one tells the name that counts.
            else new PollAction(new ExecuteActionAction(() => OnLost(oldName)), clearPostponements: false).Execute();
        };
        request.Execute();
    }

    /// <summary>
    /// Runs after the poll. If the character was Ann and Own.Name is now Bea, the rename got
    /// through and only its answer was lost; if it is still Ann, an error is shown and the player
    /// may try again. A guild's name is not compared, so there the error is shown in either case.
    /// </summary>
    void OnLost(string oldName)
    {
        if (!Properties.IsGuildName && Own.Name != oldName) OnRenamed(oldName);
        else Refuse("add_account_mode_hint_error");
    }

    void Refuse(string textID)
    {
        errorMessageText.TextID = textID;
        Confirm(false);
        nameInput.Focus();
    }

    void OnRenamed(string oldName)
    {
        // Read at the start, because LogInAnew logs out before UnfinishedRename.End needs it.
        string world = GameModel.Server.CurrentServerDomain;
        screenManager.CloseCurrentDialog(callRefocus: false, isOpeningNewDialog: true);
        if (Properties.IsGuildName) Own.GuildRenamedAfterMerge = false;
        else Own.CharacterRenamedAfterMerge = false;
        if (!Properties.IsGuildName && GameModel.Server.VQAccountConnected
            && ACharacterPlayerPrefHandling.CurrentCharacterData is { ConnectedToVQAccount: true } player) LogInAnew(player);
        else
        {
            // The stored character is found by its old name, and Own.Name must hold the new one by
            // now.
            if (!Properties.IsGuildName) PlayerPrefHandling.Local.SetPlayerName(oldName, world, Own.Name, savePrefs: true);
            Properties.OnSuccessAction?.Invoke();
        }
        UnfinishedRename.End(world, oldName);
    }

    /// <summary>The account has to learn of the new name.</summary>
    void LogInAnew(PlayerData player)
    {
        // Account and follow-up are fetched before the logout. The new name is also written to the
        // stored character and to the account's list beforehand, so both agree when the login
        // starts.
        var account = SsoManager.CurrentVQAccount;
        var follow = Properties.FollowCommand;
        player.Name = Own.Name;
        if (account.Characters.GetCharacterByID(player.VQAccountCharacterID) is { } listed) listed.name = Own.Name;
        new LogoutCommand("vqachar-renamed") { CloseScreens = false }.Execute();
        new VQAccountCharacterLoginAction(account.UserID, player.VQAccountCharacterID, isAutoLogin: false, follow).Execute();
        VQAccountRequest.CharacterList(null, null);
    }
}
