/*
 * Builds the multi-line texts that the debug panel and its buttons display, reading managers,
 * preferences and the game model without changing them. Each report is put together afresh on
 * every call. Section and ShowScreen supply the repeated pieces, and colours are written into the
 * text as markup.
 */
namespace KestroGames.Varnquist.View.Panels;

/// <summary>The texts of the developers' panel.</summary>
static class DebugReports
{
    /// <summary>
    /// Error texts are escaped so that markup characters in them appear as text and do not alter
    /// the display.
    /// </summary>
    public static string Loads() => string.Join('\n', (string[])
    [
        $"Loaded: Bundles: {AssetBundleManager.LoadedCount}, Cached Items: {ItemSprites.CachedItemCount}",
        .. AssetBundleManager.Errors.Select(error => RichText.Escape($"DL ERROR: {error.Key} - {error.Value}")),
        .. Section("Bundle DLs", AssetBundleManager.Downloading),
        .. Section("Full Asset Load Ops", AssetBundleManager.WaitingLoads),
        .. Section("Req. Item Bundles (DL pending)", ItemSprites.Waiting.Select(bundle => $"{bundle.Name} -> {bundle.Requests}")),
        "",
        $"WebRequests: {ARequest.RequestCount}",
        .. ARequest.Requests.Select(request => request.GetDebugString()),
    ]);

    public static string Screens(GameModel model)
    {
        var screens = ScreenManager.Instance!;
        // These are names of message types; each gets a red line of its own below the heading, and
        // an empty collection gives one green line.
        var postponed = model.PostponedResponses.PostponedMessageTypes;
        return string.Join('\n', (string[])
        [
            "Prev. Scr.: " + ShowScreen(screens.PreviousScreen),
            "Cur. Scr.: " + ShowScreen(screens.CurrentScreen),
            "Dialog: " + ShowScreen(screens.CurrentDialog),
            postponed.Count == 0 ? "No Postponed Messages!".MakeGreen() : "Postponed Messages:",
            .. postponed.Select(type => type.MakeRed()),
        ]);
    }

    public static string SignOn()
    {
        int config = Preferences.GetInt("config");
        // Only known values are shown as they are: a stored config of -2 shows -2, while 5 or an
        // absent entry shows 0.
        return $"T-SSO: {(Preferences.GetInt("useTestSSO") == 1 ? 1 : 0)}<br>Config: {(config is -1 or -2 ? config : 0)}";
    }

    public static string Account()
    {
        var account = SsoManager.CurrentVQAccount;
        return $"Logged In: {account.IsLoggedIn}\nAccount Name: {Shown(account.AccountName)}\nUser ID: {Shown(account.UserID)}\nMail: {Shown(account.Mail)}"
            + $"\nUsed Methods: {string.Concat(account.UsedMethods.Select(method => $"{method}|"))}\nMail Status: {account.MailStatus}\n\n"
            + $"Last Error Code: {SsoManager.LastErrorCode}";

        // An empty value becomes a dash, so that a missing entry can be told from a broken line.
        static string Shown(string value) => value == "" ? "-" : RichText.Escape(value);
    }

    /// <summary>
    /// Without lines the heading and its blank line are dropped too, so idle sections take no room.
    /// </summary>
    static string[] Section(string title, IEnumerable<string> lines) => lines.ToArray() is { Length: > 0 } all ? ["", $"### {title} ###", .. all] : [];

    /// <summary>
    /// A screen A with one subscreen B reads "A: &gt; B".
    /// </summary>
    static string ShowScreen(AScreen? screen) => screen == null
        ? " - "
        : Name(screen) + (screen.HasSubscreens ? ":" : "") + string.Concat(screen.Subscreens.Select(subscreen => " > " + Name(subscreen)));

    /// <summary>
    /// Green means active and red inactive; a red -X is added while the screen is not loaded.
    /// </summary>
    static string Name(AScreen screen) =>
        (screen.Object.Active ? $"{screen.Type}".MakeGreen() : $"{screen.Type}".MakeRed()) + (screen.IsLoaded ? "" : "-X".MakeRed());
}
