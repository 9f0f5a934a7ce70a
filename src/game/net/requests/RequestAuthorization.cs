/*
 * Builds a Basic authorization header from a user name and password and puts it on requests.
 * Initialize or SetCredentials fills the static header text, which AddAuthHeader reads for each
 * request; while it is empty, no header is added. Clear also deletes the stored pair, whereas
 * Forget resets only memory, so that Initialize can load it again.
 */
using System.Text;

namespace KestroGames.Varnquist.Network.Requests;

/// <summary>Optional credentials that every command carries, for worlds behind a password.</summary>
public static class RequestAuthorization
{
    const string PrefKeyUser = "httpUsr";
    const string PrefKeyPw = "httpPw";

    static bool initialized;
    static string authString = "";

    public static string User { get; private set; } = "";
    public static string Password { get; private set; } = "";

    /// <summary>Takes the stored credentials, once.</summary>
    public static void Initialize()
    {
        if (initialized) return;
        initialized = true;
        string user = Secrets.Get(PrefKeyUser);
        string password = Secrets.Get(PrefKeyPw);
        // Both must be present. They come from the store, so they are not saved again.
        if (user.Length > 0 && password.Length > 0) SetCredentials(user, password, false);
    }

    public static void SetCredentials(string userName, string password, bool save)
    {
        User = userName;
        Password = password;
        // User "a" with password "b" gives "Basic YTpi", the Base64 form of "a:b".
        authString = "Basic " + Convert.ToBase64String(Encoding.Latin1.GetBytes($"{userName}:{password}"));
        if (save)
        {
            Secrets.Set(PrefKeyUser, userName);
            Secrets.Set(PrefKeyPw, password);
        }
        Log.Info("HTTP credentials set");
    }

    public static void Clear()
    {
        User = Password = authString = "";
        Secrets.Delete(PrefKeyUser);
        Secrets.Delete(PrefKeyPw);
    }

    public static void AddAuthHeader(WebRequest request)
    {
        if (authString.Length > 0) request.Headers["AUTHORIZATION"] = authString;
    }

    public static void Forget()
    {
        initialized = false;
        User = Password = authString = "";
    }
}
