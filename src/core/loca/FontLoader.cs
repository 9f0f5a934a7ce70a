namespace KestroGames.Core.Loca;

/// <summary>Brings the machine's fonts for other scripts.</summary>
public static class FontLoader
{
    static readonly (FontTypes Type, string Language)[] scripts =
    [
        (FontTypes.Irohamaru, "ja"), (FontTypes.SourceHanSerifSC, "zh"), (FontTypes.RodrigoTypo, "ru"), (FontTypes.BlackHanSans, "ko"),
    ];

    public static void LoadAllFonts()
    {
        foreach (var (type, _) in scripts) LoadCustomFont(type);
    }

    /// <summary>Whether a language has letters that the main fonts leave to a script font.</summary>
    public static FontTypes? ScriptOf(string language) => language switch
    {
        "ja" => FontTypes.Irohamaru,
        "zh" => FontTypes.SourceHanSerifSC,
        "ru" or "el" => FontTypes.RodrigoTypo,
        "ko" => FontTypes.BlackHanSans,
        _ => null,
    };

    /// <summary>Puts a script font behind both main fonts, once. Goes on also when the machine has none.</summary>
    public static void LoadCustomFont(FontTypes type, Action? then = null)
    {
        if (Font.ForLanguage(scripts.First(s => s.Type == type).Language) is { } font)
        {
            foreach (var main in (Font[])[FontProvider.BoldFont, FontProvider.RegularFont])
                if (!main.Fallbacks.Any(f => f.Name == font.Name)) main.Fallbacks.Add(font);
            FontProvider.SetFont(type, font);
        }
        then?.Invoke();
    }

    public static void UnloadAllFonts() => FontProvider.ClearFallbacks();
}
