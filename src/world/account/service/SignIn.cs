/*
 * Signs accounts up, in and out by name and password, and builds the account data that the client
 * gets. SignUp creates the account and has AccountMails write to the address; LogIn refuses until
 * that address is confirmed, then Session gets a pair of tokens, which Refresh renews later.
 * SignOn shares Prove, CheckName, Create, Session and Status. What these methods change in the
 * ledger lasts only once AccountService commits it.
 */
using System.Net.Mail;

namespace KestroGames.PracticeWorld;

/// <summary>Signing up, in and out.</summary>
static class SignIn
{
    const int TriesBeforeLock = 5, LockTime = 10 * Balance.Minute;

    [Path("json/check/username")]
    static object? CheckName(AccountCall call)
    {
        CheckName(call, call.Field("username"));
        return null;
    }

    [Path("json/signup")]
    static object SignUp(AccountCall call)
    {
        string name = call.Field("username");
        string mail = call.Field("email");
        string password = call.Field("password");
        call.Refuse(!IsMail(mail) || mail != call.Field("email_repeat"), VQAccountErrorCodes.KESTRO_ACCOUNT_EMAIL_WRONG);
        call.Refuse(password == "" || password != call.Field("password_repeat"), VQAccountErrorCodes.KESTRO_ACCOUNT_PASSWORD_WRONG);
        // Whoever signs up again, because the answer got lost, only gets another letter.
        if (call.Find(name) is not { Mail: "" } account || account.WaitingMail != mail || account.PasswordHash != password)
        {
            // Also reached for a taken name with another password or address. CheckName refuses
            // there, so an existing account is not overwritten.
            CheckName(call, name);
            account = Create(call, name, call.Field("language"));
            account.PasswordHash = password;
        }
        AccountMails.Propose(call, account, mail);
        return new { account = new { uuid = account.ID, username = name, email = mail, confirmed = account.Mail != "" } };
    }

    [Path("json/login")]
    static object LogIn(AccountCall call)
    {
        var account = call.Find(call.Field("username"));
        call.Refuse(account == null, VQAccountErrorCodes.KESTRO_ACCOUNT_LOGIN_UNKNOWN_OR_WRONG_CREDENTIALS);
        // The same code as for an unknown name, so until the lock the answer does not tell which
        // of the two was wrong.
        Prove(call, account, call.Field("password"), VQAccountErrorCodes.KESTRO_ACCOUNT_LOGIN_UNKNOWN_OR_WRONG_CREDENTIALS);
        call.Refuse(account.Mail == "", VQAccountErrorCodes.KESTRO_ACCOUNT_NOT_ACTIVE);
        return Session(account);
    }

    [Path("json/oauth/v2/authorize")]
    static object Refresh(AccountCall call)
    {
        string token = call.Field("refresh_token");
        // A token is the account's id, a dot and random digits. The part before the dot finds the
        // account; the whole must still be among its refresh tokens.
        var account = call.Realm.Ledger.Find<Account>(Account.OwnerOf(token));
        call.Refuse(account == null || !Account.Holds(account.RefreshTokens, token), VQAccountErrorCodes.SSO_TOKEN_INVALID);
        return Session(account, token);
    }

    [Path("json/client/status")]
    static object Status(AccountCall call) => Status(call.Me);

    [Path("login-status")]
    static object? LoginStatus(AccountCall call)
    {
        _ = call.Me;
        return null;
    }

    [Path("json/client/logout")]
    static object? LogOut(AccountCall call)
    {
        call.Me.SignOut(call.Token);
        return null;
    }

    [Path("device")]
    static object Device(AccountCall call) => new { device_id = Guid.NewGuid().ToString() };

    public static Account Create(AccountCall call, string name, string language)
    {
        string id = Guid.NewGuid().ToString();
        var account = call.Realm.Ledger.Part<Account>(id);
        // A new part has an empty ID, and the tokens made later begin with it, so it is set here.
        account.ID = id;
        account.Name = name;
        account.Language = language;
        // If the name is refused, AccountService undoes the ledger, and the new account goes with
        // it.
        call.Claim(account, name, VQAccountErrorCodes.KESTRO_ACCOUNT_EXISTS);
        return account;
    }

    /// <summary>Compares a password; after several wrong ones the account is closed for a while.</summary>
    public static void Prove(AccountCall call, Account account, string password, int wrong = VQAccountErrorCodes.KESTRO_ACCOUNT_PASSWORD_WRONG)
    {
        // Comes before the comparison: during the lock even the right password is refused, and
        // further tries are not counted.
        if (account.LockedUntil > call.Realm.Now) throw new AccountError(VQAccountErrorCodes.KESTRO_ACCOUNT_BLOCKED_TEMPORARY, account.LockedUntil);
        // Accounts made through a service have an empty hash, which an empty password must not
        // match.
        if (account.PasswordHash != "" && account.PasswordHash == password)
        {
            account.WrongPasswords = 0;
            return;
        }
        account.WrongPasswords++;
        // Wrong tries 1 to 4 end here; the fifth goes on and locks the account for ten minutes.
        // Keeps has the count stored although the call fails, along with anything else changed
        // before, so prove first and change afterwards.
        if (account.WrongPasswords < TriesBeforeLock) throw new AccountError(wrong) { Keeps = true };
        // The count starts over, so after the lock there are five tries again.
        account.WrongPasswords = 0;
        account.LockedUntil = call.Realm.Now + LockTime;
        throw new AccountError(VQAccountErrorCodes.KESTRO_ACCOUNT_BLOCKED_TEMPORARY, account.LockedUntil) { Keeps = true };
    }

    public static object Status(Account account) =>
        new { account = Record(account), sso = Methods(account), actions = Actions(account), twitch = StreamLink.Record(account) };

    public static object Session(Account account, string renewed = "")
    {
        var (access, refresh) = account.SignIn(renewed);
        var token = new { access_token = access, refresh_token = refresh };
        return new { token, account = Record(account), sso = Methods(account), actions = Actions(account), twitch = StreamLink.Record(account) };
    }

    /// <summary>What the account's owner still has to do.</summary>
    static Dictionary<string, object> Actions(Account account)
    {
        var actions = new Dictionary<string, object>();
        AccountMails.AddAction(actions, account);
        Opinion.AddAction(actions, account);
        return actions;
    }

    static object Record(Account account) =>
        new { uuid = account.ID, username = account.Name, email = account.Mail, email_payment = account.PaymentMail, x_ma = false };

    /// <summary>
    /// Mail is listed as a way in only once it is confirmed, just as LogIn demands.
    /// </summary>
    static string[] Methods(Account account) => account.Mail == "" ? [.. account.Services] : [.. account.Services, "mail"];

    public static void CheckName(AccountCall call, string name)
    {
        call.Refuse(!Names.IsAllowed(name), VQAccountErrorCodes.KESTRO_ACCOUNT_EXISTS);
        call.Refuse(call.Find(name) != null, VQAccountErrorCodes.KESTRO_ACCOUNT_EXISTS);
    }

    /// <summary>
    /// TryCreate also takes a display name before the address; comparing Address with the whole
    /// text rules that out. The dot rules out hosts such as localhost.
    /// </summary>
    public static bool IsMail(string text) => MailAddress.TryCreate(text, out var address) && address.Host.Contains('.') && address.Address == text;
}
