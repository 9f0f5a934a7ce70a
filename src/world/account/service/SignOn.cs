/*
 * Lets an account be reached through another service. The client calls Begin, opens the page it is
 * sent to and fetches the token by Check; SignUp, LogIn and Add then have that token checked by
 * Prove. Connect ties the service to the account in two places, the roster entry that LogIn looks
 * up and the account's Services, and Remove clears both. A service with a kit skips the page and
 * gets its token from GiveKitToken.
 */
namespace KestroGames.PracticeWorld;

/// <summary>Signing up and in by another service instead of a password.</summary>
static class SignOn
{
    [Path("json/sso/*")]
    static object Begin(AccountCall call)
    {
        string id = call.Realm.OtherServices.Begin(call.Piece(2));
        return new { id, redirect = $"https://{BuildSettings.AccountHost}/signon/{id}" };
    }

    [Path("signon/*")]
    static object ShowPage(AccountCall call)
    {
        // Confirm makes the token on the first visit and keeps it on later ones, so reloading the
        // page changes nothing.
        call.Refuse(!call.Realm.OtherServices.Confirm(call.Piece(1)), VQAccountErrorCodes.SSO_TOKEN_INVALID);
        return WebPage.Write("signon_en")!;
    }

    [Path("json/sso/*/check/*")]
    static object Check(AccountCall call)
    {
        string token = call.Realm.OtherServices.TokenOf(call.Piece(4));
        // Also the answer to a client that asks before the page was opened.
        call.Refuse(token == "", VQAccountErrorCodes.SSO_TOKEN_INVALID);
        return new { id_token = token };
    }

    /// <summary>For the practice kits, once the player has agreed.</summary>
    [Path("kit/*")]
    static object GiveKitToken(AccountCall call)
    {
        string service = call.Piece(1);
        if (service == OtherServices.GameServices) Heirlooms.Place(call.Realm);
        return call.Realm.OtherServices.KitToken(service);
    }

    [Path("json/signup/sso/*")]
    static object SignUp(AccountCall call)
    {
        string service = Prove(call);
        string name = call.Field("username");
        SignIn.CheckName(call, name);
        var account = SignIn.Create(call, name, call.Field("language"));
        // If the service already belongs to an account, the refusal also undoes the account just
        // created.
        Connect(call, account, service);
        return new { account = new { uuid = account.ID, username = name, confirmed = true } };
    }

    [Path("json/login/sso/*")]
    static object LogIn(AccountCall call)
    {
        string service = Prove(call);
        if (call.Find(KeyOf(service)) is { } account) return SignIn.Session(account);
        throw new AccountError(CharacterSignOn.HeroesOf(call.Realm, service).Any()
            ? VQAccountErrorCodes.KESTRO_ACCOUNT_SSO_UNKNOWN_BUT_SSOCHARS_EXISTS : VQAccountErrorCodes.KESTRO_ACCOUNT_SSO_UNKNOWN);
    }

    [Path("json/client/sso/*")]
    static object Add(AccountCall call)
    {
        Connect(call, call.Me, Prove(call));
        return SignIn.Status(call.Me);
    }

    /// <summary>Not the last way into the account.</summary>
    [Path("json/client/sso/*/remove")]
    static object Remove(AccountCall call)
    {
        var account = call.Me;
        string service = call.Piece(3);
        call.Refuse(!account.Services.Contains(service), VQAccountErrorCodes.KESTRO_ACCOUNT_SSO_UNKNOWN);
        // Without a confirmed address the password does not log in, so the service has to stay,
        // even if the account has a second one.
        call.Refuse(account.Mail == "", VQAccountErrorCodes.KESTRO_ACCOUNT_LOGIN_NO_CREDENTIALS_SET);
        SignIn.Prove(call, account, call.Field("password"));
        account.Services.Remove(service);
        call.Roster.IDs.Remove(KeyOf(service));
        return SignIn.Status(account);
    }

    /// <summary>The owner of an account proves himself by mail and password, or by the service that he signed in with.</summary>
    public static void ProveOwner(AccountCall call, Account account)
    {
        string type = call.Field("verifier_type");
        string value = call.Field("verifier_value");
        // A service tied to the account is proved by its token; any other verifier_type means
        // password and mail.
        if (account.Services.Contains(type))
        {
            call.Refuse(!call.Realm.OtherServices.Knows(type, value), VQAccountErrorCodes.SSO_TOKEN_INVALID);
            return;
        }
        SignIn.Prove(call, account, value);
        // This refusal does not keep changes, so it also undoes the reset of the wrong tries by
        // Prove: a count of 3 stays 3.
        call.Refuse(!call.Field("verifier_email").Equals(account.Mail, StringComparison.OrdinalIgnoreCase), VQAccountErrorCodes.KESTRO_ACCOUNT_EMAIL_WRONG);
    }

    /// <summary>The service that the call's token is from.</summary>
    static string Prove(AccountCall call)
    {
        // The service is the fourth piece in the paths of SignUp, LogIn and Add alike; a new
        // caller needs it there too.
        string service = call.Piece(3);
        call.Refuse(!call.Realm.OtherServices.Knows(service, call.Field("token")), VQAccountErrorCodes.SSO_TOKEN_INVALID);
        return service;
    }

    static void Connect(AccountCall call, Account account, string service)
    {
        // The key names no user, because OtherServices has a single one for each service. A
        // service can therefore belong to one account at a time.
        call.Claim(account, KeyOf(service), VQAccountErrorCodes.KESTRO_ACCOUNT_SSO_EXISTS);
        account.Services.Add(service);
    }

    /// <summary>Stands among names and mails, and is neither.</summary>
    static string KeyOf(string service) => "sso:" + service;
}
