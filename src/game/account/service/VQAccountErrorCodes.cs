/*
 * Names the numbers that SsoManager.LastErrorCode can hold after a failed call. The negative ones
 * are set by the client itself, the others are codes that the service puts into its answers.
 * VQAccountParser.OnError also passes on numbers that are not listed here, so code that tells them
 * apart needs a default case.
 */
namespace KestroGames.Varnquist.Sso;

/// <summary>Why a call to the account service failed.</summary>
public static class VQAccountErrorCodes
{
    /// <summary>
    /// Set when the failure text is no JSON and contains "network error". VQAccountRequest.Insist
    /// asks again after it.
    /// </summary>
    public const int CONNECTION_ERROR = -100;

    /// <summary>Also while a call is under way.</summary>
    public const int UNKNOWN = -1;

    public const int KESTRO_ACCOUNT_EXISTS = 1002;
    public const int KESTRO_ACCOUNT_BLOCKED = 1003;
    public const int KESTRO_ACCOUNT_UNKNOWN = 1005;
    public const int KESTRO_ACCOUNT_LOGIN_UNKNOWN_OR_WRONG_CREDENTIALS = 1008;
    public const int KESTRO_ACCOUNT_LOGIN_NO_CREDENTIALS_SET = 1009;
    public const int KESTRO_ACCOUNT_NOT_ACTIVE = 1011;
    /// <summary>
    /// With this code OnError also stores the positive "till" of the answer in AccountLockedUntil.
    /// </summary>
    public const int KESTRO_ACCOUNT_BLOCKED_TEMPORARY = 1012;
    public const int KESTRO_ACCOUNT_SSO_UNKNOWN = 1020;
    public const int KESTRO_ACCOUNT_SSO_EXISTS = 1021;
    public const int KESTRO_ACCOUNT_SSO_UNKNOWN_BUT_SSOCHARS_EXISTS = 1023;
    public const int KESTRO_ACCOUNT_PASSWORD_WRONG = 1040;
    public const int KESTRO_ACCOUNT_EMAIL_WRONG = 1043;
    public const int KESTRO_ACCOUNT_EMAIL_EXISTS = 1061;
    public const int KESTRO_ACCOUNT_EMAIL_EQUAL = 1063;
    public const int KESTRO_ACCOUNT_UUID_NOT_MATCHING = 1065;
    public const int SSO_TOKEN_INVALID = 1102;
    public const int ACTION_CODE_NOTHING_TO_DO = 1310;
    public const int SERVER_UNKNOWN = 1400;
    public const int CHARACTER_UNKNOWN = 1500;
    public const int CHARACTER_CONNECTED_OTHER = 1502;
    public const int CHARACTER_CONNECT_ERROR = 1503;
    public const int CHARACTER_MULTI_ACCOUNTING = 1510;
    public const int CHARACTER_MULTI_ACCOUNTING_ORIGINAL = 1511;
    public const int TOO_MANY_TRIES = 4000;
    public const int BETA_CHARACTER_CREATION_DISABLED = 4013;
    public const int TWITCH_USER_ALREADY_CONNECTED = 5101;
    public const int TWITCH_USER_NOT_CONNECTED = 5102;
}
