/*
 * Turns each public call into one request to the account service. The constructor fixes the whole
 * query string, Send passes it to CustomRequest, and OnAnswer parses the text that comes back. The
 * sign-on method sees each message of the answer first, and what it leaves may be read as a
 * character; the caller's callback comes last. Failures reach that same callback as an error
 * Response. The address is shared and static, so Init has to run before the first call.
 */
using System.Text;

namespace KestroGames.Varnquist.Sso;

/// <summary>
/// A call that ties a character on a world to a sign-on method. It goes to the account service and is answered as a game
/// server answers. The address carries tokens and is never logged.
/// </summary>
public sealed class SsoRequest
{
    /// <summary>
    /// The procedure names serve twice: as the path of the address, and to tell the method's
    /// HandleSsoServerResponse which call is being answered.
    /// </summary>
    public const string ProcedureAccountList = "account/list";
    public const string ProcedureAccountStatus = "account/status";
    public const string ProcedureAccountDisconnect = "account/disconnect";
    public const string ProcedureAccountLogin = "account/login";

    /// <summary>
    /// Printable characters that Encode escapes; control characters and those beyond ASCII are
    /// caught there by their range.
    /// </summary>
    const string Reserved = "@&;:<>=?'/\\!#%+$,{}|^[]`\"";

    static string url = "";

    readonly ASsoMethod method;
    readonly string procedure;
    readonly Action<Response>? onResponse;
    readonly string query;

    SsoRequest(ASsoMethod method, string sessionID, string procedure, Action<Response>? onResponse, string parameters = "")
    {
        this.method = method;
        this.procedure = procedure;
        this.onResponse = onResponse;
        // NormalizedName is set by SsoManager.InitializeNewMethod, so the method must be
        // registered before. The parameters are appended as they are: they must be escaped already
        // and begin with "&".
        query = $"?method={method.NormalizedName}&sessionid={sessionID}&token={Encode(method.Token)}"
            + Optional("authcode", method.AuthorizationCode) + Optional("externalid", method.ExternalID) + parameters;
    }

    public static void Init(string serverUrl) => url = serverUrl;

    /// <summary>Finds the player's characters.</summary>
    public static void GetAccountList(ASsoMethod method, string sessionID, Action<Response>? onResponse, bool isBeta) =>
        new SsoRequest(method, sessionID, ProcedureAccountList, onResponse, isBeta ? "&isbeta=true" : "").Send();

    public static void CheckAccount(ASsoMethod method, string sessionID, Action<Response>? onResponse, int serverID, string accountName, int playerID) =>
        new SsoRequest(method, sessionID, ProcedureAccountStatus, onResponse, Character(serverID, accountName, playerID)).Send();

    public static void DisconnectAccount(ASsoMethod method, string sessionID, Action<Response>? onResponse, int serverID, string accountName, int playerID) =>
        new SsoRequest(method, sessionID, ProcedureAccountDisconnect, onResponse, Character(serverID, accountName, playerID)).Send();

    /// <param name="oldServerID">The world before a merge; 0 for none.</param>
    public static void Login(ASsoMethod method, string sessionID, Action<Response>? onResponse, int serverID,
        string accountName, int playerID, int oldServerID) =>
        new SsoRequest(method, sessionID, ProcedureAccountLogin, onResponse,
            Character(serverID, accountName, playerID) + (oldServerID > 0 ? FormattableString.Invariant($"&oldserverid={oldServerID}") : "")).Send();

    /// <summary>Escapes a text as a form does, with the plus signs escaped once more.</summary>
    public static string Encode(string text)
    {
        var result = new StringBuilder();
        // Works on UTF-8 bytes, so "ü" becomes "%c3%bc". A blank becomes "%2B". The percent sign
        // is reserved too, so a text must pass through here only once.
        foreach (byte b in Encoding.UTF8.GetBytes(text))
            if (b == ' ') result.Append("%2B");
            else if (b is < 0x20 or > 0x7E || Reserved.Contains((char)b)) result.Append('%').Append(b.ToString("x2", CultureInfo.InvariantCulture));
            else result.Append((char)b);
        return result.ToString();
    }

    void Send()
    {
        // Without a token nothing is sent, and the callback runs before the public call returns.
        if (method.Token == "")
        {
            Fail($"{method.MethodName} token is null/empty, can't send request (procedure '{procedure}')");
            return;
        }
        new CustomRequest($"SSO[{method.MethodName}]:{procedure}", $"{url}/{procedure}{query}", OnAnswer, (error, _) => Fail(error)) { IsSecret = true }.Send();
    }

    void OnAnswer(string text)
    {
        var response = Response.Parse(text, "");
        // Loops over a copy of the keys, so that a handler may change Messages meanwhile.
        foreach (string name in response.Messages.Keys.ToArray())
        {
            // The order matters: the method's handler runs even when the response reports a
            // failure.
            if (method.HandleSsoServerResponse(response, procedure, name) || !response.Success
                || !name.HasSuffix(SsoAccount.MessageNameSuffix)) continue;
            SsoAccount.Parse(response, name);
            EventBus.Instance.OnIsLoading(false, "");
        }
        onResponse?.Invoke(response);
    }

    void Fail(string error) => onResponse?.Invoke(Response.CreateErrorResponse(error, ""));

    static string Character(int serverID, string accountName, int playerID) =>
        FormattableString.Invariant($"&serverid={serverID}&accountname={Encode(accountName)}&playerid={playerID}");

    static string Optional(string key, string value) => value == "" ? "" : $"&{key}={Encode(value)}";

    public static void Forget() => url = "";
}
