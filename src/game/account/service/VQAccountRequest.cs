/*
 * Sends the calls to the account service and brings their answers back. A static operation makes
 * one object from a procedure, a function that reads the answer and two callbacks. As or AsAccount
 * adds an authorization and remembers the owner of the account, then Send starts a CustomRequest.
 * A good HTTP answer goes to the reading function, which writes into the account, and one that it
 * refuses takes the path of a failed call. The address and the headers are static and shared
 * between calls, so Init has to run before the first call.
 */
using System.Text;

namespace KestroGames.Varnquist.Sso;

/// <summary>
/// The client of the account service, with an operation for each of its calls. Every call ends in exactly one of its two
/// callbacks; the reason of a failure is then in <see cref="SsoManager.LastErrorCode"/>. Passwords travel hashed, and
/// neither addresses nor forms nor answers are logged.
/// </summary>
public sealed class VQAccountRequest(string procedure, Func<string, bool> parse, Action? onResponseSuccess, Action? onResponseFailure)
{
    const string Authorization = "Authorization";
    /// <summary>
    /// Passed on as the status when the reading function refuses an answer. A LastHTTPErrorStatus
    /// of 200 thus means that the HTTP call worked but its content was not accepted.
    /// </summary>
    const int Ok = 200;
    const double SecondsBetween = 1;

    /// <summary>The account that asks; none where it does not matter who is signed in.</summary>
    int? owner;

    /// <summary>The headers of every call. The authorization is that of the last call that needed one.</summary>
    public static Dictionary<string, string> AuthHeader { get; } = new() { ["Accept"] = "application/json" };

    /// <summary>The service's address, without a slash at its end.</summary>
    public static string Url { get; private set; } = "";

    public static bool IsTestSSO { get; private set; }
    /// <summary>
    /// Read anew at each use, so it follows the server that Init chose last.
    /// </summary>
    public static string ClientID => IsTestSSO ? BuildSettings.TestAccountClientID : BuildSettings.AccountClientID;
    public static string Secret => IsTestSSO ? BuildSettings.TestAccountClientSecret : BuildSettings.AccountClientSecret;
    /// <summary>
    /// The form of HTTP basic authentication: an id of "a" and a secret of "b" give "a:b", which is
    /// sent as "Basic YTpi". It stands for the program and not for a player.
    /// </summary>
    public static string AuthorizationHeader => "Basic " + Convert.ToBase64String(Encoding.UTF8.GetBytes($"{ClientID}:{Secret}"));

    public static void Init(string serverUrl)
    {
        // A lower-case "test" anywhere in the address chooses the id and secret of the test
        // client; "Test" does not.
        IsTestSSO = serverUrl.Contains("test", StringComparison.Ordinal);
        Url = serverUrl;
        Log.Info($"SSO| Set SSO Server to: {Url} and {IsTestSSO}");
    }

    // ---- signing up and in

    public static void IsNameAvailable(string userName, Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest("/json/check/username", VQAccountParser.OnSuccess, onSuccess, onFailure).Send(Form(("username", userName)));

    /// <summary>
    /// The repeated address and password are sent along and not compared here. Success stores the
    /// id and name of the new account, but a separate login has to follow.
    /// </summary>
    public static void SignUpWithMail(string userName, string email, string emailRepeat, string password, string passwordRepeat, string language,
        Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest("/json/signup?client_id=" + ClientID,
            text => VQAccountParser.OnSignUpSuccess(text, SsoAuthenticationMethods.Mail), onSuccess, onFailure)
            .Send(Form(("username", userName), ("email", email), ("email_repeat", emailRepeat), ("password", Hash(password)),
                ("password_repeat", Hash(passwordRepeat)),
                ("language", language), InstallID, DeviceID));

    /// <summary>
    /// The path takes the service's name of the method, which is "invalid" for a method without
    /// one.
    /// </summary>
    public static void SignUpWithSSO(string userName, ASsoMethod ssoMethod, string language, Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest($"/json/signup/sso/{Name(ssoMethod)}?client_id={ClientID}",
            text => VQAccountParser.OnSignUpSuccess(text, ssoMethod.MethodType), onSuccess, onFailure)
            .Send(Form(("username", userName), ("token", ssoMethod.VQAccountToken), ("language", language), InstallID, DeviceID, AuthCode(ssoMethod)));

    /// <summary>
    /// These are two calls in a row, and onSuccess waits for both. CharacterList is wrapped in a
    /// function because it takes the access token when it is called, and that token is only there
    /// once the login has been read. If only the second call fails, onFailure runs while the
    /// account is already signed in.
    /// </summary>
    public static void LoginWithMail(string accountName, string password, string language, bool stayLoggedIn, Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest($"/json/login?client_id={ClientID}&auth_type=access_token", text =>
            VQAccountParser.OnAuthorizeSuccess(text, SsoAuthenticationMethods.Mail),
            () => CharacterList(onSuccess, onFailure), onFailure)
            .Send(Form(("username", accountName), ("password", Hash(password)), ("language", language), InstallID, DeviceID, RememberMe(stayLoggedIn)));

    /// <summary>
    /// The token comes from the method object, so the provider's own sign-in has to be finished
    /// before this. As with the mail login, the characters are read before onSuccess runs.
    /// </summary>
    public static void LoginWithSSO(ASsoMethod ssoMethod, string language, bool stayLoggedIn, Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest($"/json/login/sso/{Name(ssoMethod)}?client_id={ClientID}&auth_type=access_token",
            text => VQAccountParser.OnAuthorizeSuccess(text, ssoMethod.MethodType), () => CharacterList(onSuccess, onFailure), onFailure)
            .Send(Form(("token", ssoMethod.VQAccountToken), ("language", language), RememberMe(stayLoggedIn), AuthCode(ssoMethod), InstallID, DeviceID));

    /// <summary>Renews the sign-in and reads the characters.</summary>
    public static void AuthorizeWithRefreshToken(string refreshToken, SsoAuthenticationMethods usedMethod, Action? onSuccess, Action? onFailure) =>
        RefreshAccessToken(refreshToken, usedMethod, () => CharacterList(onSuccess, onFailure), onFailure);

    /// <summary>
    /// The access token may have run out, so the call is authorized with the client's id and secret
    /// and names the player by the refresh token. The answer is read like that of a login, which
    /// stores the new pair of tokens. As notes the owner, so an answer that comes after a sign-out
    /// is dropped.
    /// </summary>
    public static void RefreshAccessToken(string refreshToken, SsoAuthenticationMethods usedMethod, Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest("/json/oauth/v2/authorize", text => VQAccountParser.OnAuthorizeSuccess(text, usedMethod), onSuccess, onFailure)
            .As(AuthorizationHeader).Send(Form(("grant_type", "refresh_token"), ("refresh_token", refreshToken)));

    /// <summary>
    /// The account is emptied while the answer is read, so onSuccess already finds nobody signed
    /// in.
    /// </summary>
    public static void Logout(Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest("/json/client/logout", VQAccountParser.OnLogoutSuccess, onSuccess, onFailure).AsAccount().Send();

    /// <summary>
    /// No owner is noted here, because this starts a sign-in. The attempt number of the method
    /// guards against late answers instead.
    /// </summary>
    public static void StartExternalLogin(ASsoMethod ssoMethod, Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest("/json/sso/" + Name(ssoMethod), WhileItLasts(ssoMethod, VQAccountParser.OnExternalLoginSuccess), onSuccess, onFailure).Send();

    /// <summary>
    /// The path contains ExternalID, so StartExternalLogin must have succeeded first. Until the
    /// service answers with a token, each check ends in onFailure.
    /// </summary>
    public static void CheckExternalLogin(ASsoMethod ssoMethod, Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest(
            $"/json/sso/{Name(ssoMethod)}/check/{ssoMethod.ExternalID}",
            WhileItLasts(ssoMethod, VQAccountParser.OnExternalCheckSuccess), onSuccess, onFailure).Send();

    /// <summary>A sign-in that was called off meanwhile opens no page and keeps no token.</summary>
    static Func<string, bool> WhileItLasts(ASsoMethod ssoMethod, Func<string, ASsoMethod, bool> parse)
    {
        // Copied when the call is made and compared when the answer comes. If it was 3 and is 4 by
        // then, the answer is not read and the call ends as a failure.
        int attempt = ssoMethod.Attempt;
        return text => attempt == ssoMethod.Attempt && parse(text, ssoMethod);
    }

    // ---- the account

    public static void GetAccountStatus(Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest(VQAccountParser.StatusProcedure, VQAccountParser.OnStatusSucces, onSuccess, onFailure).AsAccount().Send();

    /// <summary>
    /// Only the success flag is read, so nothing in the account changes. A 401 does not sign out
    /// either, because OnError leaves this procedure to the caller.
    /// </summary>
    public static void GetAccountLoginStatus(Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest(VQAccountParser.LoginStatusProcedure, VQAccountParser.OnSuccess, onSuccess, onFailure).AsAccount().Send();

    /// <summary>
    /// The answer is a full status, so UsedMethods is up to date when onSuccess runs.
    /// </summary>
    public static void AddSSO(ASsoMethod ssoMethod, Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest("/json/client/sso/" + Name(ssoMethod), VQAccountParser.OnStatusSucces, onSuccess, onFailure)
            .AsAccount().Send(Form(("token", ssoMethod.VQAccountToken), AuthCode(ssoMethod)));

    /// <summary>
    /// The password is hashed and sent as the proof, and the status in the answer then lists the
    /// methods that are left.
    /// </summary>
    public static void RemoveSSO(string password, ASsoMethod ssoMethod, Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest($"/json/client/sso/{Name(ssoMethod)}/remove", VQAccountParser.OnStatusSucces, onSuccess, onFailure)
            .AsAccount().Send(Form(("password", Hash(password)), AuthCode(ssoMethod)));

    /// <summary>
    /// No account is needed, as the address alone says whose password it is.
    /// </summary>
    public static void ResetPassword(string email, Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest("/json/reset-password", VQAccountParser.OnSuccess, onSuccess, onFailure).Send(Form(("email", email)));

    public static void ChangePassword(string oldPassword, string newPassword, string newPasswordRepeat, Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest("/json/client/password-change", VQAccountParser.OnSuccess, onSuccess, onFailure)
            .AsAccount().Send(Form(("password_old", Hash(oldPassword)), ("password", Hash(newPassword)), ("password_repeat", Hash(newPasswordRepeat))));

    public static void ResendAuthenticationMail(string accountName, Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest("/json/resend-confirmation", VQAccountParser.OnSuccess, onSuccess, onFailure).Send(Form(("username", accountName)));

    /// <summary>
    /// The answer is read as a status. While the change waits for its confirmation, its action puts
    /// the address into NewMail and MailStatus becomes NotValidatedNewMail. Mail itself follows the
    /// account data of the answer.
    /// </summary>
    public static void ChangeMail(string newMail, string newMailRepeat, string pw, Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest("/json/client/email-change", VQAccountParser.OnStatusSucces, onSuccess, onFailure)
            .AsAccount().Send(Form(("email", newMail), ("email_repeat", newMailRepeat), ("password", Hash(pw))));

    /// <summary>
    /// The empty form makes this a POST; without an argument Send would use GET.
    /// </summary>
    public static void ResendAuthMailChangeMail(Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest("/json/client/email-change/resend", VQAccountParser.OnSuccess, onSuccess, onFailure).AsAccount().Send(Form());

    /// <summary>
    /// Gives a mail address and a password to an account, for example to one that was made through
    /// another service. As the answer is a status, a pending confirmation shows in MailStatus at
    /// once.
    /// </summary>
    public static void ConnectMail(string email, string emailRepeat, string pw, string pwRepeat, Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest("/json/client/credentials", VQAccountParser.OnStatusSucces, onSuccess, onFailure)
            .AsAccount().Send(Form(("email", email), ("email_repeat", emailRepeat), ("password", Hash(pw)), ("password_repeat", Hash(pwRepeat))));

    public static void ResendAuthMailConnectMail(Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest("/json/client/credentials/resend", VQAccountParser.OnSuccess, onSuccess, onFailure).AsAccount().Send(Form());

    public static void ChangeInvoiceMail(string email, string emailRepeat, Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest("/json/client/email-payment", VQAccountParser.OnStatusSucces, onSuccess, onFailure)
            .AsAccount().Send(Form(("email", email), ("email_repeat", emailRepeat)));

    /// <summary>
    /// Success only means that the service accepted the request. The sign-in on this device stays
    /// as it is, so the caller has to end it.
    /// </summary>
    public static void DeleteAccount(string verifierType, string credentials, string mail, Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest("/json/client/delete", VQAccountParser.OnSuccess, onSuccess, onFailure).AsAccount()
            .Send(Verifier(verifierType, credentials, mail));

    /// <summary>The service answers with a name for this device, which it wants to hear at every sign-in.</summary>
    public static void GetDeviceID(string deviceType, string deviceID, string clientVersion) =>
        new VQAccountRequest("/device", VQAccountParser.OnDeviceIDSuccess, null, null)
            .Send(Form(("device_type", deviceType), ("device_id", deviceID), ("client_version", clientVersion)));

    public static void TwitchConnect(Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest("/json/client/twitch/grant", VQAccountParser.OnTwitchConnectSuccess, onSuccess, onFailure).AsAccount().Send();

    /// <summary>
    /// The answer is a status, and one without a "twitch" object sets TwitchID back to -1.
    /// </summary>
    public static void TwitchDisconnect(Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest("/json/client/twitch/disconnect", VQAccountParser.OnStatusSucces, onSuccess, onFailure).AsAccount().Send(Form());

    // ---- its characters

    public static void GetCharacterData(string characterID, Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest("/json/client/character/" + characterID, VQAccountParser.OnCharacterSuccess, onSuccess, onFailure).AsAccount().Send();

    /// <summary>
    /// Replaces the whole list, so characters taken from the former one are no longer those of the
    /// account. It needs a stored access token, which is why the logins call it last.
    /// </summary>
    public static void CharacterList(Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest("/json/client/characters", VQAccountParser.OnCharacterListSuccess, onSuccess, onFailure).AsAccount().Send();

    /// <summary>The new order holds here at once. It must name all characters.</summary>
    public static void SortCharacters(IReadOnlyList<string> orderedIds, IReadOnlyList<string> favoriteIds, Action? onSuccess, Action? onFailure)
    {
        var list = SsoManager.CurrentVQAccount.Characters;
        // Checked before any order is changed, so a list of the wrong length leaves everything as
        // it was and nothing is sent.
        if (orderedIds.Count != list.characters.Count)
        {
            Log.Error($"SSO ERROR: An order of {orderedIds.Count} characters for {list.characters.Count}");
            onFailure?.Invoke();
            return;
        }
        var form = Form();
        for (int i = 0; i < orderedIds.Count; i++)
        {
            if (list.GetCharacterByID(orderedIds[i]) is not { } character)
            {
                Log.Warning("SSO| An order names an unknown character");
                // The place is left out and not filled: if the second of three ids is unknown, the
                // form has order[0] and order[2].
                continue;
            }
            // For the ids "b" and "a", b gets 0 and a gets 1, and the form says order[0]=b and
            // order[1]=a.
            character.order = i;
            form[FormattableString.Invariant($"order[{i}]")] = character.id;
        }
        for (int i = 0; i < favoriteIds.Count; i++) form[FormattableString.Invariant($"favorites[{i}]")] = favoriteIds[i];
        // Sorts by the numbers just given, before the service has answered. Its answer then brings
        // a whole list that replaces this one.
        list.SortList();
        new VQAccountRequest("/json/client/characters-sort", VQAccountParser.OnCharacterListSuccess, onSuccess, onFailure).AsAccount().Send(form);
    }

    /// <summary>
    /// The id is kept for the answer too, since a character that was deleted at once is removed by
    /// it.
    /// </summary>
    public static void DeleteCharacter(string characterID, string verifierType, string credentials, string mail, Action? onSuccess, Action? onFailure) =>
        new VQAccountRequest($"/json/client/character/{characterID}/delete",
            text => VQAccountParser.OnCharacterDeleteSuccess(text, characterID), onSuccess, onFailure)
            .AsAccount().Send(Verifier(verifierType, credentials, mail));

    // ---- surveys

    public static void GetSurveyStructure(Action? onSuccess, Action? onFailure, string surveyId, string languageId) =>
        new VQAccountRequest($"/json/client/survey/{surveyId}/{languageId}", text => VQAccountParser.OnSurveyGetSuccess(text, surveyId), onSuccess, onFailure)
            .AsAccount().Send();

    public static void SendSurveyAnswers(Action? onSuccess, Action? onFailure, Surveys surveys)
    {
        var form = Form();
        // For a section 5 with the text "yes" the field is answers[5]=yes.
        foreach (var (section, text) in surveys.StringAnswers) form[$"answers[{section}]"] = text;
        // Several choices share one field, so "a" and "b" in section 6 become answers[6]=[a,b].
        foreach (var (section, values) in surveys.MultiStringAnswers) form[$"answers[{section}]"] = ConvertStringHashSetToFormArray(values);
        // Here each row gets its own field: a key "k" with the value "v" in section 7 becomes
        // answers[7][k]=v.
        foreach (var (section, rows) in surveys.MultiKeyValuePairAnswers)
            foreach (var (key, value) in rows) form[$"answers[{section}][{key}]"] = value;
        new VQAccountRequest($"/json/client/survey/{surveys.CurrentStructureSurveyID}/send-answers", VQAccountParser.OnSuccess, onSuccess, onFailure)
            .AsAccount().Send(form);
    }

    /// <summary>
    /// The values are joined as they are, without quotes, and in no promised order. An empty set
    /// gives "[]".
    /// </summary>
    public static string ConvertStringHashSetToFormArray(HashSet<string> values) => $"[{string.Join(',', values)}]";

    /// <summary>For questions whose failure ends the sign-in: only an answer may do that. While none comes the question is asked again, a few times.</summary>
    public static void Insist(Action<Action, Action> ask, Action? onSuccess, Action? onFailure, int repeats = 2)
    {
        // Kept to notice a sign-out or another account while the question is under way, since
        // asking again would then be pointless.
        int owner = SsoManager.CurrentVQAccount.Owner;
        ask(() => onSuccess?.Invoke(), () =>
        {
            // A 401 counts as an answer even without a code, and so does a code such as 1102. Only
            // the two codes that tell nothing, -1 and -100, lead to another try.
            bool isAnswered = SsoManager.LastHTTPErrorStatus == VQAccountParser.Unauthorized
                || SsoManager.LastErrorCode is not (VQAccountErrorCodes.UNKNOWN or VQAccountErrorCodes.CONNECTION_ERROR);
            // With the default of 2 the question is asked three times at most before onFailure
            // runs.
            if (isAnswered || repeats == 0 || owner != SsoManager.CurrentVQAccount.Owner) onFailure?.Invoke();
            else
            {
                var step = Errand.Begin();
                // The next try comes a second later in real time, with one repeat fewer.
                Tween.Delayed(SecondsBetween, () => step.End(() => Insist(ask, onSuccess, onFailure, repeats - 1))).InRealTime();
            }
        });
    }

    // ---- one call

    VQAccountRequest AsAccount() => As("Bearer " + SsoManager.CurrentVQAccount.Credentials.Secret);

    /// <summary>
    /// The header is shared, so Send should follow directly: another As in between would replace
    /// the authorization. The owner is noted at the same moment, so that it belongs to the account
    /// whose token is sent.
    /// </summary>
    VQAccountRequest As(string authorization)
    {
        owner = SsoManager.CurrentVQAccount.Owner;
        AuthHeader[Authorization] = authorization;
        return this;
    }

    /// <summary>With a form it is a POST.</summary>
    public void Send(IReadOnlyDictionary<string, string>? form = null)
    {
        // Clears the reason of an earlier failure, so that nobody takes it for the result of this
        // call.
        SsoManager.LastErrorCode = VQAccountErrorCodes.UNKNOWN;
        // Without the client's id, and without that of a sign-in in the browser.
        string nameForLogs = procedure.Split(["?", "/check/"], StringSplitOptions.None)[0];
        // The full address is used for the call and the short name for the log:
        // "/json/login?client_id=x" is logged as "/json/login". An empty form still makes a POST,
        // only null makes a GET.
        new CustomRequest(nameForLogs, Url + procedure, OnRequestCompletedSuccess, OnRequestCompletedError, postData: form) { IsSecret = true }
            .Send(form == null ? WebVerb.Get : WebVerb.Post, AuthHeader);
    }

    void OnRequestCompletedSuccess(string responseString)
    {
        // Lateness is checked before reading, because parse writes into the account. It also could
        // not be checked after it: reading a logout raises Owner, which would make that very
        // answer look late.
        if (!IsLate && parse(responseString)) onResponseSuccess?.Invoke();
        else OnRequestCompletedError(responseString, Ok);
    }

    /// <summary>
    /// Reached from a failed transfer and from a refused answer alike. Both results are stored
    /// before the callback runs, because Insist and other callers read them there.
    /// </summary>
    void OnRequestCompletedError(string responseString, int responseCode)
    {
        SsoManager.LastHTTPErrorStatus = responseCode;
        // OnError is skipped for a late answer, since a 401 for the former account would sign out
        // the present one.
        if (IsLate) SsoManager.LastErrorCode = VQAccountErrorCodes.UNKNOWN;
        else VQAccountParser.OnError(procedure, responseString, out _);
        onResponseFailure?.Invoke();
    }

    /// <summary>Who asked has signed out meanwhile: the answer must neither fill nor end the sign-in of somebody else.</summary>
    bool IsLate => owner is { } asked && asked != SsoManager.CurrentVQAccount.Owner;

    /// <summary>
    /// Called when the account is emptied. Until the next As, calls are sent without an
    /// authorization.
    /// </summary>
    internal static void ForgetAuthorization() => AuthHeader.Remove(Authorization);

    static string Hash(string password) => RequestHelper.HashPassword(password, 0);

    static string Name(ASsoMethod method) => VQAccountCredentials.MethodName(method.MethodType);

    static (string, string) InstallID => ("appsflyer_id", AttributionManager.GetID());
    static (string, string) DeviceID => ("device_id", SsoManager.CurrentVQAccount.DeviceID.Id);
    static (string, string) AuthCode(ASsoMethod method) => ("authcode", method.AuthorizationCode);
    /// <summary>
    /// The empty value makes Form leave the field out, so "0" is never sent.
    /// </summary>
    static (string, string) RememberMe(bool stayLoggedIn) => ("remember_me", stayLoggedIn ? "1" : "");

    /// <summary>
    /// An empty mail is left out, while the type and the value are sent even when empty.
    /// </summary>
    static Dictionary<string, string> Verifier(string type, string credentials, string mail) =>
        Form(("verifier_type", type), ("verifier_value", credentials), ("verifier_email", mail));

    /// <summary>The fields in their order. Those that only some calls have are left out while empty.</summary>
    static Dictionary<string, string> Form(params (string Name, string Value)[] fields) =>
        fields.Where(f => f.Value != "" || f.Name is not ("device_id" or "authcode" or "remember_me" or "verifier_email"))
            .ToDictionary(f => f.Name, f => f.Value);

    /// <summary>
    /// Back to the state before Init, which has to run again before another call is sent.
    /// </summary>
    public static void Forget()
    {
        ForgetAuthorization();
        Url = "";
        IsTestSSO = false;
    }
}
