/*
 * Takes a character's name, password and world, asks the account service whether he exists there,
 * and logs him in to keep him on this device. Every edit of the name and every change of world
 * goes through JudgeName(null), which withdraws the last verdict and closes the submit button; the
 * answer to CheckAccount comes back through JudgeName and may open it again. SubmitMail then runs
 * the multi-account check, which starts the login, and that ends in OnImportSuccess or
 * OnImportFailure. With a sign-on method chosen the fields don't count, and the inherited submit
 * path calls Submit(method) instead.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Brings a character who exists already onto this device, by name and password or through a sign-on method.</summary>
public sealed class CharacterImportScreen : ASignOnScreen<LoginScreenProperties>, IAsksForPassword
{
    const double SecondsBetweenLogins = 1.5;
    /// <summary>
    /// The check reports a name that is found as an error message, so here this "error" is the good
    /// outcome.
    /// </summary>
    const string CharacterExists = "character exists";

    [Bound] FormInput characterNameInput = null!;
    [Bound] ToolTip characterNameTooltip = null!;
    [Bound] FormInput passwordInput = null!;
    [Bound] KestroText forgottenPasswordText = null!;
    [Bound] ToolTip forgottenPasswordTooltip = null!;
    [Bound] KestroButton gameWorldButton = null!;
    [Bound] Image gameWorldFlagImage = null!;
    [Bound] KestroText worldText = null!;
    [Bound] LocaText errorMessage = null!;

    /// <summary>
    /// True only after an answer has confirmed the present name on the present world. JudgeName is
    /// the one place that writes it, together with the mark, the hint and the button that depend on
    /// it.
    /// </summary>
    bool isNameValid;
    string shownWorld = "";
    /// <summary>
    /// Starts one full interval in the past: at time 0 the difference is 0 - (-1.5) = 1.5, which is
    /// not below 1.5, so the first login isn't held back.
    /// </summary>
    double lastLoginAttempt = -SecondsBetweenLogins;

    public override ScreenType Type => ScreenType.CharacterImport;
    public override ContentIdentifier[] PreloadList => [ContentIdentifierHelper.GetIdentifier(typeof(FlagSprites))];
    public override ACommand AfterCloseClickedAction => new OpenPlayerSelectAction(userTriggered: true);

    protected override bool IsCharacterImport => true;
    protected override bool IsFilledIn => CurrentSSOMethod != null || (isNameValid && passwordInput.Text != "");

    Server Server => GameModel.Server;
    string World => Server.CurrentServerDomain;
    bool AllowsWorldSelection => GameModel.Config.allow_world_selection && WorldSelectScreen.AllowWorldSelect;

    public override void RegisterEvents()
    {
        Follow(Server, OnServerChanged);
        EventBus.Instance.WorldSetEvent += SetWorld;
        // The handler is added by hand and so must be taken off by hand, or a hidden screen would
        // go on clearing its name and switching the world.
        OnHiding(() => EventBus.Instance.WorldSetEvent -= SetWorld);
    }

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        // The base class sets up the methods only at the first opening and returns early later on,
        // so the fields and the old verdict have to be cleared here as well.
        OnMethodChanged();
        // Forgets what the last opening drew, so that OnServerChanged doesn't take the world for
        // shown already and return before it sets text, flag and button.
        shownWorld = "";
        OnServerChanged();
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        characterNameInput.Focus();
    }

    /// <summary>A hint would shine through a dialog.</summary>
    public override void OnUnfocusScreen() => characterNameTooltip.ForceShow = false;

    public override void OnRefocusScreen()
    {
        characterNameInput.Focus();
        // The world may have been changed in the dialog that has just closed; if it is the same
        // one, this call returns at once and the verdict on the name stands.
        OnServerChanged();
    }

    public override void OnCloseScreen() => passwordInput.Clear();

    protected override void OnMethodChanged()
    {
        characterNameInput.Clear();
        passwordInput.Clear();
        errorMessage.TextID = "";
        JudgeName(null);
    }

    // ---- the world

    public void OnWorldSelectClicked() =>
        new OpenDialogAction<WorldSelectScreenProperties>(ScreenType.WorldSelectDialog, new() { IsNewCharacter = false }).Execute();

    /// <summary>Every answer changes something about the server; only another world makes the name doubtful.</summary>
    void OnServerChanged()
    {
        if (shownWorld == Server.GetServerDomainWithMergeCheck(returnEmpty: false)) return;
        shownWorld = Server.GetServerDomainWithMergeCheck(returnEmpty: false);
        worldText.Text = WorldSelectLocaHelper.GetLocalizedWorldName(shownWorld);
        gameWorldFlagImage.Sprite = ContentManager.GetContent<FlagSprites>()?.GetCountrySprite(Server.GetCountryCodeWithMergeCheck(), noFallback: false);
        gameWorldButton.Interactable = AllowsWorldSelection;
        // Error and verdict belonged to the previous world. The name still in the field is asked
        // about again on the new one; an empty field sends nothing.
        errorMessage.TextID = "";
        JudgeName(null);
        CheckAccount(characterNameInput.Trimmed);
    }

    /// <summary>Only worlds of the game's own are visited.</summary>
    void SetWorld(string world)
    {
        if (!world.Contains($".{BuildSettings.WorldDomainLabel}.", StringComparison.Ordinal) || Config.GetServerID(world) == 0) return;
        characterNameInput.Clear();
        JudgeName(null);
        // Only the domain is set here. Text, flag and a new verdict are left to OnServerChanged,
        // which follows the server.
        if ((AllowsWorldSelection || BetaHelper.IsInternalBeta) && world != World) Server.SetCurrentServerDomain(world);
    }

    // ---- name and password

    public void OnNameInputChanged(string text) => JudgeName(null);

    /// <summary>
    /// A name that is confirmed already is only marked again, which spares a second request; any
    /// other is sent to the check once its blanks are trimmed.
    /// </summary>
    public void OnNameInputEnd(string text)
    {
        characterNameInput.Trim();
        if (isNameValid) characterNameInput.Mark(true);
        else CheckAccount(characterNameInput.Text);
    }

    public void OnPasswordInputEnd(string text)
    {
        // Trimming can leave nothing of a password made of blanks, so the button is judged again
        // afterwards.
        passwordInput.Trim();
        CheckButtonState();
    }

    public void OnForgotPasswordClicked() => new ForgotPasswordCommand(null, showForgotDirectly: true).Execute();

    /// <summary>An answer counts only for the name and the world that were asked about.</summary>
    void CheckAccount(string name)
    {
        if (name == "") return;
        // Kept to recognise a late answer, and it is the plain current domain. The ID sent with
        // the request comes from the domain after the merge check, so the two may name different
        // worlds.
        string world = World;
        int oldWorldID = Config.GetServerID(Server.GetServerDomainWithMergeCheck(returnEmpty: true));
        new AccountCheckRequest(name, SsoManager.CurrentVQAccount.UserID, oldWorldID)
        {
            Ended = response =>
            {
                // Marked before the test for staleness, so that an answer which is then dropped
                // counts as handled too.
                response?.ErrorHandled = true;
                if (!Visible || name != characterNameInput.Trimmed || world != World) return;
                // No response at all is treated like a server that reports itself unavailable.
                bool isServerAvailable = response != null && response.ErrorMessage != ErrorHandling.ERROR_SERVER_NOT_AVAILABLE;
                errorMessage.TextID = isServerAvailable ? "" : "error_server_not_available_text";
                // Three outcomes: "character exists" gives true, any other message from a server
                // that is available gives false, and an unavailable server gives null, because it
                // has said nothing about the name.
                JudgeName(isServerAvailable ? response!.ErrorMessage == CharacterExists : null);
            },
        }.Execute();
    }

    /// <param name="exists">None while the world has not said so.</param>
    void JudgeName(bool? exists)
    {
        // False and null both keep the button closed for a login by hand, but only false tells the
        // player that the character was not found, and only while no dialog is open.
        isNameValid = exists == true;
        characterNameInput.Mark(exists);
        bool isMissed = exists == false && screenManager.CurrentDialog == null;
        VQAccountHelper.ShowHint(characterNameTooltip, isMissed ? LocaProvider.Localize("error_player_not_found_title") : "");
        // The clickable link is offered only for a confirmed name; otherwise the same words stand
        // there without a link, and the tooltip is enabled.
        forgottenPasswordText.Text = isNameValid ? AccountTexts.CharacterPasswordLink
            : LocaProvider.Localize("password_recovery_title").Colorize(KestroToggle.DefaultToggleOffColor);
        forgottenPasswordTooltip.Enabled = !isNameValid;
        CheckButtonState();
    }

    // ---- importing

    protected override void Submit(ASsoMethod method) => new SsoImportAccountsAction(importSilently: false, connectedMethodsOnly: false, method).Execute();

    protected override void OnFailure(string methodKey, string errorTitleKey, string errorTextKey) =>
        new OpenDialogAction(AccountTexts.Failure(errorTitleKey, errorTextKey), PopupType.Automatic).Execute();

    protected override void SubmitMail()
    {
        string name = characterNameInput.Text;
        string password = passwordInput.Text;
        string world = World;
        // Names are compared without regard to case, worlds exactly: "Anna" is already stored if
        // "anna" is kept for the same domain, but not if she is kept for another.
        bool isStored = Properties.LocalPlayerData.Any(player => player.Name.Equals(name, StringComparison.OrdinalIgnoreCase) && player.Server == world);
        errorMessage.TextID = isStored ? "error_character_already_added" : "";
        SubmitButton.Interactable = !isStored;
        // After a login at 10.0 s, a click at 11.0 s is dropped without a message and one at 11.5
        // s goes through. A dropped click doesn't set the time, so impatient clicking doesn't
        // prolong the wait.
        if (isStored || Time.Real - lastLoginAttempt < SecondsBetweenLogins) return;
        lastLoginAttempt = Time.Real;
        var isWanted = OpeningRequests.WatchWish();
        var logIn = new ImportCharacterAction(world, name, password, sso: null, response =>
        {
            // Whoever did not wait knows why nobody came.
            if (isWanted()) OnImportFailure(response);
            else response.ErrorHandled = true;
        }, isCharacterConnect: false, OnImportSuccess);
        // The login is only handed over as a callback, so nothing is sent until this check calls
        // it. The name is escaped for display here, while the login gets it as typed.
        new MultiAccountCheckAction(world, AccountTexts.World(world), RichText.Escape(name), logIn.Execute, null).Execute();
    }

    /// <summary>
    /// Only the two failures that the form can show itself are marked as handled; any other
    /// response keeps its flag. A missing response arrives here as "server not available", since
    /// ImportCharacterAction replaces it.
    /// </summary>
    void OnImportFailure(Response response)
    {
        if (response.ErrorMessage == ErrorLocaHelper.WRONG_PASSWORD)
        {
            response.ErrorHandled = true;
            errorMessage.TextID = "error_wrong_pass_title";
            passwordInput.Clear();
            CheckButtonState();
        }
        else if (response.ErrorMessage == ErrorHandling.ERROR_SERVER_NOT_AVAILABLE)
        {
            response.ErrorHandled = true;
            errorMessage.TextID = "error_server_not_available_text";
        }
    }

    void OnImportSuccess()
    {
        var own = GameModel.Players.Own;
        // If a merge has renamed the character or his guild, the rename command is given the way
        // out as its callback; otherwise the screen leaves directly.
        if (own.CharacterRenamedAfterMerge || own.GuildRenamedAfterMerge) new CheckRenameStatusCommand(AfterCloseClickedAction.Execute, null).Execute();
        else AfterCloseClickedAction.Execute();
    }
}
