using System.Diagnostics.CodeAnalysis;

namespace KestroGames.Varnquist.Sso;

/// <summary>Errors of the account service behind commands of the game server.</summary>
public static class VQAccountRequestHelper
{
    /// <summary>Turns a refusal into an answer as the game server gives it.</summary>
    public static bool HandleRequestErrorResponse(string requestName, string text, [NotNullWhen(true)] out Response? response) // shell
    {
        var isEmpty = text is "" or "Success:";
        response = isEmpty ? Response.Parse("error:" + ErrorHandling.ERROR_SERVER_NOT_AVAILABLE, requestName) : null;
        return isEmpty;
    }
}
