using System.Text;

namespace KestroGames.Varnquist.View.Screens;

/// <summary>Deletes the account after a switch, a proof of its owner and a phrase. Return confirms none of them.</summary>
public sealed class VQAccountDeleteAccountScreen : AVQScreen<NullScreenProperties>
{
    const string CharacterDeleteCheck = "DELETE VQ ACCOUNT FOREVER";

    enum Step { Initial, Mail, Confirm }

    [Bound] LocaText titleText = null!;
    [Bound] KestroText infoText = null!;
    [Bound] KestroToggle deleteAccountCheckbox = null!;
    [Bound] SceneObject mailUI = null!;
    [Bound] FormInput mailInput = null!;
    [Bound] FormInput passwordInput = null!;
    [Bound] KestroText forgottenPasswordText = null!;
    [Bound] SceneObject safetyCheck = null!;
    [Bound] FormInput safetyCheckInput = null!;
    [Bound] LocaText errorMessage = null!;
    [Bound] KestroButton okButton = null!;

    Step step;

    /// <summary>The dialog comes back after an error has taken its place.</summary>
    bool isResumed;

    public override ScreenType Type => ScreenType.VQAccountDelete;

    static VQAccount Account => SsoManager.CurrentVQAccount;

    bool IsConfirmed => step == Step.Confirm && safetyCheckInput.Text == CharacterDeleteCheck;

    /// <summary>Who has signed in by mail has no other way to prove himself, whatever waits for a confirmation.</summary>
    static bool CheckForPassword => Account.MailStatus == VQAccountMailStatus.ValidatedMail || SsoManager.GetMethod(Account.LoggedInWith) == null;

    public override void OnOpenScreen()
    {
        // What was given up may still be under way: it locks only the opening that asked for it.
        okButton.Subject = Opening;
        forgottenPasswordText.Text = AccountTexts.AccountPasswordLink;
        if (!isResumed)
        {
            mailInput.Clear();
            passwordInput.Clear();
        }
        Show(isResumed ? Step.Confirm : Step.Initial);
        isResumed = false;
    }

    void Show(Step next, string errorTextID = "")
    {
        step = next;
        titleText.TextID = step == Step.Confirm ? "remove_character_permanent_title" : "vqa_delete_account_title";
        string info = LocaProvider.Localize(step == Step.Mail ? "vqa_delete_credentials" : "vqa_delete_account_text", AccountTexts.AccountName);
        infoText.Text = step == Step.Initial ? info + AccountTexts.Paragraph + LocaProvider.Localize("vqa_delete_permanent").MakeRed() : info;
        deleteAccountCheckbox.Set(false, notify: false);
        deleteAccountCheckbox.Object.Active = step == Step.Initial;
        mailUI.Active = step == Step.Mail;
        safetyCheck.Active = step == Step.Confirm;
        safetyCheckInput.Clear();
        errorMessage.TextID = step == Step.Confirm ? "vqa_delete_permanent" : errorTextID;
        if (step != Step.Initial) (step == Step.Confirm ? safetyCheckInput : mailInput.Text == "" ? mailInput : passwordInput).Focus();
        CheckButton();
    }

    void CheckButton() => okButton.Interactable = step switch
    {
        Step.Mail => MailValidator.IsValidMail(mailInput.Trimmed) && passwordInput.Text != "",
        Step.Confirm => IsConfirmed,
        _ => false,
    };

    // ---- what the player does

    public void OnToggelDeleteAccount(bool isOn)
    {
        if (isOn) Show(CheckForPassword ? Step.Mail : Step.Confirm);
    }

    public void OnInputChanged(string text)
    {
        if (step == Step.Mail) errorMessage.TextID = "";
        CheckButton();
    }

    public void OnMailInputEnd(string text) => mailInput.Mark(MailValidator.IsValidMail(mailInput.Trimmed));

    public void OnCancelClicked()
    {
        if (step == Step.Initial)
        {
            OnCloseClicked();
            return;
        }
        Opening++; // What was confirmed before no longer counts.
        OnOpenScreen();
    }

    public void OnOkClicked()
    {
        if (!okButton.Interactable) return;
        if (step == Step.Mail) Show(Step.Confirm);
        else Send(okButton, Delete);
    }

    // ---- deleting

    void Delete()
    {
        if (CheckForPassword) Delete("credentials", RequestHelper.HashPassword(passwordInput.Trimmed, 0, Encoding.UTF8), mailInput.Trimmed);
        else OnDeleteWithToken(SsoManager.GetMethod(Account.LoggedInWith)!);
    }

    void OnDeleteWithToken(ASsoMethod method)
    {
        var isWanted = OpeningRequests.WatchWish();
        Get<BrowserReturn>()!.Prepare(method, () => method.Login(OnProved, OnCalledOff, forceLogin: true), OnCalledOff);

        void OnProved()
        {
            if (isWanted()) Delete(VQAccountCredentials.MethodName(method.MethodType), method.VQAccountToken, "");
        }

        void OnCalledOff() => new OpenDialogAction(new()
        {
            TitelTextID = "connection_error",
            ContentTextID = SsoManager.CancelledTextID(method),
            OKAction = Resume,
        }, PopupType.Automatic).Execute();
    }

    /// <summary>
    /// The check also finds out that an earlier deletion, whose answer got lost, has ended the sign-in. Until it is over nothing lies over the dialog,
    /// and leaving it or going back saves the account.
    /// </summary>
    void Delete(string verifierType, string credentials, string mail)
    {
        var isStillOpen = WatchOpening();
        new VQAccountCheckStatusAction(fullAccountCheck: false, () =>
        {
            if (!isStillOpen() || !IsConfirmed) return;
            var uncover = LoadingScreen.Cover();
            VQAccountRequest.DeleteAccount(verifierType, credentials, mail,
                uncover + (() => OnDeleteSuccess(withMail: mail != "")), uncover + (() => OnDeleteFailure(isStillOpen())));
        }, onFailure: null).Execute();
    }

    /// <summary>A character of the account who is playing is gone with it.</summary>
    void OnDeleteSuccess(bool withMail)
    {
        passwordInput.Clear();
        bool losesCharacter = GameModel.IsLoggedIntoCharacter() && ACharacterPlayerPrefHandling.CurrentCharacterData is { ConnectedToVQAccount: true };
        if (losesCharacter) new LogoutCommand("options:vq-account-delete") { CloseScreens = false }.Execute();
        Account.OnLogoutReceived();
        string id = withMail ? "vqa_delete_confirm_mail" : "vqa_delete_confirm_sso";
        new OpenDialogAction(new()
        {
            TitelTextID = id + "_title",
            ContentTextID = id + "_text",
            CloseAction = losesCharacter ? new OpenPlayerSelectAction(userTriggered: false).Execute : null,
            AlwaysCallCloseAction = true,
        }, PopupType.Automatic).Execute();
    }

    /// <param name="isStillOpen">Whoever has left the dialog is only told.</param>
    void OnDeleteFailure(bool isStillOpen)
    {
        int code = SsoManager.LastErrorCode;
        if (!isStillOpen || code is not (VQAccountErrorCodes.KESTRO_ACCOUNT_PASSWORD_WRONG or VQAccountErrorCodes.KESTRO_ACCOUNT_EMAIL_WRONG))
        {
            new OpenVQAccountErrorDialog(code, isStillOpen ? Resume : null).Execute();
            return;
        }
        bool isMailWrong = code == VQAccountErrorCodes.KESTRO_ACCOUNT_EMAIL_WRONG;
        passwordInput.Clear();
        if (isMailWrong) mailInput.Clear();
        Show(Step.Mail, isMailWrong ? "error_vqa_wrong_mail" : "error_wrong_pass_title");
    }

    void Resume()
    {
        isResumed = true;
        new OpenDialogAction<NullScreenProperties>(Type, Properties, PopupType.Automatic).Execute();
    }
}
