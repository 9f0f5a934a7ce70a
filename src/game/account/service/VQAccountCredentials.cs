using System.Text.Json.Nodes;

namespace KestroGames.Varnquist.Sso;

/// <summary>The tokens of a sign-in.</summary>
public sealed class VQAccountCredentials(string identifier, string secret, string refresh, SsoAuthenticationMethods usedMethod)
{
    static readonly Dictionary<SsoAuthenticationMethods, string> names = new (SsoAuthenticationMethods Method, string Name)[]
    {
        (SsoAuthenticationMethods.Mail, SsoManager.MethodNameMail),
        (SsoAuthenticationMethods.Facebook, SsoManager.MethodNameFacebook),
        (SsoAuthenticationMethods.GameCenter, SsoManager.MethodNameGameCenter),
        (SsoAuthenticationMethods.SignInWithApple, SsoManager.MethodSignInWithApple),
        (SsoAuthenticationMethods.GooglePlayGames, SsoManager.MethodNameGooglePlayGames),
        (SsoAuthenticationMethods.Steam, SsoManager.MethodNameSteam),
        (SsoAuthenticationMethods.Google, SsoManager.MethodNameGoogle),
        (SsoAuthenticationMethods.SteamExternal, SsoManager.MethodNameSteamExternal),
    }.ToDictionary(entry => entry.Method, entry => entry.Name.Replace(" ", ""));

    /// <summary>The account's name at the sign-in.</summary>
    public string Identifier => identifier;

    /// <summary>The access token.</summary>
    public string Secret => secret;

    /// <summary>The token that renews it.</summary>
    public string Refresh => refresh;

    public SsoAuthenticationMethods UsedMethod => usedMethod;

    public static VQAccountCredentials CreateInvalid() => new("", "", "", SsoAuthenticationMethods.Invalid);

    /// <summary>The account service's name of a method.</summary>
    public static string MethodName(SsoAuthenticationMethods method) => names.GetValueOrDefault(method, "invalid");

    /// <summary>Steam's own program is never told apart from its website here.</summary>
    public static SsoAuthenticationMethods AuthMethod(string name) =>
        names.FirstOrDefault(entry => entry.Value == name).Key is var method && method == SsoAuthenticationMethods.Steam
            ? SsoAuthenticationMethods.SteamExternal
            : method;

    internal string ToJson() =>
        new JsonObject { ["identifier"] = identifier, ["secret"] = secret, ["refresh"] = refresh, ["method"] = MethodName(usedMethod) }.ToJsonString();

    /// <summary>A record that holds no token counts as invalid, one that cannot be read as none.</summary>
    internal static VQAccountCredentials? FromJson(string text) => JsonReading.ParseObject(text) is not { } json ? null
        : json.Text("secret") == "" ? CreateInvalid()
        : new(json.Text("identifier"), json.Text("secret"), json.Text("refresh"), AuthMethod(json.Text("method")));
}
