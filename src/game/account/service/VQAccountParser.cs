/*
 * Turns the text of an answer into changes of the current account. VQAccountRequest passes the
 * text to one of the success functions, which checks the values it needs before it writes them.
 * When that function returns false, the request hands the same text to OnError, which finds the
 * code for SsoManager.LastErrorCode and may sign the player out. Sign-in and status answers share
 * ReadStatus, whose steps depend on their order.
 */
using System.Text.Json.Nodes;

namespace KestroGames.Varnquist.Sso;

/// <summary>Reads the answers of the account service into the account. Each function says whether its answer was accepted.</summary>
public static class VQAccountParser
{
    /// <summary>The top-level code of a character that was deleted at once.</summary>
    public const int CODE_CHARACTER_DELETED = 1530;

    /// <summary>
    /// OnError compares the request's procedure with these two constants, so the status calls must
    /// be sent with exactly these texts.
    /// </summary>
    internal const string StatusProcedure = "/json/client/status";
    internal const string LoginStatusProcedure = "/login-status";

    /// <summary>
    /// OnError looks for it in the "status" field of the answer, VQAccountRequest.Insist in the
    /// HTTP status.
    /// </summary>
    public const int Unauthorized = 401;
    const string SurveyPrefix = "SV";

    static VQAccount Account => SsoManager.CurrentVQAccount;

    /// <summary>
    /// True only for an answer with a true "success" and an object under "data". The attribute lets
    /// callers use data without another null check.
    /// </summary>
    public static bool GetData(string responseString, [NotNullWhen(true)] out JsonObject? data) => (data = ReadSuccess(responseString).Object("data")) != null;

    public static bool OnSuccess(string responseString) => ReadSuccess(responseString) != null;

    /// <summary>A sign-up signs nobody in.</summary>
    public static bool OnSignUpSuccess(string responseString, SsoAuthenticationMethods usedMethod)
    {
        if (!GetData(responseString, out var data) || data.Object("account") is not { } account) return false;
        string id = account.Text("uuid");
        string name = account.Text("username");
        // Only a sign-up by mail leaves an address that waits for its confirmation, so only it
        // sets the mail status.
        if (usedMethod == SsoAuthenticationMethods.Mail) Account.OnSignUpMailSucceeded(id, name);
        else Account.OnSignUpSSOSucceeded(id, name);
        return true;
    }

    public static bool OnAuthorizeSuccess(string responseString, SsoAuthenticationMethods usedMethod)
    {
        // The token is checked first, so an answer without an access token leaves the account as
        // it was.
        if (!GetData(responseString, out var data) || data.Object("token") is not { } token || token.Text("access_token") is not { Length: > 0 } access)
            return false;
        // This has to come before OnAuthSucceeded, which stores AccountName within the
        // credentials. The other way round, the name from before this answer would be saved.
        ReadStatus(data);
        Account.OnAuthSucceeded(access, token.Text("refresh_token"), usedMethod);
        return true;
    }

    public static bool OnStatusSucces(string responseString)
    {
        if (!GetData(responseString, out var data)) return false;
        ReadStatus(data);
        // ReadStatus may have emptied the used methods after the mail was set. This call adds the
        // mail method again, and it also renews the mail status when the answer has actions but no
        // account.
        Account.UpdateAccountStatus();
        return true;
    }

    public static bool OnCharacterListSuccess(string responseString)
    {
        if (!GetData(responseString, out var data)) return false;
        var list = VQAccountCharacterList.Read(data);
        // Sorting comes before the assignment because SortList makes a new list object, and the
        // setter of Characters passes the current one on to PlayerPrefHandling.
        list.SortList();
        Account.Characters = list;
        return true;
    }

    public static bool OnCharacterSuccess(string responseString) => UpdateCharacter(responseString);

    public static bool OnCharacterDeleteSuccess(string responseString, string charID)
    {
        if (ReadSuccess(responseString) is not { } answer) return false;
        // Any other code means that the character still exists and is part of the answer, for
        // example with a new delete_at, so it is replaced and not removed.
        if (answer.Int("code") != CODE_CHARACTER_DELETED) return UpdateCharacter(responseString);
        Account.Characters.RemoveCharacterByID(charID);
        return true;
    }

    public static bool OnLogoutSuccess(string responseString)
    {
        if (!OnSuccess(responseString)) return false;
        Account.OnLogoutSucceeded();
        return true;
    }

    public static bool OnTwitchConnectSuccess(string responseString)
    {
        // This only opens the page. TwitchID and TwitchUsername change with a later answer that
        // goes through ReadStatus.
        if (!GetData(responseString, out var data) || data.Text("redirect") is not { Length: > 0 } address) return false;
        Device.OpenAddress(address);
        return true;
    }

    public static bool OnExternalLoginSuccess(string responseString, ASsoMethod method)
    {
        // Both values are required before anything happens: the page needs the address, and the
        // later check names the sign-in by its id.
        if (!GetData(responseString, out var data) || data.Text("redirect") is not { Length: > 0 } address || data.Text("id") is not { Length: > 0 } id)
            return false;
        method.SetExternalID(id);
        Device.OpenAddress(address);
        return true;
    }

    public static bool OnExternalCheckSuccess(string responseString, ASsoMethod method)
    {
        // An answer without a token counts as a failure, so the caller's failure callback runs.
        if (!GetData(responseString, out var data) || data.Text("id_token") is not { Length: > 0 } token) return false;
        method.VQAccountHandleSsoServerResponse(token);
        return true;
    }

    public static bool OnDeviceIDSuccess(string responseString)
    {
        if (!GetData(responseString, out var data) || data.Text("device_id") is not { Length: > 0 } id) return false;
        Account.UpdateDeviceID(id);
        return true;
    }

    public static bool OnSurveyGetSuccess(string responseString, string surveyId)
    {
        if (!GetData(responseString, out var data) || SurveyStructure.Parse(data) is not { } structure) return false;
        Account.Surveys.SetStructure(structure, surveyId);
        return true;
    }

    /// <summary>
    /// Finds the code of a failure, which may also be the end of the sign-in.
    /// Only the two status calls may fail without it: their caller then renews the token.
    /// </summary>
    public static void OnError(string procedure, string error, out int errorCode)
    {
        errorCode = VQAccountErrorCodes.UNKNOWN;
        if (JsonReading.ParseObject(error) is not { } answer)
        {
            // The text of a transport error is logged in full, but of any other unreadable body
            // only the length, which keeps its content out of the log.
            bool isTransport = error.Contains("network error", StringComparison.Ordinal);
            if (isTransport) errorCode = VQAccountErrorCodes.CONNECTION_ERROR;
            Log.Info("SSO NO VALID JSON: " + (isTransport ? error : $"{error.Length} characters"));
        }
        else
        {
            string status = answer.Text("status");
            string message = answer.Text("message");
            // An answer with code 1012 and a till of 1700000000 gives errorCode 1012 and locks the
            // account until that second. A code that cannot be read as a number leads to the
            // branch below.
            if (answer.Object("error") is { } details && JsonReading.TryInt(details["code"], out errorCode))
            {
                Log.Info($"SSO| Request completed with error. Status: {status} and message: {message} and error code: {errorCode}");
                if (errorCode == VQAccountErrorCodes.KESTRO_ACCOUNT_BLOCKED_TEMPORARY && details.Int("till") is > 0 and var till)
                    Account.AccountLockedUntil = till;
            }
            else
            {
                // TryInt writes to errorCode even when it fails, so the value from the start of
                // the method has to be set again.
                errorCode = VQAccountErrorCodes.UNKNOWN;
                Log.Info($"SSO| Request completed with error. Status {status} and messages {message}");
                // Only an answer without a readable error code can end the sign-in here. A status
                // of 401 beside such a code leaves the account signed in.
                if (answer.Int("status") == Unauthorized && procedure is not (StatusProcedure or LoginStatusProcedure)) Account.ResetAccount();
            }
        }
        // Stored before the request calls its failure callback, which looks for the reason here.
        SsoManager.LastErrorCode = errorCode;
    }

    /// <summary>Everything about the account that rides on sign-in and status answers.</summary>
    static void ReadStatus(JsonObject data)
    {
        // Actions are read before the account, because OnStatusSucceeded works out the mail status
        // from the flags and the NewMail that are set here.
        if (data.Object("actions") is { } actions) ParseActions(actions);
        else Account.HasTacrAction = Account.HasMailChangeAction = false;
        if (data.Object("account") is { } account) ParseAccountData(account);
        // No such object means that no streaming user is linked, so an earlier one is cleared.
        if (data.Object("twitch") is { } twitch) Account.OnTwitchConnectSucceeded(twitch.Int("id"), twitch.Text("username"));
        else Account.ResetTwitchInfos();
        // Without a list the known methods stay. With one they are replaced as a whole, so that a
        // disconnected method disappears.
        if (data["sso"] is not JsonArray methods) return;
        Account.UsedMethods.Clear();
        foreach (var method in methods) Account.AddAuthMethod(VQAccountCredentials.AuthMethod(method?.ToString() ?? ""));
    }

    static void ParseAccountData(JsonObject account) =>
        Account.OnStatusSucceeded(account.Text("uuid"), account.Text("username"), account.Text("email"), account.Text("email_payment"), account.Bool("x_ma"));

    static void ParseActions(JsonObject actions)
    {
        // One mail action at most is read: TACR goes before TANEP, and TANEP before TANE. Both
        // kinds put their address into NewMail.
        if (actions.Object("TACR") is { } registration)
        {
            Account.HasTacrAction = true;
            Account.NewMail = registration.Text("email");
        }
        else if ((actions.Object("TANEP") ?? actions.Object("TANE")) is { } change)
        {
            Account.HasMailChangeAction = true;
            Account.NewMail = change.Text("email");
        }
        else Account.HasTacrAction = Account.HasMailChangeAction = false;

        var surveys = Account.Surveys;
        // Emptied first, so that a survey the service no longer names goes away. An entry such as
        // "SV12" with an object as its value is then added again.
        surveys.OpenSurveys.Clear();
        foreach (var (name, action) in actions)
            if (name.HasPrefix(SurveyPrefix) && action is JsonObject survey)
                surveys.OpenSurveys.Add(new(survey.Text("id"), survey.Int("available_till")));
        surveys.Changed();
    }

    static bool UpdateCharacter(string responseString)
    {
        if (VQAccountCharacter.CreateFromJSON(responseString) is not { } character) return false;
        Account.Characters.UpdateCharacter(character);
        // The character kept its old place in the list, but its order may be new.
        Account.Characters.SortList();
        return true;
    }

    /// <summary>The answer of a call that succeeded.</summary>
    static JsonObject? ReadSuccess(string responseString) => JsonReading.ParseObject(responseString) is { } answer && answer.Bool("success") ? answer : null;
}
