namespace KestroGames.Varnquist.Services;

/// <summary>The way out of the game: into the system's browser, and to the page around a game that runs in one.</summary>
public static class JavaScriptCalls
{
    public const string CursorDefault = "default";
    public const string CursorPointer = "pointer";

    const string Secure = "https://";

    /// <summary>Calls a function of the page by its name. None outside a browser, where nothing happens and nothing comes back.</summary>
    public static Func<string, object[], object?>? Page { get; set; }

    /// <summary>Opens a web or mail address; anything else is a page of the current world.</summary>
    public static void OpenURL(string url)
    {
        if (!url.HasPrefix("http") && !url.HasPrefix("mailto"))
        {
            string domain = DeviceInfo.IsWebGL ? URLInfo.GetCurrentDomain(withScheme: false) : GameModelManager.CurrentGameModel.Server.CurrentServerDomain;
            url = domain + (url.StartsWith('/') ? "" : "/") + url;
            if (!url.HasPrefix("http")) url = Secure + url;
        }
        Log.Info($"Open URL: {url}");
        Redirect(url);
    }

    public static void Redirect(string url)
    {
        if (url != "") Device.OpenAddress(url);
    }

    /// <summary>A browser lets only a click open a window, so it is opened before the address is known.</summary>
    public static void OpenBlankWindow() => Call(nameof(OpenBlankWindow));
    public static void CloseBlankWindow() => Call(nameof(CloseBlankWindow));

    /// <summary>Shows a text so that it can be marked and copied.</summary>
    public static void ShowTextOverlay(string text) => Call(nameof(ShowTextOverlay), text);

    /// <summary>0 when the page has no such function.</summary>
    public static int ExecuteFunctionWithParam(string functionName, string param) => Call(nameof(ExecuteFunctionWithParam), functionName, param) as int? ?? 0;

    public static int ExecuteAdFunction(string functionName, int mode, long playerID, int gender, string birthday) =>
        Call(nameof(ExecuteAdFunction), functionName, mode, playerID, gender, birthday) as int? ?? 0;

    public static void ExecuteTrackingFunction(string functionName, string action, string cid, long playerID, string paramObj, string paramObjCreate) =>
        Call(nameof(ExecuteTrackingFunction), functionName, action, cid, playerID, paramObj, paramObjCreate);

    public static string GetUserAgent() => Call(nameof(GetUserAgent)) as string ?? "no browser";

    public static void DeleteCookie() => Call(nameof(DeleteCookie));

    /// <summary>The class that was chosen on the page; 0 for none.</summary>
    public static int SelectedClass() => Call(nameof(SelectedClass)) as int? ?? 0;

    public static bool CheckVendorConsent(int vendorID) => Call(nameof(CheckVendorConsent), vendorID) as bool? ?? true;

    public static void SetTitle(string title) => Call(nameof(SetTitle), title);
    public static void SetCursor(string cursor) => Call(nameof(SetCursor), cursor);

    static object? Call(string function, params object[] arguments) => Page?.Invoke(function, arguments);

    static void Forget() => Page = null;
}
