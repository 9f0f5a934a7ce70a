using System.Text.RegularExpressions;

namespace KestroGames.Engine;

/// <summary>Lines for developers. Never secrets, session ids or tokens.</summary>
public static partial class Log
{
    static readonly Lock gate = new();

    /// <summary>Off: nothing is printed; listeners still hear.</summary>
    public static bool On { get; set; } = true;

    public static event Action<LogLevel, string>? Written;

    /// <summary>Hears only the exceptions that nobody expected. Other errors may be the fault of a file or a server; these are the program's own.</summary>
    public static event Action<string>? Caught;

    public static void Info(string text) => Write(LogLevel.Information, text);
    public static void Warning(string text) => Write(LogLevel.Warning, text);
    public static void Error(string text) => Write(LogLevel.Error, text);

    /// <summary>Tells an exception that was caught only to keep the program running.</summary>
    /// <param name="place">Where it happened; may be empty.</param>
    public static void Exception(string place, Exception exception)
    {
        string text = place == "" ? exception.ToString() : $"{place}: {exception}";
        Error(text);
        lock (gate) Caught?.Invoke(text);
    }

    /// <summary>Colours are for the game's own console; a terminal would show their tags.</summary>
    [GeneratedRegex("</?color[^>]*>")]
    private static partial Regex ColorTag { get; }

    static void Write(LogLevel level, string text)
    {
        lock (gate)
        {
            if (On) Terminal.Errors.WriteLine((level == LogLevel.Information ? "" : $"{level}: ") + ColorTag.Replace(text, ""));
            Written?.Invoke(level, text);
        }
    }

    public static void Forget()
    {
        On = true;
        Written = null;
        Caught = null;
    }
}
