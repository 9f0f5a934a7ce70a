/*
 * Builds one flag tile for each supported language and applies a click straight away.
 * OnLanguageSelected sets and saves the language, tells the server if a character is logged in,
 * and then moves the mark through ShowModel.
 */
namespace KestroGames.Varnquist.View.Components;

/// <summary>The languages of the client. A choice counts at once.</summary>
public sealed class LanguageSettings : ASettingsTab
{
    [Bound] FlagTile tileTemplate = null!;

    readonly List<FlagTile> tiles = [];

    /// <summary>Whether a language has texts of its own; the others show the English ones.</summary>
    public static Predicate<string>? IsTranslated { get; set; }

    public override SettingsTab TabType => SettingsTab.Language;

    protected override void Build()
    {
        var flags = ContentManager.GetContent<FlagSprites>();
        foreach (string code in LocaProvider.SupportedLanguages.Where(code => code != ""))
        {
            var tile = tileTemplate.Spawn(code, flags?.GetLanguageSprite(code, noFallback: false), OnLanguageSelected);
            // Without a predicate the call gives null, which is not false, so the language counts
            // as translated.
            tile.Get<LanguageTile>()!.Show(code, IsTranslated?.Invoke(code) != false);
            tiles.Add(tile);
        }
    }

    protected override void ShowModel() => FlagTile.Select(tiles, Settings.Language == "" ? LocaProvider.CurrentLanguage : Settings.Language);

    void OnLanguageSelected(string code)
    {
        // In a beta each tile leads to the beta language, and the mark then goes to that one.
        string language = BetaHelper.IsBeta ? BetaHelper.BetaLanguage : code;
        Settings.SetLanguage(language);
        Settings.SaveLanguageSettings();
        if (GameModel.IsLoggedIntoCharacter()) new UserSettingsUpdateRequest(UserSettingsUpdateRequest.UserSettingsID.Language, language).Execute();
        ShowModel();
        Adjusted?.Invoke();
    }

    /// <summary>
    /// The predicate is static and would outlive the tab.
    /// </summary>
    static void Forget() => IsTranslated = null;
}
