using System.Text;

namespace KestroGames.Core.Loca;

/// <summary>The one text lookup of the client. Values are filled in last and in one pass, so nothing inside them is read as
/// markup of the language files or as a further placeholder.</summary>
public static class LocaProvider
{
    /// <summary>What stands in for a language that lacks a text, a page or a service.</summary>
    public const string English = "en";

    static readonly List<ILocalization> localizations = [];
    static readonly StringBuilder builder = new();
    static ILocalization? currentLocalization;
    static CultureInfo? currentCultureInfo;
    static bool requestingLanguage;

    public static readonly IReadOnlyList<string> SupportedLanguages = [English, "cs", "de", "es", "fr", "hu", "it", "pl", "sk"];

    /// <summary>Raised after other texts became current.</summary>
    public static event Action? LanguageChanged;

    /// <summary>Loads a language, adds it, and makes it current.</summary>
    public static Action<string>? RequestLanguageAction { get; set; }

    /// <summary>Also while its texts are still loading.</summary>
    public static string? CurrentLanguage { get; private set; }

    public static bool IsLocaAvailable => !string.IsNullOrEmpty(CurrentLanguage) && currentLocalization != null;

    public static ILocalization? CurrentLocalization
    {
        get
        {
            if (currentLocalization == null && CurrentLanguage != null) SetLanguage(CurrentLanguage);
            return currentLocalization;
        }
    }

    /// <summary>Number formats of the language; without one those of the machine.</summary>
    public static CultureInfo? CurrentCultureInfo =>
        currentCultureInfo ??= string.IsNullOrEmpty(CurrentLanguage) ? null : CultureOf(CurrentLanguage);

    // ---- lookup

    public static string Localize(string textID, params string[]? values) => Localize(textID, LocaSettings.None, values);

    public static string Localize(string textID, IndexSelection indexSelection, params string[]? values) =>
        Localize(textID, LocaSettings.None, indexSelection.GetSelectedValues(values));

    public static string Localize(string textID, LocaSettings? settings, IndexSelection indexSelection, params string[]? values) =>
        Localize(textID, settings, indexSelection.GetSelectedValues(values));

    public static string Localize(string textID, LocaSettings? settings, params string[]? values)
    {
        settings ??= LocaSettings.None;
        if (string.IsNullOrEmpty(CurrentLanguage) || CurrentLocalization is not { } table) return $"[{textID}]";
        string text = table.GetTranslation(textID);
        if (settings.OnlyFirstPart && text.IndexOf(LocaSettings.Separator) is >= 0 and var end) text = text[..end];
        if (settings.PreProcess != null) text = settings.PreProcess(text);
        text = VQRichTextHelper.CorrectRichText(text, settings);
        if (values is { Length: > 0 })
        {
            if (CurrentLanguage == "it") text = ItalianArticles.Fit(text, values);
            text = ReplaceWildcards(text, values);
        }
        if (settings.PostProcess != null) text = settings.PostProcess(text);
        return text != "" || string.IsNullOrEmpty(textID) || table.HasTranslation(textID) ? text : $"[{textID}]";
    }

    /// <summary>Several texts, joined.</summary>
    public static string Localize(string[] textIDs, LocaSettings? settings, string separator, IndexSelection[]? selectedValues, string[][]? values) =>
        string.Join(separator, textIDs.Select((id, i) =>
            Localize(id, settings, selectedValues?.ElementAtOrDefault(i) ?? IndexSelection.All, values?.ElementAtOrDefault(i))));

    public static bool HasLoca(string textID) => IsLocaAvailable && currentLocalization!.GetTranslation(textID) != "";

    /// <summary>The text with its placeholders and parts.</summary>
    public static string GetRawLoca(string textID) => IsLocaAvailable ? currentLocalization!.GetTranslation(textID) : $"[{textID}]";

    /// <summary>Fills "%1", "%2" … with the values. A number without a value stays.</summary>
    public static string ReplaceWildcards(string input, string[] values)
    {
        if (!input.Contains('%')) return input;
        builder.Clear();
        int copied = 0;
        for (int at = input.IndexOf('%'); at >= 0; at = input.IndexOf('%', at + 1))
        {
            int end = at + 1;
            while (end < input.Length && char.IsAsciiDigit(input[end])) end++;
            if (!int.TryParse(input.AsSpan(at + 1, end - at - 1), out int number) || number < 1 || number > values.Length) continue;
            builder.Append(input, copied, at - copied).Append(values[number - 1]);
            copied = end;
        }
        return builder.Append(input, copied, input.Length - copied).ToString();
    }

    // ---- languages

    /// <summary>Makes a language current. One that is not loaded yet is asked for, once.</summary>
    public static void SetLanguage(string? code)
    {
        if (string.IsNullOrEmpty(code)) return;
        CurrentLanguage = code;
        currentCultureInfo = CultureOf(code);
        if (currentLocalization?.Language == code) return;
        if (localizations.Find(l => l.Language == code) is { } loaded)
        {
            currentLocalization = loaded;
            LanguageChanged?.Invoke();
        }
        else if (!requestingLanguage && RequestLanguageAction != null)
        {
            requestingLanguage = true;
            RequestLanguageAction(code);
        }
    }

    public static bool HasLocalization(string code) => localizations.Exists(l => l.Language == code);

    /// <summary>Keeps a language's texts for the rest of the run; <see cref="SetLanguage"/> makes them current.</summary>
    public static void AddLocalization(ILocalization table)
    {
        requestingLanguage = false;
        int index = localizations.FindIndex(l => l.Language == table.Language);
        if (index < 0) localizations.Add(table);
        else localizations[index] = table;
    }

    /// <summary>A language could not be loaded; it may be asked for again.</summary>
    public static void RequestFailed() => requestingLanguage = false;

    /// <summary>Merges corrections into the current texts; those of another language are dropped.</summary>
    public static void UpdateLocalization(string code, byte[] bytes)
    {
        if (currentLocalization?.Language == code) currentLocalization.UpdateLoca(bytes);
    }

    static CultureInfo CultureOf(string code)
    {
        var culture = (CultureInfo)FindCulture(code is "zh" or "ar" ? English : code).Clone();
        culture.NumberFormat.NumberDecimalDigits = 2;
        return culture;
    }

    /// <summary>The code may come from a damaged setting, which must not keep the program from starting.</summary>
    static CultureInfo FindCulture(string code)
    {
        try
        {
            return CultureInfo.CreateSpecificCulture(code);
        }
        catch (CultureNotFoundException)
        {
            return CultureInfo.CreateSpecificCulture(English);
        }
    }

    static void Forget()
    {
        localizations.Clear();
        currentLocalization = null;
        currentCultureInfo = null;
        requestingLanguage = false;
        CurrentLanguage = null;
        RequestLanguageAction = null;
        LanguageChanged = null;
    }
}
