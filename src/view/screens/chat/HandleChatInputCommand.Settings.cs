/*
 * Holds the chat commands that change settings, start tools or serve testing. Three tables pair
 * words with actions, and small wrappers build on each other to spare repetition: Kept stores a
 * number through Gated, Gated checks the world through Quiet, and Quiet reports the line as done.
 * Parameters are read leniently: an unreadable number is 0, and a switch is on only for "1" or
 * "on".
 */
namespace KestroGames.Varnquist.View.UIActions;

partial class HandleChatInputCommand
{
    const string Restart = "Client restart required.";

    /// <summary>
    /// Fetched from the current game model at each use, since the tables outlive any single model.
    /// </summary>
    static Settings Settings => GameModelManager.CurrentGameModel.Settings;

    static bool IsDeveloperWorld => World.IsDev || World.IsTest;
    /// <summary>
    /// The wider of the two gates: whatever a developer world allows is allowed here too, and an
    /// internal beta besides.
    /// </summary>
    static bool IsInternalWorld => IsDeveloperWorld || BetaHelper.IsInternalBeta;

    /// <summary>
    /// Entries that answer the player return Msg's true themselves; those without an answer are
    /// wrapped in Quiet.
    /// </summary>
    static IEnumerable<(string, Word)> Choices =>
    [
        ("chatblink", line =>
        {
            // Clamping comes before the cast, so that a number beyond the enum's ends is stored as
            // the nearest level. Without a parameter the number is 0 before clamping.
            int level = Math.Clamp(line.Number, (int)ChatAlertLevel.NoAlerts, (int)ChatAlertLevel.AllMessages);
            Settings.ChatAlertSettings = (ChatAlertLevel)level;
            Settings.SaveGameplaySettings();
            return Msg($"Chat blinking mode is {level} ({LocaProvider.Localize($"chat_blink_setting_{level}")})");
        }),
        ("redgreen", line =>
        {
            Settings.RedGreenAccessibility = line.IsOn;
            Settings.SaveDisplaySettings();
            return Msg($"red/green accessibility mode is {line.OnOff}");
        }),
        ("hidemushrooms", line =>
        {
            // The setting is changed and saved before the HUD is told, and either panel may be
            // missing.
            Settings.HideMushrooms = line.IsOn;
            Settings.SaveInPreferences();
            PanelManager.Instance?.HUDPanel?.HUDResources.SetMushroomDisplay(true);
            return Msg($"hide mushrooms mode is {line.OnOff}");
        }),
        ("sd", line =>
        {
            Settings.SdGraphics = line.IsOn;
            Settings.SaveDisplaySettings();
            return Msg($"SD = {line.IsOn}; Restart to see changes!");
        }),
        Quiet("setlan", line =>
        {
            Settings.SetLanguage(line.Text);
            Settings.SaveLanguageSettings();
        }),
        Quiet("day", _ => World.DaytimeOverride = Daytime.Day),
        Quiet("night", _ => World.DaytimeOverride = Daytime.Night),
    ];

    static IEnumerable<(string, Word)> Tools =>
    [
        Quiet("poll", _ => new PollRequest().Execute()),
        Quiet("bless", line => line.Bless()),
        Quiet("freemem", _ => AssetBundleManager.UnloadAllBundles()),
        Quiet("logging", line => Log.On = line.IsOn),
        Quiet("debugmenu", _ => DebugPanel.Instance?.Toggle()),
        Quiet("rateapp", _ => new RateAppAction(forceShow: true).TryExecute()),
        ("dtut", line =>
        {
            DotTutorial.ShowAll = line.IsOn;
            // Only switching on resets the stored preferences; switching off leaves them as they
            // are.
            if (line.IsOn) DotTutorial.ResetPrefs();
            return Msg($"Show all dungeon tutorials: {(line.IsOn ? "ON" : "off")}");
        }),
        Quiet("resetsplash", _ => Keep("lastSeenSplash", 1)),
        Quiet("fillconsole", _ =>
        {
            for (int i = 1; i <= 70; i++) Msg($"moin {i}");
        }),
        Quiet("special", line => Player.SpecialFlagsOverride = (PlayerSpecialFlags)line.Number),
        ("unsubscribe", _ => Msg("This client has subscribed to no push topics.")),
    ];

    /// <summary>
    /// The gates are passed as functions because the table is built once, while the world is known
    /// only when a command runs. The "autoads" entry assigns the live setting and stores the same
    /// number in one expression, so it asks for no restart.
    /// </summary>
    static IEnumerable<(string, Word)> Developers =>
    [
        Kept("testsso", "useTestSSO", () => IsInternalWorld),
        Kept("config", "config", () => IsDeveloperWorld),
        Kept("testads", RewardedVideoManager.TestSuite, () => IsDeveloperWorld),
        Quiet("openadtest", _ => RewardedVideoManager.LaunchTestSuit()),
        Gated("vqhomeinstance", () => IsInternalWorld, line =>
        {
            OpenVQHomeAction.HomeInstance = line.Text;
            Msg($"VQ Home Instance set to: {RichText.Escape(line.Text)}");
        }),
        Gated("autoads", () => IsInternalWorld, line => Keep(Settings.AUTO_ACTIVATED_ADS, Settings.AutoEnabledAdsStatus = line.Number)),
        Gated("deviceid", () => IsInternalWorld, _ => Msg($"Device ID: {Device.Id}")),
        Gated("winter", () => IsInternalWorld, line => SeasonHelper.WinterOverwrite = line.IsOn),
        Gated("event", () => IsDeveloperWorld, line => line.GameModel.Tavern.EventOverride = line.Number),
    ];

    string OnOff => IsOn ? "on" : "off";

    /// <summary>Does something, and leaves nothing to correct.</summary>
    static (string, Word) Quiet(string word, Action<HandleChatInputCommand> run) => (word, line =>
    {
        run(line);
        // Tells TryHandleCommand to clear the input line.
        return true;
    }
    );

    /// <summary>On other worlds nothing happens.</summary>
    static (string, Word) Gated(string word, Func<bool> isAllowed, Action<HandleChatInputCommand> run) => Quiet(word, line =>
    {
        // Outside the allowed worlds the action is skipped without a message, yet the line is
        // still cleared, because Quiet wraps this check.
        if (isAllowed()) run(line);
    });

    /// <summary>Counts from the next start.</summary>
    static (string, Word) Kept(string word, string preference, Func<bool> isAllowed) => Gated(word, isAllowed, line =>
    {
        // "/config 2" stores 2 under "config"; without a number, 0 is stored.
        Keep(preference, line.Number);
        Msg(Restart);
    });

    static void Keep(string preference, int value)
    {
        Preferences.SetInt(preference, value);
        // Belongs after SetInt, so that the new value is part of what is saved.
        Preferences.Save();
    }

    void Bless()
    {
        // "/bless" alone sends "0" and 0, while "/bless abc 5" sends "abc" and 5. The first
        // argument exists even when nothing was typed.
        string word = ToStringParam(arguments[0]);
        new BlessRequest(word == "" ? "0" : word, arguments.Length > 1 ? ToLongParam(arguments[1]) : 0).Execute();
    }
}
