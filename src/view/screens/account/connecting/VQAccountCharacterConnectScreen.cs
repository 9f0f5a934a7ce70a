/*
 * Connects one stored character to the account in up to two stages, with passwordUI.Active telling
 * which one is shown. Where a password is needed, the first click logs him in and Ask(false) then
 * shows the confirmation; otherwise the confirmation comes first and one click does both. Connect
 * checks the account's status, sends the request, and on success moves the device's stored values
 * before it shows the seal. Answers may arrive after the screen has closed: the values are moved
 * all the same, but the display is left alone.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Gives a character of this device to the account: he is proved by a login, the player confirms, and the registrar seals it.</summary>
public sealed class VQAccountCharacterConnectScreen : AVQScreen<VQAccountCharacterConnectScreenProperties>, IAsksForPassword
{
    const float SealFrom = 2.5f, SealSeconds = 0.15f;

    [Bound] Registrar registrar = null!;
    [Bound] LocaText titleText = null!;
    [Bound] KestroText infoText = null!;
    [Bound] CharacterSelectButton card = null!;
    [Bound] RectTransform seal = null!;
    [Bound] SceneObject characterUI = null!;
    [Bound] SceneObject passwordUI = null!;
    [Bound] FormInput passwordInput = null!;
    [Bound] KestroText forgottenPasswordText = null!;
    [Bound] KestroToggle confirmationToggle = null!;
    [Bound] LocaText errorMessage = null!;
    [Bound] KestroButton addButton = null!;
    [Bound] SceneObject successUI = null!;
    [Bound] KestroText rewardAmount = null!;

    /// <summary>
    /// Set once MoveStoredValues has polled for the character who is playing, so that closing the
    /// screen doesn't poll a second time.
    /// </summary>
    bool pollSent;

    /// <summary>It was opened from the selection, or the session has been given up since.</summary>
    bool leadsToSelection;

    public override ScreenType Type => ScreenType.VQAccountCharacterConnect;
    public override bool AllowsShowingQueuedPopups => false;
    public override ContentIdentifier[] PreloadList => CharacterSelectButton.Assets;

    /// <summary>After a login that failed there is no town to go back to.</summary>
    public override ACommand AfterCloseClickedAction =>
        new VQAccountCloseScreenAction(leadsToSelection || !GameModel.IsLoggedIntoCharacter(), poll: !pollSent);

    static VQAccount Account => SsoManager.CurrentVQAccount;
    static string Reward => ((long)SsoManager.ConnectReward).ToMushroomString();
    /// <summary>
    /// Whoever opens the screen must supply a character; nearly every step here reads him without a
    /// null check.
    /// </summary>
    PlayerData Character => Properties.SelectedCharacter!;

    /// <summary>Where he lives now; the device may still know the world from which he came there.</summary>
    string World => GameModel.Server.CurrentServerDomain;

    /// <summary>A guest has never seen his password.</summary>
    bool NeedsPassword => !Properties.IsSSOCharacter && !Character.Unsaved;

    public override void OnOpenScreen()
    {
        pollSent = false;
        // Copied because a login without an answer turns it to true later, whatever the properties
        // said at opening.
        leadsToSelection = Properties.OpenCharacterSelectionOnClose;
        titleText.TextID = "vqa_connect_character_title";
        forgottenPasswordText.Text = AccountTexts.CharacterPasswordLink;
        card.Init(0, Character, _ => { }, _ => { }, isConnectView: false);
        passwordInput.Clear();
        characterUI.Active = true;
        successUI.Active = false;
        seal.Object.Active = false;
        Ask(forPassword: NeedsPassword);
    }

    public override void OnCloseScreen()
    {
        passwordInput.Clear();
        // Closing a screen that opened unasked counts as the player's no: TryOffer looks at this
        // list and doesn't offer the same character on this world again.
        if (Properties.AutomaticOpen) Account.AddCharacterToIgnoreList(Character.PlayerID, Config.GetServerID(World));
        // The next character must not find the button waiting for this one's answer.
        if (addButton.Locked) ScreenManager.ScreenPool.RemoveScreen(this);
    }

    /// <summary>
    /// Shows one of the two stages. The password is deliberately left in its field when the
    /// confirmation appears, because Add needs it again if the session has ended by then.
    /// </summary>
    void Ask(bool forPassword)
    {
        infoText.Text = About("vqa_connect_character_question") + AccountTexts.Paragraph + LocaProvider.Localize("as_reward", Reward);
        passwordUI.Active = forPassword;
        confirmationToggle.Object.Active = !forPassword;
        confirmationToggle.Text!.Text = LocaProvider.Localize("vqa_connect_character_confirm", RichText.Escape(Account.AccountName));
        // The toggle is reset without notice, so OnConfirmationChanged doesn't run and the button
        // has to be judged at the end of this method.
        confirmationToggle.Set(false, notify: false);
        errorMessage.TextID = "";
        addButton.Text!.TextID = forPassword ? "vqa_check_password" : "vqa_connect";
        if (forPassword) passwordInput.Focus();
        CheckButton();
    }

    string About(string textID) =>
        LocaProvider.Localize(textID, AccountTexts.Stress(Character.Name), AccountTexts.World(World), AccountTexts.AccountName, Reward);

    void CheckButton() => addButton.Interactable = passwordUI.Active ? passwordInput.Text != "" : confirmationToggle.IsOn;

    // ---- what the player does

    public void OnPasswordChanged(string text) => CheckButton();

    public void OnConfirmationChanged(bool isOn) => CheckButton();

    public void OnForgotPasswordClicked() => new ForgotPasswordCommand(Character, showForgotDirectly: true).Execute();

    public void OnAddClicked()
    {
        if (!addButton.Interactable) return;
        errorMessage.TextID = "";
        Send(addButton, Add);
    }

    /// <summary>
    /// Four cases, in this order: the password stage logs in and moves on to the confirmation; a
    /// guest or sign-on character logs in with his stored credentials and is connected; one proved
    /// by password is connected at once while his session lasts; if it has ended, he logs in again
    /// with the password still in the field. The order matters, since the later cases rely on the
    /// confirmation being shown.
    /// </summary>
    void Add()
    {
        if (passwordUI.Active) LogIn(passwordInput.Trimmed, "", () => Ask(forPassword: false));
        else if (!NeedsPassword) LogIn(Character.Password, Character.SSO, Connect);
        else if (GameModel.IsLoggedIntoCharacter()) Connect();
        else LogIn(passwordInput.Trimmed, "", Connect);
    }

    public void OnOkClicked() => new VQAccountCloseScreenAction(leadsToSelection, poll: false).Execute();

    // ---- proving and connecting

    void LogIn(string password, string sso, Action then) =>
        new ImportCharacterAction(World, Character.Name, password, sso, OnLoginFailure, isCharacterConnect: true, then).Execute();

    /// <summary>
    /// A wrong password and a missing answer are explained on the screen and marked as handled. If
    /// the world accepts only logins through an account, the device's own entry for the character
    /// is deleted.
    /// </summary>
    void OnLoginFailure(Response response)
    {
        if (response.ErrorMessage == ErrorLocaHelper.WRONG_PASSWORD)
        {
            response.ErrorHandled = true;
            errorMessage.TextID = "error_wrong_pass_title";
            passwordInput.Clear();
            CheckButton();
        }
        else if (response.ErrorMessage == ErrorHandling.ERROR_SERVER_NOT_AVAILABLE)
        {
            // The login may have arrived, and then it has ended the session whose keys the client still holds.
            new LogoutCommand("connect:noAnswer") { CloseScreens = false }.Execute();
            // The session is gone, so every way out of the screen must now lead to the selection.
            // The logout itself leaves this screen open.
            leadsToSelection = true;
            errorMessage.TextID = "error_request_timeout_title";
        }
        else if (response.ErrorMessage == "login only with vq account allowed")
            new DeleteCharacterFromPlayersPrefsCommand { PlayerName = Character.Name, Server = Character.Server }.Execute();
    }

    void Connect()
    {
        // The login that came before has switched the loading cover off, so it is raised again for
        // the requests that follow.
        EventBus.Instance.OnIsLoading(true, "");
        var player = Character;
        // Name and world are read now, while this character is logged in, since both may have
        // changed when the answer comes. The name is the world's, which can differ from the one
        // stored on the device.
        string name = GameModel.Players.Own.Name;
        string world = World;
        var isStillOpen = WatchOpening();
        var connect = new VQAccountCharacterConnectAction(Account.UserID, Config.GetServerID(world), () =>
        {
            MoveStoredValues(player, name, world);
            if (isStillOpen()) ShowSuccess();
        }, () =>
        {
            if (isStillOpen()) OnConnectFailure();
        });
        new VQAccountCheckStatusAction(fullAccountCheck: false, connect.Execute, null).Execute();
    }

    /// <summary>Who was logged in only to be proved leaves again.</summary>
    void OnConnectFailure()
    {
        // A player who came from the town stays logged in after a failure; only where the way
        // leads to the selection is the session ended.
        if (leadsToSelection && GameModel.IsLoggedIntoCharacter())
            new LogoutCommand("playerSelect:openPlayerSelect") { CloseScreens = false }.Execute();
    }

    void ShowSuccess()
    {
        titleText.TextID = "vqa_connect_character_success_title";
        infoText.Text = About("vqa_connect_character_success_text");
        rewardAmount.Text = SsoManager.ConnectReward.ToString(CultureInfo.InvariantCulture);
        characterUI.Active = false;
        successUI.Active = true;
        seal.Object.Active = true;
        // The seal is set to 2.5 times its size first, then shrinks to 1 within 0.15 seconds, like
        // a stamp coming down.
        seal.LocalScale = new(SealFrom);
        seal.ScaleTo(1, SealSeconds);
        registrar.Stamp();
        card.SetEditModeActive(false);
    }

    /// <summary>Wherever the player is by now.</summary>
    /// <param name="name">What the world calls him.</param>
    void MoveStoredValues(PlayerData player, string name, string world)
    {
        // The account's list must contain the character by now, under the world's name for him and
        // on the same domain. Without a match nothing is moved and only an error is logged.
        if (Account.Characters.characters.Find(c => c.name == name && Config.GetWorldDomain(c.server_id) == world) is not { } added)
        {
            Log.Error($"The account does not list {name} on {world}");
            return;
        }
        bool isPlaying = ACharacterPlayerPrefHandling.CurrentCharacterData?.PlayerID == player.PlayerID;
        // Unless a newer list of the account has brought him already.
        if (!player.ConnectedToVQAccount) new ImportLocalCharacterDataToVQAccount(player, added.id, added.name, world).Execute();
        // Only for the character who is playing does the account's entry become the current one,
        // followed by a poll. For one connected from the selection the method ends here, pollSent
        // stays false, and closing by AfterCloseClickedAction polls instead.
        if (!isPlaying || !PlayerPrefHandling.VQAccount.TryGetData(added.id, out var data)) return;
        ACharacterPlayerPrefHandling.CurrentCharacterData = data;
        new PollAction(null, clearPostponements: false).Execute();
        pollSent = true;
    }
}
