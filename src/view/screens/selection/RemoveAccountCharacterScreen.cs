/*
 * Deletes a character of the signed-in account, in steps that the base class shows and this class
 * directs. The checkbox leads on from the first view. Whoever signed in by mail then gives mail
 * and password, others go straight to the phrase. With the phrase confirmed, the password or a
 * fresh browser sign-in serves as proof, and Delete sends the request. OnDeleted brings the stored
 * data into line, while OnRemoveFailure leads back to the view where the mistake can be mended.
 */
using System.Text;

namespace KestroGames.Varnquist.View.Screens;

/// <summary>Asks the account service to delete a character. Who signed in through another service proves himself there.</summary>
public sealed class RemoveAccountCharacterScreen : RemoveCharacterScreen
{
    public override ScreenType Type => ScreenType.RemoveAccountCharacterDialog;
    protected override string RecoveryLink => "vqapasswordrecovery";

    static VQAccount Account => SsoManager.CurrentVQAccount;
    static bool ChecksForPassword => Account.LoggedInWith == SsoAuthenticationMethods.Mail;

    /// <summary>
    /// Without an OK action the button stays disabled. Ticking the checkbox is what leads to the
    /// next view.
    /// </summary>
    protected override void ShowInitialScreen() => Show("remove_character_permanent_title",
        About("remove_character_permanent_text") + Paragraph + LocaProvider.Localize("character_delete_permanent").MakeRed(), null, Views.Checkbox);

    protected override void ShowMailScreen()
    {
        if (ChecksForPassword) base.ShowMailScreen();
        else ShowConfirmDeleteScreen();
    }

    protected override void OnOwnerNamed() => ShowConfirmDeleteScreen();

    protected override void OnDeletionConfirmed()
    {
        // Mail and password were typed in the view before. Show clears the phrase but not these
        // two, so they can still be read here.
        if (ChecksForPassword) Delete("credentials", RequestHelper.HashPassword(Password, 0, Encoding.UTF8), Mail);
        else if (SsoManager.GetMethod(Account.LoggedInWith) is { } method)
        {
            // Taken before the browser opens, and asked when the sign-in comes back. By then the
            // player may have turned away, and nothing must be deleted.
            var isWanted = OpeningRequests.WatchWish();
            Get<BrowserReturn>()!.Prepare(method, () => method.Login(() =>
            {
                if (isWanted()) Delete(VQAccountCredentials.MethodName(method.MethodType), method.VQAccountToken, "");
            }, () => OnSignInFailed(method), forceLogin: true), () => OnSignInFailed(method));
        }
    }

    void OnSignInFailed(ASsoMethod method) =>
        new OpenDialogAction(new() { TitelTextID = "connection_error", ContentTextID = SsoManager.CancelledTextID(method) }, PopupType.Automatic).Execute();

    /// <summary>Until the account service is asked to delete him nothing lies over the dialog, and leaving it or going back saves him.</summary>
    void Delete(string verifierType, string credentials, string mail)
    {
        // The status check takes time, so both the opening and the phrase are tested again in its
        // callback, just before the request that cannot be taken back.
        var isStillOpen = WatchOpening();
        new VQAccountCheckStatusAction(fullAccountCheck: false, () =>
        {
            if (!isStillOpen() || !IsConfirmed) return;
            // Put in front of both callbacks, so that the cover is lifted first, whether the
            // deletion succeeds or fails.
            var uncover = LoadingScreen.Cover();
            new VQAccountCharacterDeleteAction(Character.VQAccountCharacterID, verifierType, credentials, mail,
                uncover + OnDeleted, uncover + OnRemoveFailure).Execute();
        }, null).Execute();
    }

    /// <summary>One who has come far is only marked, and leaves some days later.</summary>
    void OnDeleted()
    {
        string id = Character.VQAccountCharacterID;
        if (PlayerPrefHandling.VQAccount.TryGetData(id, out var data))
        {
            // Still in the account's list means that he is marked, so his date of deletion is kept
            // with the local data. Otherwise his profile is removed here and the list is fetched
            // anew.
            if (Account.Characters.GetCharacterByID(id) is { } entry) data.CharacterDeleteAt = entry.delete_at;
            else
            {
                PlayerPrefHandling.VQAccount.DeleteProfile(id, save: true);
                VQAccountRequest.CharacterList(null, null);
            }
        }
        OnRemoveSuccess();
    }

    void OnRemoveFailure()
    {
        if (!Visible) return;
        // A wrong password keeps the mail that was typed, a wrong mail clears both. Other errors
        // open a dialog.
        switch (SsoManager.LastErrorCode)
        {
            case VQAccountErrorCodes.KESTRO_ACCOUNT_PASSWORD_WRONG: AskAgain("error_wrong_pass_title", forMail: false); break;
            case VQAccountErrorCodes.KESTRO_ACCOUNT_EMAIL_WRONG: AskAgain("error_vqa_wrong_mail", forMail: true); break;
            default:
                // Shows the phrase view afresh with an empty field, so the phrase has to be typed
                // again before another try.
                if (ChecksForPassword) ShowConfirmDeleteScreen();
                new OpenVQAccountErrorDialog(SsoManager.LastErrorCode, null).Execute();
                break;
        }
    }
}
