/*
 * Sorts a refusal by its exact error text and takes the first case that fits. Session and crypto
 * errors come first, then the model's own handlers, then the errors that are only logged, and last
 * the display to the player. The display and the logout run through static hooks that are set from
 * outside; one that is unset is skipped.
 */
namespace KestroGames.Varnquist.Network.Responses;

/// <summary>Decides what becomes of a refusal that its sender did not deal with.</summary>
public static class ErrorHandling
{
    public const string INVALID_SESSIONID = "sessionid invalid";
    public const string INVALID_SESSIONID_LENGTH = "sessionStringLength";
    public const string CRYPTOID_NOT_FOUND = "cryptoid not found";
    public const string ERROR_SERVER_NOT_AVAILABLE = "server not available";
    public const string ERROR_CHARACTER_EXISTS = "character exists";
    public const string ERROR_NAME_IS_NOT_AVAILABLE = "name is not available";
    public const string ERROR_CANNOT_GAMBLE_FOR_MUSHROOMS = "you cannot gamble for coins until your first payment";
    public const string ERROR_LANGUAGE_NOT_SUPPORTED = "language not supported";

    /// <summary>
    /// Consulted only after the model's handlers have declined, so these texts can still be handled
    /// there.
    /// </summary>
    static readonly HashSet<string> ignoredIfNotHandled =
        [ERROR_CHARACTER_EXISTS, ERROR_NAME_IS_NOT_AVAILABLE, ERROR_LANGUAGE_NOT_SUPPORTED];

    /// <summary>Shows the error as a floating text and says whether it could.</summary>
    public static Func<Response, bool>? ShowFloatingError { get; set; }

    public static Action<Response>? ShowErrorDialog { get; set; }

    /// <summary>Logs the character out, with the reason.</summary>
    public static Action<string>? Logout { get; set; }

    /// <summary>Leads on after a lost session.</summary>
    public static Action? PostLogoutAction { get; set; }

    public static void HandleError(GameModel gameModel, Response response)
    {
        string error = response.ErrorMessage;
        switch (error)
        {
            case "":
                break;
            case INVALID_SESSIONID or INVALID_SESSIONID_LENGTH:
                // The logout comes first, and PostLogoutAction then leads on from the ended
                // session.
                Logout?.Invoke("errorHandling:" + error);
                PostLogoutAction?.Invoke();
                break;
            case CRYPTOID_NOT_FOUND:
                // ID and key are dropped together, and the player is told nothing here.
                gameModel.Server.CryptoIDString = "";
                gameModel.Server.CryptoKey = [];
                break;
            // The guard itself does the handling: a true result ends the switch, a false one lets
            // the later cases try.
            case var _ when gameModel.ErrorHandlers.HandleError(gameModel, response):
                break;
            case var _ when ignoredIfNotHandled.Contains(error):
                Log.Warning("ignored unhandled error: " + error);
                break;
            // An unset hook gives null, which is not true either, so the dialog also steps in when
            // there is no floating text at all.
            case var _ when ShowFloatingError?.Invoke(response) != true:
                ShowErrorDialog?.Invoke(response);
                break;
        }
    }

    /// <summary>
    /// The hooks are static and would otherwise keep their targets alive and callable.
    /// </summary>
    public static void Forget()
    {
        ShowFloatingError = null;
        ShowErrorDialog = null;
        Logout = null;
        PostLogoutAction = null;
    }
}
