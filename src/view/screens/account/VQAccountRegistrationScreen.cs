/*
 * Leads the player from an empty form to a new account, showing one of three views at a time: the
 * form, the notice to confirm the mail, or the success of a sign-on method. The name is judged on
 * its own, locally first and then by a request, and isNameValid carries the verdict to the submit
 * button. Submitting goes by mail or through a sign-on method, and both ways end in Celebrate or
 * OnFailure. As answers may come after the player has left, the handlers check Visible before they
 * touch the views.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Creates an account, and tells what comes next. Refusals stand in a box of its own, so that the form keeps what was typed.</summary>
public sealed class VQAccountRegistrationScreen : ASignOnScreen<VQAccountRegistrationScreenProperties>
{
    [Bound] SceneObject darkBackground = null!;
    [Bound] Registrar registrar = null!;
    [Bound] SceneObject accountCreationUI = null!;
    [Bound] SceneObject emailValidationUI = null!;
    [Bound] SceneObject ssoSuccessUI = null!;
    [Bound] FormInput accountNameInput = null!;
    [Bound] ToolTip accountNameTooltip = null!;
    [Bound] FormInput mailInput = null!;
    [Bound] FormInput mailRepeatInput = null!;
    [Bound] ToolTip mailInputTooltip = null!;
    [Bound] FormInput passwordInput = null!;
    [Bound] FormInput passwordRepeatInput = null!;
    [Bound] ToolTip passwordInputTooltip = null!;
    [Bound] KestroText toLoginText = null!;
    [Bound] KestroText supportText = null!;
    [Bound] SceneObject dialog = null!;
    [Bound] LocaText dialogTitle = null!;
    [Bound] LocaText dialogText = null!;

    /// <summary>
    /// True only after JudgeName got an empty error for the text now in the field. Each change of
    /// the name takes it back, so the button stays off until the name is judged again.
    /// </summary>
    bool isNameValid;

    public override ScreenType Type => ScreenType.VQAccountRegistration;

    protected override ReturnKey ReturnKey => ReturnKey.EndsForm;
    /// <summary>
    /// With a sign-on method chosen, mail and password don't count, but the name still does.
    /// </summary>
    protected override bool IsFilledIn => isNameValid && (CurrentSSOMethod != null || (Mails.IsValid && Passwords.IsValid));

    /// <summary>
    /// Created on first use and kept, so that Watch hooks up the inputs only once.
    /// </summary>
    RepeatedInput Mails => field ??= new RepeatedInput(mailInput, mailRepeatInput, mailInputTooltip, isPassword: false).Watch(CheckButtonState);
    RepeatedInput Passwords => field ??= new RepeatedInput(passwordInput, passwordRepeatInput, passwordInputTooltip, isPassword: true).Watch(CheckButtonState);

    /// <summary>Escape closes the box first.</summary>
    public override void RegisterEvents()
    {
        // Adding and removing name the same method of the same screen, so the two delegates are
        // equal and Remove finds the entry.
        CloseCurrentScreenAction.Overlays.Add(TryCloseErrorDialog);
        OnHiding(() => CloseCurrentScreenAction.Overlays.Remove(TryCloseErrorDialog));
    }

    public override void OnOpenScreen()
    {
        base.OnOpenScreen();
        OnLocalize();
        // Clears what an earlier visit left. It has to come before CheckButtonState, which judges
        // the emptied fields.
        OnCloseScreen();
        CheckButtonState();
        var login = screenManager.GetScreen<VQAccountLoginScreen>(ScreenType.VQAccountLogin);
        login?.HideUI();
        // The dark background is needed only where no login screen exists, whose UI would
        // otherwise have been hidden just above.
        darkBackground.Active = login == null;
        Show(Properties.ShowMailValidationUI ? emailValidationUI : accountCreationUI);
    }

    public override void OnLocalize() => (toLoginText.Text, supportText.Text) = (AccountTexts.LoginLink, AccountTexts.Link("login_helpshift", "vqa_help"));

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        accountNameInput.Focus();
    }

    public override void OnCloseScreen()
    {
        accountNameInput.Clear();
        Mails.Clear();
        Passwords.Clear();
        isNameValid = accountNameTooltip.ForceShow = dialog.Active = false;
    }

    // ---- the name

    public void OnNameInputChanged(string text)
    {
        isNameValid = false;
        CheckButtonState();
    }

    public void OnNameInputEnd(string text)
    {
        accountNameInput.Trim();
        string name = accountNameInput.Text;
        // The cheap checks come first: an empty name only loses its hint, and one that fails the
        // local check is refused without a request. A name already found valid is not asked about
        // again, only marked. Any failure of the request leaves the name invalid, but the hint
        // tells a taken name from one that could not be checked.
        if (name == "") accountNameTooltip.ForceShow = false;
        else if (!VQAccountHelper.CheckNameInput(name, out string? error)) JudgeName(name, error);
        else if (!isNameValid) VQAccountRequest.IsNameAvailable(name, () => JudgeName(name, ""), () => JudgeName(name, LocaProvider.Localize(
            SsoManager.LastErrorCode == VQAccountErrorCodes.KESTRO_ACCOUNT_EXISTS ? "error_account_name_not_available" : "error_account_name_unchecked")));
        else accountNameInput.Mark(true);
    }

    /// <summary>An answer counts only for the name that was asked about.</summary>
    void JudgeName(string name, string error)
    {
        // If "Anna" was asked about and the field now says "Annabel", the answer for "Anna" is
        // dropped.
        if (!Visible || name != accountNameInput.Text) return;
        isNameValid = error == "";
        accountNameInput.Mark(isNameValid);
        VQAccountHelper.ShowHint(accountNameTooltip, error);
        CheckButtonState();
    }

    // ---- creating

    protected override void SubmitMail()
    {
        // Celebrate and OnFailure both end this loading state, so each outcome has to reach one of
        // them.
        EventBus.Instance.OnIsLoading(true, "");
        VQAccountRequest.SignUpWithMail(accountNameInput.Text, mailInput.Text, mailRepeatInput.Text, passwordInput.Text, passwordRepeatInput.Text,
            LocaProvider.CurrentLanguage ?? "", () => Celebrate(emailValidationUI), () => OnFailure("", "", ""));
    }

    /// <summary>
    /// Two steps in a row: the account is connected to the method first, and only then is the login
    /// tried. A failure in either ends in OnFailure.
    /// </summary>
    protected override void Submit(ASsoMethod method) => new SsoConnectVQAccountAction(method, accountNameInput.Text,
        () => new VQAccountLoginAction(method, stayLoggedIn: false, () => Celebrate(ssoSuccessUI), OnFailure).Execute(), OnFailure).Execute();

    protected override void OnFailure(string methodKey, string errorTitleKey, string errorTextKey)
    {
        // Stands before the check of Visible, or the loading state would outlast a screen that was
        // left early.
        EventBus.Instance.OnIsLoading(false, "");
        if (!Visible) return;
        var failure = AccountTexts.Failure(errorTitleKey, errorTextKey);
        dialogTitle.TextID = failure.TitelTextID;
        dialogText.Values = [failure.ContentTextValues];
        dialogText.TextID = failure.ContentTextID;
        dialog.Active = true;
    }

    void Celebrate(SceneObject view)
    {
        EventBus.Instance.OnIsLoading(false, "");
        if (!Visible) return;
        Show(view);
        registrar.Stamp();
    }

    void Show(SceneObject view)
    {
        foreach (var other in (SceneObject[])[accountCreationUI, emailValidationUI, ssoSuccessUI]) other.Active = other == view;
    }

    // ---- leaving

    protected override void OnReturn()
    {
        // One press does one thing: an open error box is closed and nothing is sent. Without a box
        // the form is submitted, and the other two views are closed.
        if (TryCloseErrorDialog()) return;
        if (accountCreationUI.Active) OnSubmitClicked();
        else OnCloseClicked();
    }

    public void CloseErrorDialog() => dialog.Active = false;

    bool TryCloseErrorDialog()
    {
        // Read before closing, as the result tells the caller whether there was a box to close.
        bool wasShown = dialog.Active;
        CloseErrorDialog();
        return wasShown;
    }

    public void OnToLoginButton()
    {
        OnCloseClicked();
        // Closing may already have brought the login screen back, which is then not opened a
        // second time.
        if (screenManager.CurrentScreenType != ScreenType.VQAccountLogin) AccountStatusBar.OpenLogin(!GameModel.IsLoggedIntoCharacter());
    }

    public void OnToCharacterSelection()
    {
        OnCloseClicked();
        if (GameModel.IsLoggedIntoCharacter()) new LogoutCommand("playerSelect:vqAccountLogin").Execute();
        new OpenPlayerSelectAction(userTriggered: true).Execute();
    }
}
