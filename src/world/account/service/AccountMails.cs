/*
 * Writes the letters that confirm an address or a new password, and applies the change when a
 * letter is confirmed. Propose notes an address as WaitingMail and claims it in the roster; Write
 * sends the letter with a callback to Confirm, which turns the waiting address into Mail.
 * ResetPassword works alike: its callback stores the new hash and lifts a lock.
 */
namespace KestroGames.PracticeWorld;

/// <summary>An account's address and its forgotten password. Neither changes before the letter about it is confirmed.</summary>
static class AccountMails
{
    /// <summary>Keeps an address for the account, and writes to it.</summary>
    public static void Propose(AccountCall call, Account account, string mail)
    {
        call.Refuse(IsSame(mail, account.Mail), VQAccountErrorCodes.KESTRO_ACCOUNT_EMAIL_EQUAL);
        // The earlier waiting address gives up its roster entry first, so proposing the same one
        // again does not collide with itself.
        call.Roster.IDs.Remove(account.WaitingMail.ToLowerInvariant());
        call.Claim(account, mail, VQAccountErrorCodes.KESTRO_ACCOUNT_EMAIL_EXISTS);
        account.WaitingMail = mail;
        Write(call, account);
    }

    /// <summary>What the account's owner still has to confirm, by the client's name for it.</summary>
    public static void AddAction(Dictionary<string, object> actions, Account account)
    {
        if (account.WaitingMail != "") actions[account.Mail == "" ? "TACR" : "TANE"] = new { email = account.WaitingMail };
    }

    public static bool IsSame(string mail, string other) => mail.Equals(other, StringComparison.OrdinalIgnoreCase);

    [Path("json/resend-confirmation")]
    static object? ResendFirst(AccountCall call) => Write(call, call.Find(call.Field("username")));

    [Path("json/client/email-change/resend")]
    [Path("json/client/credentials/resend")]
    static object? Resend(AccountCall call) => Write(call, call.Me);

    [Path("json/reset-password")]
    static object? ResetPassword(AccountCall call)
    {
        string mail = call.Field("email");
        var ledger = call.Realm.Ledger;
        string password = PostOffice.InventPassword();
        var account = call.Find(mail);
        // Accounts are found by name too, so the field has to equal the address itself: the
        // confirmed one, or the waiting one while none is confirmed.
        call.Refuse(account == null || !IsSame(mail, account.Mail == "" ? account.WaitingMail : account.Mail), VQAccountErrorCodes.KESTRO_ACCOUNT_EMAIL_WRONG);
        call.Realm.Post.Send(ServiceLetterKind.AccountPassword, mail, account.Name, () =>
        {
            var owner = ledger.Part<Account>(account.ID);
            owner.PasswordHash = RequestHelper.HashPassword(password, 0);
            owner.WrongPasswords = 0;
            owner.LockedUntil = 0;
        }, password);
        return null;
    }

    static object? Write(AccountCall call, Account? account)
    {
        // A null account fails this pattern as well, so ResendFirst can pass on what Find gave it.
        call.Refuse(account is not { WaitingMail.Length: > 0 }, VQAccountErrorCodes.ACTION_CODE_NOTHING_TO_DO);
        string id = account.ID;
        string mail = account.WaitingMail;
        call.Realm.Post.Send(account.Mail == "" ? ServiceLetterKind.Welcome : ServiceLetterKind.NewMail, mail, account.Name, () => Confirm(call, id, mail));
        return null;
    }

    static void Confirm(AccountCall call, string accountID, string mail)
    {
        var account = call.Realm.Ledger.Part<Account>(accountID);
        // After proposing A and then B, the letter for A arrives here while B waits and is
        // refused. So is a second confirmation, since nothing waits any more.
        call.Refuse(account.WaitingMail != mail, VQAccountErrorCodes.ACTION_CODE_NOTHING_TO_DO);
        // The old address leaves the roster; the new one has been claimed since Propose.
        call.Roster.IDs.Remove(account.Mail.ToLowerInvariant());
        account.Mail = mail;
        account.WaitingMail = "";
    }
}
