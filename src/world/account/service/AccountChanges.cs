/*
 * Answers the account service's calls that change an account's password, mail or payment mail, or
 * delete it. Each finds its account through call.Me, so it needs a valid access token, and
 * refusals are thrown as AccountError. Changing an existing password or mail also takes the
 * present password. A new mail is handed to AccountMails.Propose, while the payment mail is stored
 * at once.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Passwords, mail addresses and the end of an account.</summary>
static class AccountChanges
{
    [Path("json/client/password-change")]
    static object? ChangePassword(AccountCall call)
    {
        SignIn.Prove(call, call.Me, call.Field("password_old"));
        SetPassword(call, call.Me);
        return null;
    }

    [Path("json/client/email-change")]
    static object ChangeMail(AccountCall call)
    {
        SignIn.Prove(call, call.Me, call.Field("password"));
        AccountMails.Propose(call, call.Me, ReadMail(call));
        return SignIn.Status(call.Me);
    }

    /// <summary>For an account that was made by another service.</summary>
    [Path("json/client/credentials")]
    static object ConnectMail(AccountCall call)
    {
        // An account that has a mail must use ChangePassword and ChangeMail, which ask for the
        // present password.
        call.Refuse(call.Me.Mail != "", VQAccountErrorCodes.ACTION_CODE_NOTHING_TO_DO);
        SetPassword(call, call.Me);
        AccountMails.Propose(call, call.Me, ReadMail(call));
        return SignIn.Status(call.Me);
    }

    [Path("json/client/email-payment")]
    static object ChangeInvoiceMail(AccountCall call)
    {
        call.Me.PaymentMail = ReadMail(call);
        return SignIn.Status(call.Me);
    }

    [Path("json/client/delete")]
    static object? Delete(AccountCall call)
    {
        var account = call.Me;
        SignOn.ProveOwner(call, account);
        // Goes through a copy, so that the account's list may change while its heroes are deleted.
        foreach (var character in account.Characters.ToArray()) call.Realm.Delete(call.Realm.Hero(character.World, character.Hero));
        account.WaitingMail = "";
        // SignedIn looks tokens up in these lists, so emptying them signs out every device.
        account.AccessTokens.Clear();
        account.RefreshTokens.Clear();
        // The roster holds an account under its name as well as its mail, so its entries are
        // sought by id; removing them lets others claim those keys.
        foreach (var (key, id) in call.Roster.IDs.ToArray())
            if (id == account.ID) call.Roster.IDs.Remove(key);
        return null;
    }

    /// <summary>
    /// Stores the password as the client sends it, if it is not empty and equals its repetition. It
    /// proves no former password, which is up to the caller.
    /// </summary>
    static void SetPassword(AccountCall call, Account account)
    {
        call.Refuse(call.Field("password") == "" || call.Field("password") != call.Field("password_repeat"), VQAccountErrorCodes.KESTRO_ACCOUNT_PASSWORD_WRONG);
        account.PasswordHash = call.Field("password");
    }

    /// <summary>
    /// Gives the trimmed mail, or refuses one that is not valid or differs from its repetition,
    /// even in case alone.
    /// </summary>
    static string ReadMail(AccountCall call)
    {
        string mail = call.Field("email");
        call.Refuse(!SignIn.IsMail(mail) || mail != call.Field("email_repeat"), VQAccountErrorCodes.KESTRO_ACCOUNT_EMAIL_WRONG);
        return mail;
    }
}
