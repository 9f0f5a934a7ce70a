/*
 * Collects mail and password or a chosen sign-on method, and hands them to VQAccountLoginAction.
 * Success closes the screen or leads on to the offer to connect a character. Failure either marks
 * the password as wrong in place or opens a dialog, whose buttons WithWayOut fits to
 * SsoManager.LastErrorCode. Answers arrive later, so the callbacks check Visible before they touch
 * the screen or open another.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Signs in to an account. A character of this device who is playing is then offered to it.</summary>
public sealed class VQAccountLoginScreen : ASignOnScreen<VQAccountLoginScreenProperties>
{
    [Bound] SceneObject mainUI = null!;
    [Bound] FormInput accountNameInput = null!;
    [Bound] FormInput passwordInput = null!;
    [Bound] KestroText forgottenPasswordText = null!;
    [Bound] KestroText toRegistrationText = null!;
    [Bound] KestroText loginErrorMessage = null!;

    public override ScreenType Type => ScreenType.VQAccountLogin;
    public override ACommand AfterCloseClickedAction => new VQAccountCloseScreenAction(Properties.OpenedFromCharacterSelectionScreen, poll: true);

    protected override ReturnKey ReturnKey => ReturnKey.EndsForm;
    /// <summary>
    /// A chosen sign-on method needs no fields. Mail needs a name of the minimum length and a
    /// password that is not empty.
    /// </summary>
    protected override bool IsFilledIn =>
        CurrentSSOMethod != null || (accountNameInput.Text.Length >= VQAccountHelper.NameLengthMin && passwordInput.Text != "");

    static VQAccount Account => SsoManager.CurrentVQAccount;

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        OnLocalize();
        mainUI.Active = true;
        // Used here to empty the form as well. The button is checked after it, because its state
        // depends on the emptied fields.
        OnMethodChanged();
        CheckButtonState();
    }

    public override void OnLocalize() =>
        (forgottenPasswordText.Text, toRegistrationText.Text) =
            (AccountTexts.AccountPasswordLink, AccountTexts.Link("vqaregistration", "to_registration_question"));

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        accountNameInput.Focus();
    }

    /// <summary>While the registration stands in its place.</summary>
    public void HideUI() => mainUI.Active = false;

    /// <summary>Typing goes on here, instead of pressing the menu's keys.</summary>
    public override void OnRefocusScreen()
    {
        // Undoes HideUI. The cursor then goes to the name if that is empty, otherwise to the
        // password.
        mainUI.Active = true;
        (accountNameInput.Text == "" ? accountNameInput : passwordInput).Focus();
    }

    /// <summary>
    /// The password does not outlive the visit; the name is cleared at the next opening.
    /// </summary>
    public override void OnCloseScreen() => passwordInput.Clear();

    public void OnInputEnd(string text)
    {
        // Trimmed before the check, so that blanks around the name do not count towards its
        // minimum length.
        accountNameInput.Trim();
        passwordInput.Trim();
        CheckButtonState();
    }

    protected override void OnReturn() => OnSubmitClicked();

    protected override void OnMethodChanged()
    {
        accountNameInput.Clear();
        passwordInput.Clear();
        loginErrorMessage.Enabled = false;
    }

    protected override void SubmitMail()
    {
        loginErrorMessage.Enabled = false;
        new VQAccountLoginAction(accountNameInput.Text, passwordInput.Text, stayLoggedIn: true, OnLoginSuccess, OnFailure).Execute();
    }

    protected override void Submit(ASsoMethod method) => new VQAccountLoginAction(method, stayLoggedIn: true, OnLoginSuccess, OnFailure).Execute();

    void OnLoginSuccess()
    {
        if (!Visible) return;
        // Coming from the character selection, TryOffer is not even called, as no character is
        // playing. Otherwise the screen closes here only if TryOffer returns false.
        if (Properties.OpenedFromCharacterSelectionScreen || !VQAccountOpenCharacterConnectAction.TryOffer()) AfterCloseClickedAction.Execute();
    }

    protected override void OnFailure(string methodKey, string errorTitleKey, string errorTextKey)
    {
        if (!Visible) return;
        // Wrong credentials keep the player on the form with his name intact, so only the password
        // has to be typed again. The button is checked last, when the password is already empty.
        if (SsoManager.LastErrorCode == VQAccountErrorCodes.KESTRO_ACCOUNT_LOGIN_UNKNOWN_OR_WRONG_CREDENTIALS)
        {
            passwordInput.Clear();
            passwordInput.Focus();
            loginErrorMessage.Enabled = true;
            CheckButtonState();
        }
        else new OpenDialogAction(WithWayOut(AccountTexts.Failure(errorTitleKey, errorTextKey), methodKey), PopupType.Automatic).Execute();
    }

    /// <summary>Some refusals can be helped.</summary>
    DialogScreenProperties WithWayOut(DialogScreenProperties dialog, string methodKey)
    {
        // The key is empty for mail logins and for a failed resend, and is then not looked up.
        string method = methodKey == "" ? "" : LocaProvider.Localize(methodKey);
        // Codes without a case keep the dialog just as AccountTexts.Failure built it.
        switch (SsoManager.LastErrorCode)
        {
            case VQAccountErrorCodes.KESTRO_ACCOUNT_NOT_ACTIVE:
                // OK now sends the mail again, so the cancel button takes over the plain "ok" and
                // has no action of its own.
                dialog.OkTextID = "resend";
                dialog.OKAction = OnResendMailClicked;
                dialog.CancelTextID = "ok";
                dialog.ForceShowCancelButton = true;
                break;
            case VQAccountErrorCodes.KESTRO_ACCOUNT_BLOCKED_TEMPORARY:
                dialog.ContentTextID = "vqa_locked_until_text";
                // The lock's end is a Unix timestamp and is turned into the player's local time
                // before it is shown.
                dialog.ContentTextValues = [TimeLocaHelper.LocalizeWorkTime(UnixTimestamp.ToDateTime(Account.AccountLockedUntil).ToLocalTime())];
                dialog.OkTextID = "legal_support";
                dialog.OKAction = OnSupportClicked;
                dialog.CancelTextID = "ok";
                dialog.ForceShowCancelButton = true;
                break;
            case VQAccountErrorCodes.KESTRO_ACCOUNT_SSO_UNKNOWN:
                // The second value stays empty here; the next case fills it with a paragraph about
                // the characters that were found.
                dialog.ContentTextValues = [method, ""];
                dialog.OkTextID = "to_registration";
                dialog.OKAction = OnToRegistrationClicked;
                break;
            case VQAccountErrorCodes.KESTRO_ACCOUNT_SSO_UNKNOWN_BUT_SSOCHARS_EXISTS:
                dialog.ContentTextValues = [method, AccountTexts.Paragraph + LocaProvider.Localize("has_sso_characters", method)];
                dialog.OkTextID = "reg_import";
                dialog.OKAction = OnImportClicked;
                dialog.CancelTextID = "to_registration";
                dialog.CancelAction = OnToRegistrationClicked;
                break;
        }
        return dialog;
    }

    /// <summary>
    /// A failure goes through OnFailure again, which chooses by the current LastErrorCode. If that
    /// still says the account is not active, the player gets the same offer to resend.
    /// </summary>
    void OnResendMailClicked() =>
        VQAccountRequest.ResendAuthenticationMail(accountNameInput.Text, () => OpenRegistration(showMailValidation: true), () => OnFailure("", "", ""));

    void OnToRegistrationClicked() => OpenRegistration(showMailValidation: false);

    void OnSupportClicked() => SupportDeskManager.OpenSupport(GameModel);

    void OnImportClicked() => new SsoImportAccountsAction(importSilently: false, connectedMethodsOnly: false, CurrentSSOMethod).Execute();

    void OpenRegistration(bool showMailValidation)
    {
        // The resend's answer may come after the player has left, and must not open the
        // registration then.
        if (Visible)
            new OpenDialogAction<VQAccountRegistrationScreenProperties>(ScreenType.VQAccountRegistration,
                new() { ShowMailValidationUI = showMailValidation }).Execute();
    }
}
