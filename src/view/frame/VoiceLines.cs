namespace KestroGames.Varnquist.View.UIActions;

/// <summary>What the voice actions share: where lines lie, and how often one may be heard.</summary>
public static class VoiceLines
{
    public const string BundlePathRoot = "sounds/voice/";
    public const string FallbackVoiceLanguage = "en";
    public const int MaxPlayRate = 300;

    static readonly string[] supportedVoiceLanguages = ["en", "de", "cs", "fr", "pl"];
    static readonly Dictionary<string, double> lastPlayedTime = [];
    static readonly Dictionary<(string Bundle, bool IsGreeting), string> lastPlayedPath = [];

    public static string GetVoiceLanguage(string? language) =>
        supportedVoiceLanguages.Contains(language) ? language! : FallbackVoiceLanguage;

    public static string CurrentLanguage => GetVoiceLanguage(LocaProvider.CurrentLanguage);

    public static string PathOf(string speaker) => $"{BundlePathRoot}{CurrentLanguage}/{speaker}";

    /// <summary>Whether voices are on and the line is not a tiresome repetition. Asking counts as playing.</summary>
    public static bool MayPlay(string id)
    {
        if (!SoundPlayer.CanPlayVoice(1)) return false;
        if (string.IsNullOrEmpty(id)) return true;
        int limit = AppParameters.HasParam("voicerate") ? AppParameters.GetInt("voicerate", 0) : MaxPlayRate;
        if (lastPlayedTime.TryGetValue(id, out double last) && Time.Real - last < limit) return false;
        lastPlayedTime[id] = Time.Real;
        return true;
    }

    public static string NameOf(string bundle, string prefix, int index) => $"{bundle}/{prefix}{index + 1:00}";

    public static bool WasLast(string bundle, string path, bool isGreeting) => lastPlayedPath.GetValueOrDefault((bundle, isGreeting)) == path;

    /// <param name="isGreeting">Remembered apart from whatever else the speaker says.</param>
    public static void Play(string bundle, string path, bool isGreeting)
    {
        SoundPlayer.LoadAndPlayVoice(path, 1);
        lastPlayedPath[(bundle, isGreeting)] = path;
    }

    static void Forget()
    {
        lastPlayedTime.Clear();
        lastPlayedPath.Clear();
    }
}
