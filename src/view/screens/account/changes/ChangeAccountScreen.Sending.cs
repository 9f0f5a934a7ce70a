/*
 * Sends the filled form and tells how it went. Submit covers the screen, reads the inputs and
 * picks the request by mode: account changes report to OnChanged or OnAccountChangeFailure, while
 * a character's changes go to its world and pass through WhenWorldAnswers. Each of these paths
 * calls uncover first. The player may have opened another form in the meantime, so the results
 * work with the properties that were sent, and Tell lets an interrupted form come back with its
 * inputs.
 */
using static KestroGames.Varnquist.View.Screens.ChangeAccountMode;

namespace KestroGames.Varnquist.View.Screens;

partial class ChangeAccountScreen
{
    /// <summary>Takes away the cover over the last wait.</summary>
    Action uncover = () => { };

    public void OnSubmitClicked()
    {
        Input.Selected = null;
        // OnReturn comes here without a click, so the state of the button has to be checked again.
        if (!submitButtons.Active.Interactable) return;
        errorMessageText.Active = false;
        Send(submitButtons.Active, Submit);
    }

    void Submit()
    {
        uncover = LoadingScreen.Cover();
        // Kept for the answer, as the screen may hold other properties by then.
        var asked = Properties;
        string mail = mailInput.Trimmed;
        string mailRepeat = mailRepeatInput.Trimmed;
        string oldPassword = oldPasswordInput.Trimmed;
        string password = passwordInput.Trimmed;
        string passwordRepeat = passwordRepeatInput.Trimmed;
        // The second mail field is the new address in ChangeMailCharacter too, where the first one
        // holds the old.
        Action done = () => OnChanged(asked, mailRepeat);
        Action failed = OnAccountChangeFailure;
        // Method! can't be null here, because IsFilledIn keeps the button off without a method in
        // both sign-on modes. It does the same for None, so that default is left with the two
        // invoice modes of a character.
        switch (Mode)
        {
            case ChangeMailCharacter: ChangeCharacterMail(mail, mailRepeat, password, done); break;
            // Only the repetition is handed on; IsRepeated has made sure that it equals the new
            // password.
            case ChangePasswordCharacter: ChangeCharacterPassword(oldPassword, passwordRepeat, done); break;
            case ChangeMailAccount: VQAccountRequest.ChangeMail(mail, mailRepeat, password, done, failed); break;
            case ChangePasswordAccount: VQAccountRequest.ChangePassword(oldPassword, password, passwordRepeat, done, failed); break;
            case AddMailAccount: VQAccountRequest.ConnectMail(mail, mailRepeat, password, passwordRepeat, done, failed); break;
            case RemoveSSOAccount: VQAccountRequest.RemoveSSO(password, Method!, done, failed); break;
            case AddSSOAccount: Get<BrowserReturn>()!.Prepare(Method!, new SsoAddMethodVQAccountAction(Method!, done, failed).Execute, failed); break;
            case ChangeInvoiceMailVQA or AddInvoiceMailVQA: VQAccountRequest.ChangeInvoiceMail(mail, mailRepeat, done, failed); break;
            default: new AccountSetMailInvoiceRequest(mail, mailRepeat) { Ended = WhenWorldAnswers(done) }.Execute(); break;
        }
    }

    // ---- what the character's world is asked

    /// <summary>An address that was never confirmed need not be named.</summary>
    void ChangeCharacterMail(string oldMail, string newMail, string password, Action done)
    {
        string name = Properties.PlayerName;
        string named = GameModel.Server.EmailValid == EmailValidationState.Validated ? oldMail : "";
        // The function may be called several times, since the action tries again with another hash
        // or login count. It therefore builds a new request from what it is given.
        new ChangeCharacterCredentialsAction(name, Properties.Server, password,
            (hash, count) => new AccountMailChangeRequest(named, newMail, name, hash, count), WhenWorldAnswers(done)).Execute();
    }

    void ChangeCharacterPassword(string oldPassword, string newPassword, Action done)
    {
        string name = Properties.PlayerName;
        string world = Properties.Server;
        new ChangeCharacterCredentialsAction(name, world, oldPassword,
            (hash, count) => new AccountPasswordChangeRequest(name, hash, count, RequestHelper.HashPasswordSaltOnly(newPassword)), WhenWorldAnswers(() =>
            {
                // Runs only after the world has agreed. Stored earlier, a refused password would
                // replace the one that still works.
                PlayerPrefHandling.Local.SetPlayerPassword(name, world, PasswordEncryption.EncodePW(newPassword), savePrefs: true);
                done();
            })).Execute();
    }

    /// <summary>A refusal is told by the common error dialog. Another form, which the player has opened since, comes back after it.</summary>
    Action<Response?> WhenWorldAnswers(Action done) => response =>
    {
        uncover();
        // Without an answer, or with no other change form open, the properties are kept in
        // refused, so that opening the dialog with them again spares the inputs.
        if (response is { Success: true }) done();
        else if (response == null || screenManager.CurrentDialog is not ChangeAccountScreen covered || covered == this) refused = Properties;
        else
        {
            // Taken before the error is told, since Reopening copies the inputs at the moment it
            // is called.
            var reopen = covered.Reopening();
            GameEntry.Tell(response);
            // Both ways out of the error dialog lead back to the form, but only if its OK button
            // has no action yet.
            if (screenManager.CurrentDialog is DialogScreen { Properties: { OKAction: null } told }) told.OKAction = told.CloseAction = reopen;
        }
    };

    // ---- results

    void OnChanged(ChangeAccountScreenProperties asked, string newMail)
    {
        uncover();
        string method = LocaProvider.Localize(VQAccountLocaHelper.MethodName(asked.Method));
        (string Title, string Text, string[] Values) told = asked.Mode switch
        {
            ChangeMailCharacter => ("account_email_change_success_title", "account_email_change_success_text", [AccountTexts.Stress(newMail)]),
            ChangePasswordCharacter => ("account_password_change_success_title", "account_password_change_success_text", []),
            ChangeMailAccount => ("vqa_mail_change_title", "vqa_mail_change_text", [AccountTexts.Stress(Account.Mail), AccountTexts.Stress(newMail)]),
            ChangePasswordAccount => ("account_password_change_success_title", "vqa_password_change_success_text", []),
            AddMailAccount => ("validation_resend_popup_title", "vqa_validate_mail_reminder", []),
            RemoveSSOAccount => ("vqa_remove_sso_success_title", "vqa_remove_sso_success_text", [method]),
            AddSSOAccount => ("vqa_add_sso_success_title", "vqa_add_sso_success_text", [method]),
            _ => ("invoice_mail_success_title", "invoice_mail_success_text", []),
        };
        // After a success this form has no reason to return, so null is passed if it is the
        // current dialog. Any other dialog on top is handed to Tell.
        Tell(new()
        {
            TitelTextID = told.Title,
            TitelTextValues = told.Values,
            ContentTextID = told.Text,
            ContentTextValues = told.Values,
            OKAction = asked.FollowUpAction,
        }, screenManager.CurrentDialog == this ? null : screenManager.CurrentDialog);
        ResetScreen();
    }

    void OnAccountChangeFailure()
    {
        uncover();
        // A wrong password keeps the form open with all other inputs. Only the field with the
        // refused password is emptied, which is the old one in ChangePasswordAccount and the plain
        // one elsewhere, and the button goes off until it is filled again.
        if (Visible && SsoManager.LastErrorCode == VQAccountErrorCodes.KESTRO_ACCOUNT_PASSWORD_WRONG)
        {
            (Mode == ChangePasswordAccount ? oldPasswordInput : passwordInput).Clear();
            errorMessageText.Active = true;
            CheckButtonState();
            return;
        }
        // Unlike after a success, this form itself may be the covered one, and then it comes back
        // with what was typed.
        Tell(Mode == AddSSOAccount ? AccountTexts.Failure("connection_error", SsoManager.CancelledTextID(Method!)) : AccountTexts.Failure(),
            screenManager.CurrentDialog);
    }

    /// <param name="covered">Such a form comes back as it was, once the player has read the result. He may have opened another one meanwhile.</param>
    static void Tell(DialogScreenProperties result, AScreen? covered)
    {
        // OK and close get the same action, so the form returns whichever way the player leaves
        // the result.
        if (covered is ChangeAccountScreen form) result.OKAction = result.CloseAction = form.Reopening();
        new OpenDialogAction(result, PopupType.Automatic).Execute();
    }

    /// <summary>Brings the form back with what stands in it now.</summary>
    Action Reopening() => new ChangeAccountCommand(Properties with { PreviousInputs = [.. Fields.Select(input => input.Text)] }).Execute;
}
