namespace KestroGames.Varnquist.Sso;

/// <summary>The sign-on methods of this build, the account, and why its last call failed.</summary>
public static class SsoManager
{
    /// <summary>Mushrooms for connecting a character to the account, and on a world before its start.</summary>
    public const int VQAccountCharacterConnectReward = 15, PreLaunchCharacterConnectReward = 25;

    public const string MethodNameMail = "mail";
    public const string MethodNameFacebook = "facebook";
    public const string MethodNameGameCenter = "game center";
    public const string MethodSignInWithApple = "appleid";
    public const string MethodNameGooglePlayGames = "google play games";
    public const string MethodNameSteam = "steam";
    public const string MethodNameGoogle = "googleauth";
    public const string MethodNameSteamExternal = "steamauth";

    static VQAccount? account;

    /// <summary>In the order in which the account screens show them.</summary>
    public static List<ASsoMethod> Methods { get; } = [];

    /// <summary>The methods that a running import has still to search.</summary>
    public static Queue<ASsoMethod> ImportMethods { get; } = [];

    /// <summary>Characters found and not yet offered to the player.</summary>
    public static Queue<SsoAccount> ImportableAccounts { get; } = [];

    public static SsoIgnoredAccountsList IgnoredAccounts { get; } = new();
    public static int ImportableAccountsFound { get; set; }
    public static int LastHTTPErrorStatus { get; set; } = -1;

    /// <summary>One of <see cref="VQAccountErrorCodes"/>.</summary>
    public static int LastErrorCode { get; set; } = VQAccountErrorCodes.UNKNOWN;

    public static VQAccount CurrentVQAccount => account ??= new();

    /// <summary>The first method that could be used right now.</summary>
    public static ASsoMethod? PrimaryConnectedMethod =>
        Methods.Find(m => m is { IsAvailable: true, IsConnected: true, HasRequiredPermissions: true, Token.Length: > 0 });

    public static int ConnectReward => GameModelManager.CurrentGameModel.Server.IsPreLaunch ? PreLaunchCharacterConnectReward : VQAccountCharacterConnectReward;

    public static ASsoMethod? GetMethod(SsoAuthenticationMethods methodType) => Methods.Find(m => m.MethodType == methodType);

    /// <summary>Case, blanks and underscores do not matter.</summary>
    public static ASsoMethod? GetMethod(string name)
    {
        string normalized = Normalize(name);
        return Methods.Find(m => m.NormalizedName == normalized);
    }

    public static T? GetMethod<T>() where T : ASsoMethod => Methods.Find(m => m.GetType() == typeof(T)) as T;

    public static bool IsMethodAvailable<T>() where T : ASsoMethod => GetMethod<T>()?.IsAvailable == true;

    public static ASsoMethod? GetFirstMethod() => Methods.FirstOrDefault();

    public static void InitializeNewMethod<T>(T method, Action<T>? onInit) where T : ASsoMethod
    {
        Methods.Add(method);
        method.NormalizedName = Normalize(method.MethodName);
        if (!method.IsUsingLazyInit) method.Prepare(() => onInit?.Invoke(method));
    }

    public static string GetFullName(string name) => GetMethod(name)?.MethodName ?? name;

    /// <summary>The form of a method's name in text IDs.</summary>
    public static string ToSsoMethodLocaName(string name) => ToKey(GetFullName(name));

    public static Sprite? FindIconSprite(ASsoMethod method, Sprite[] sprites) =>
        ToKey(method.MethodName) is { Length: > 0 } key ? Array.Find(sprites, s => s.Name.HasSuffix(key)) : null;

    public static bool HasTokenError(Response response) =>
        !response.Success && response.ErrorMessage.ToLowerInvariant() is "invalid token" or "unknown token not found";

    /// <summary>A sign-in in the browser has been confirmed.</summary>
    public static void Resume() => Methods.ForEach(m => m.Resume());

    /// <summary>Begins an import: queues the methods to search, and makes the first step.</summary>
    /// <param name="specificMethodOnly">None for all that can hold characters.</param>
    public static void FindAccounts(Action<ASsoMethod?, bool> onResponse, bool connectedMethodsOnly, ASsoMethod? specificMethodOnly)
    {
        ImportMethods.Clear();
        ImportableAccounts.Clear();
        ImportableAccountsFound = 0;
        foreach (var method in Methods.Where(m => m.CanImportCharacters && m == (specificMethodOnly ?? m) && (!connectedMethodsOnly || m.IsConnected)))
            ImportMethods.Enqueue(method);
        onResponse(null, false);
    }

    /// <summary>The ID of the text for a sign-in that was called off.</summary>
    public static string CancelledTextID(ASsoMethod method) => method.LocaKey + "_error_user_cancelled_text";

    /// <summary>Not for characters that the device already has, and not for those the player declined.</summary>
    public static bool IsAccountImportable(SsoAccount account)
    {
        string world = Config.GetWorldDomain(account.ServerID);
        return world != "" && !IgnoredAccounts.Contains(account) && !PlayerPrefHandling.Local.IsPlayerStored(account.PlayerName, world);
    }

    /// <summary>Asks whether the character that is playing is tied to a sign-on method.</summary>
    /// <param name="useMethod">None for the one in use.</param>
    public static void CheckCurrentAccount(GameModel model, Action<Response>? onResponse, ASsoMethod? useMethod)
    {
        if (!model.Server.IsConnected)
        {
            Log.Error("SSO| There is no session to check");
            return;
        }
        if ((useMethod ?? PrimaryConnectedMethod) is not { } method) return;
        var own = model.Players.Own;
        SsoRequest.CheckAccount(method, model.Server.SessionID, onResponse, Config.GetServerID(model.Server.CurrentServerDomain), own.Name, (int)own.ID);
    }

    static string Normalize(string name) => name.Replace(" ", "").Replace("_", "").ToLowerInvariant();

    static string ToKey(string name) => name.Replace(' ', '_').ToLowerInvariant();

    public static void Forget()
    {
        account = null;
        Methods.Clear();
        ImportMethods.Clear();
        ImportableAccounts.Clear();
        IgnoredAccounts.IgnoredAccounts.Clear();
        ImportableAccountsFound = 0;
        LastHTTPErrorStatus = -1;
        LastErrorCode = VQAccountErrorCodes.UNKNOWN;
    }
}
