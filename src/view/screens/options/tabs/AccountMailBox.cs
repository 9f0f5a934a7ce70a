/*
 * Shows the mail state of the current account and offers the steps that fit it. Show derives the
 * text and the buttons from MailStatus, and the click handlers read the account afresh through
 * SsoManager. HasConfirmedMail decides whether they treat the address as one to change or one to
 * add.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The account's address, whether it waits for its confirmation, and what can be done about it.</summary>
public sealed class AccountMailBox : Component
{
    [Bound] KestroText mailText = null!;
    [Bound] KestroButton passwordButton = null!;
    [Bound] KestroButton resendButton = null!;
    [Bound] KestroButton mailButton = null!;

    static VQAccount Account => SsoManager.CurrentVQAccount;
    /// <summary>
    /// NotValidatedNewMail counts as confirmed, since the account still has its current address in
    /// Mail while the new one waits in NewMail.
    /// </summary>
    static bool HasConfirmedMail => Account.MailStatus is VQAccountMailStatus.ValidatedMail or VQAccountMailStatus.NotValidatedNewMail;

    public void Show()
    {
        var status = Account.MailStatus;
        string reminder = LocaProvider.Localize("vqa_validate_mail_reminder");
        // With NotValidatedMail the only address shown comes from NewMail, although it bears the
        // label of the current one.
        string[] lines = status switch
        {
            VQAccountMailStatus.ValidatedMail => [Address("current_mail", Account.Mail)],
            VQAccountMailStatus.NotValidatedNewMail =>
                [Warning("vqa_validate_new_mail_reminder"), Address("current_mail", Account.Mail), Address("vqa_new_mail", Account.NewMail), reminder],
            VQAccountMailStatus.NotValidatedMail => [Warning("town_email_validation_link"), Address("current_mail", Account.NewMail), reminder],
            _ => [Warning("vqa_no_mail"), LocaProvider.Localize("vqa_add_mail_text")],
        };
        mailText.Text = string.Join("<br>", lines);
        // A password can be changed only in the status ValidatedMail, so a waiting new address
        // hides that button and offers the resending instead.
        passwordButton.Object.Active = status == VQAccountMailStatus.ValidatedMail;
        resendButton.Object.Active = status is VQAccountMailStatus.NotValidatedMail or VQAccountMailStatus.NotValidatedNewMail;
        // Without any mail the button appears only if the account has at least one used method;
        // with None and a count of 0 all three buttons are hidden.
        mailButton.Object.Active = status != VQAccountMailStatus.None || Account.UsedMethods.Count > 0;
        mailButton.Text!.TextID = status == VQAccountMailStatus.None ? "vqa_add_mail" : "account_change_email_title";

        static string Warning(string textID) => LocaProvider.Localize(textID).MakeRed();
        static string Address(string textID, string mail) => LocaProvider.Localize(textID, RichText.Escape(mail).Bold());
    }

    public void OnPasswordClicked() => new ChangeAccountCommand(new() { Mode = ChangeAccountMode.ChangePasswordAccount }).Execute();

    public void OnMailClicked() =>
        new ChangeAccountCommand(new() { Mode = HasConfirmedMail ? ChangeAccountMode.ChangeMailAccount : ChangeAccountMode.AddMailAccount }).Execute();

    public void OnResendClicked()
    {
        // The resend button shows only while something waits, so true here means
        // NotValidatedNewMail, a change of address, and false means a first address still to be
        // connected.
        if (HasConfirmedMail) VQAccountRequest.ResendAuthMailChangeMail(OnResent, OnFailed);
        else VQAccountRequest.ResendAuthMailConnectMail(OnResent, OnFailed);
    }

    static void OnResent() =>
        new OpenDialogAction(new() { TitelTextID = "vqa_mail_send_title", ContentTextID = "vqa_validate_mail_reminder" }, PopupType.Automatic).Execute();

    static void OnFailed() => new OpenVQAccountErrorDialog(SsoManager.LastErrorCode, null).Execute();
}
