using System.Text.RegularExpressions;

namespace KestroGames.Engine;

public enum LogLevel { Information, Warning, Error }

/// <summary>Lines for developers. Never secrets, session ids or tokens.</summary>
public static partial class Log
{
    static readonly Lock gate = new();

    /// <summary>Off: nothing is printed; listeners still hear.</summary>
    public static bool On { get; set; } = true;

    public static event Action<LogLevel, string>? Written;

    public static void Info(string text) => Write(LogLevel.Information, text);
    public static void Warning(string text) => Write(LogLevel.Warning, text);
    public static void Error(string text) => Write(LogLevel.Error, text);

    /// <summary>Colours are for the game's own console; a terminal would show their tags.</summary>
    [GeneratedRegex("</?color[^>]*>")]
    private static partial Regex ColorTag { get; }

    static void Write(LogLevel level, string text)
    {
        lock (gate)
        {
            if (On) Console.Error.WriteLine((level == LogLevel.Information ? "" : $"{level}: ") + ColorTag.Replace(text, ""));
            Written?.Invoke(level, text);
        }
    }

    public static void Forget()
    {
        On = true;
        Written = null;
    }
}
