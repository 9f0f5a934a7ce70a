/*
 * Recognises refusals in the account service's raw answers and turns them into the error answers
 * the game server would give. HandleRequestErrorResponse inspects the text, takes the code from
 * VQAccountParser.OnError, has ErrorCodeToResponse word it and parses the result into a Response.
 * Any other text yields false and a null response.
 */
namespace KestroGames.Varnquist.Sso;

/// <summary>Errors of the account service behind commands of the game server.</summary>
public static class VQAccountRequestHelper
{
    /// <summary>
    /// Compared as raw text, without parsing the JSON: {"success":false,... matches, while a blank
    /// after the colon would not.
    /// </summary>
    const string Refusal = "{\"success\":false";

    /// <summary>The game server's own words for a refusal.</summary>
    public static string ErrorCodeToResponse(int errorCode) => "error:" + errorCode switch
    {
        VQAccountErrorCodes.KESTRO_ACCOUNT_LOGIN_NO_CREDENTIALS_SET or VQAccountErrorCodes.KESTRO_ACCOUNT_PASSWORD_WRONG
            or VQAccountErrorCodes.SSO_TOKEN_INVALID => "wrong pass",
        VQAccountErrorCodes.KESTRO_ACCOUNT_EMAIL_WRONG => "vqa wrong mail",
        VQAccountErrorCodes.KESTRO_ACCOUNT_UNKNOWN or VQAccountErrorCodes.KESTRO_ACCOUNT_UUID_NOT_MATCHING or VQAccountErrorCodes.SERVER_UNKNOWN
            or VQAccountErrorCodes.CHARACTER_CONNECT_ERROR => "vqa request failed",
        VQAccountErrorCodes.CHARACTER_UNKNOWN => "account not found",
        VQAccountErrorCodes.CHARACTER_CONNECTED_OTHER => "vqa character connected other",
        VQAccountErrorCodes.CHARACTER_MULTI_ACCOUNTING or VQAccountErrorCodes.CHARACTER_MULTI_ACCOUNTING_ORIGINAL => "vqa multiple characters",
        VQAccountErrorCodes.BETA_CHARACTER_CREATION_DISABLED => "character creation disabled",
        _ => ErrorHandling.ERROR_SERVER_NOT_AVAILABLE,
    };

    /// <summary>Turns a refusal into an answer as the game server gives it.</summary>
    public static bool HandleRequestErrorResponse(string requestName, string text, [NotNullWhen(true)] out Response? response)
    {
        // Stays empty only for text that is no refusal, since ErrorCodeToResponse puts "error:"
        // before each wording.
        string error = "";
        if (text is "" or "Success:") error = ErrorCodeToResponse(VQAccountErrorCodes.UNKNOWN);
        else if (text.HasPrefix(Refusal))
        {
            VQAccountParser.OnError(requestName, text, out int code);
            error = ErrorCodeToResponse(code);
        }
        // A wrong password, for instance, is parsed from "error:wrong pass".
        response = error == "" ? null : Response.Parse(error, requestName);
        return response != null;
    }
}
