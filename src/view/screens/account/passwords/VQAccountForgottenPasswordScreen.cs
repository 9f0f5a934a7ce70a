/*
 * Sends a request for a new password, for the account or for one character, as
 * Properties.VQAccountPassword says. The account's request ends in ShowSent, which turns the same
 * screen into a confirmation, or in ShowRefusal. The character's request closes the screen on any
 * answer and tells the result in a dialog; only a missing answer leaves it open with an error.
 */
namespace KestroGames.Varnquist.View.Screens;

/// <summary>Asks where the letter with a new password shall go, for the account or for a character.</summary>
public sealed class VQAccountForgottenPasswordScreen : AVQScreen<VQAccountPasswordScreenProperties>
{
    [Bound] LocaText titleText = null!;
    [Bound] KestroText descriptionText = null!;
    [Bound] FormInput mailInput = null!;
    [Bound] KestroText errorMessageText = null!;
    [Bound] KestroButton okButton = null!;

    public override ScreenType Type => ScreenType.VQAccountPasswordForgotten;

    protected override ReturnKey ReturnKey => ReturnKey.EndsForm;

    /// <summary>
    /// There is no separate flag: a hidden mail field means sent. Hiding it for another reason
    /// would make OK close the screen.
    /// </summary>
    bool IsSent => !mailInput.Object.Active;

    public override void OnOpenScreen()
    {
        titleText.TextID = Properties.VQAccountPassword ? "vqa_pw_recovery_title" : "character_pw_recovery_title";
        descriptionText.Text = Properties.VQAccountPassword ? LocaProvider.Localize("vqa_pw_recovery_mail")
            : LocaProvider.Localize("character_pw_recovery_mail", AccountTexts.Stress(Properties.PlayerName), AccountTexts.Stress(Properties.ServerDomain));
        mailInput.Clear();
        // Also takes IsSent back to false, in case the last visit ended with the confirmation.
        mailInput.Object.Active = true;
        okButton.Interactable = errorMessageText.Object.Active = false;
    }

    public override void OnAfterOpenedScreen()
    {
        base.OnAfterOpenedScreen();
        mailInput.Focus();
    }

    public void OnMailInputChanged(string text) => okButton.Interactable = VQAccountHelper.CheckMailInput(mailInput.Trimmed, out _);

    public void OnMailInputEnd(string text) => mailInput.Trim();

    protected override void OnReturn() => OnOkButtonClicked();

    public void OnOkButtonClicked()
    {
        // The return key comes here too, without a click, so the button's state has to be checked
        // again.
        if (!okButton.IsInteractable) return;
        string mail = mailInput.Trimmed;
        errorMessageText.Object.Active = false;
        // After the confirmation the same button closes the screen instead of sending a second
        // letter.
        if (IsSent) OnCloseClicked();
        else if (!Properties.VQAccountPassword) Send(okButton, new AccountPasswordForgetRequest(Properties.PlayerName, mail), OnAccountPasswordForgetResponse);
        else Send(okButton, () => VQAccountRequest.ResetPassword(mail, () => ShowSent(mail), ShowRefusal));
    }

    void ShowSent(string mail)
    {
        descriptionText.Text = LocaProvider.Localize("vqa_pw_recovery_text", AccountTexts.Stress(mail));
        mailInput.Object.Active = false;
    }

    /// <summary>A wrong address has to be changed first; anything else may be tried again.</summary>
    void ShowRefusal()
    {
        var failure = AccountTexts.Failure();
        ShowError(LocaProvider.Localize(failure.ContentTextID, failure.ContentTextValues));
        // After a wrong address the button stays off until OnMailInputChanged finds a valid one
        // typed.
        okButton.Interactable = SsoManager.LastErrorCode != VQAccountErrorCodes.KESTRO_ACCOUNT_EMAIL_WRONG;
    }

    void ShowError(string text) => (errorMessageText.Text, errorMessageText.Object.Active) = (text, true);

    void OnAccountPasswordForgetResponse(Response? response)
    {
        // Null means that no answer came. The screen stays open so that the player can try again.
        if (response == null)
        {
            ShowError(LocaProvider.Localize("error_request_timeout_text"));
            return;
        }
        // The dialog below tells the player about a refusal, so the response is marked as dealt
        // with.
        response.ErrorHandled = true;
        OnCloseClicked();
        // The ID is a stem for two texts: success gives "password_recovery_success_title" and
        // "password_recovery_success_text".
        string id = response.Success ? "password_recovery_success" : "password_recovery_error_mail_is_wrong";
        new OpenDialogAction(new() { TitelTextID = id + "_title", ContentTextID = id + "_text" }, PopupType.Automatic).Execute();
    }
}
