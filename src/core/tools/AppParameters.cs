/*
 * Reads the parameters on the first query and answers from the cached dictionary afterwards. Read
 * gathers the raw pieces and ParseParameter stores each under a lower-case key; queries do not
 * convert theirs. Remove alters only the cache, so after Forget the next query reads everything
 * again, removed keys included.
 */
namespace KestroGames.Core.Tools;

/// <summary>
/// The parameters that the program was started with, as "--key" or "--key=value"; in a browser those of the page's address. Ask with lower-case keys.
/// </summary>
public static class AppParameters
{
    static Dictionary<string, string>? parameters;

    public static IReadOnlyDictionary<string, string> Parameters => parameters ??= Read();

    public static bool HasParam(string key) => Parameters.ContainsKey(key);

    public static string GetString(string key, string defaultValue) => Parameters.GetValueOrDefault(key, defaultValue);

    /// <summary>
    /// A missing key, a key without a value and a text that is no int all give the default.
    /// </summary>
    public static int GetInt(string key, int defaultValue) =>
        int.TryParse(GetString(key, ""), CultureInfo.InvariantCulture, out int number) ? number : defaultValue;

    /// <summary>
    /// The default counts only for a missing key. A bare "--key" is stored as "" and gives false.
    /// </summary>
    public static bool GetBool(string key, bool defaultValue) =>
        Parameters.TryGetValue(key, out string? value) ? value == "1" || value.Equals("true", StringComparison.OrdinalIgnoreCase) : defaultValue;

    public static void Remove(string key)
    {
        parameters ??= Read();
        parameters.Remove(key);
    }

    static Dictionary<string, string> Read()
    {
        var read = new Dictionary<string, string>();
        foreach (string parameter in DeviceInfo.IsWebGL ? Device.PageAddress.GetAfterOrEmpty("?").Split('&') : Device.Arguments)
            ParseParameter(parameter, read);
        if (read.Count == 0) Log.Info("ParseAppParameters: No parameters found");
        return read;
    }

    static void ParseParameter(string parameter, Dictionary<string, string> read)
    {
        parameter = parameter.TrimStart('-');
        // Splitting an empty query yields one empty piece, which is dropped here, as is an
        // argument of dashes only.
        if (parameter == "") return;
        // Searching from 1 keeps a leading "=" in the key. The next one divides: "--mode=a=b"
        // gives "mode" and "a=b".
        int sign = parameter.IndexOf('=', 1);
        string key = (sign < 0 ? parameter : parameter[..sign]).ToLowerInvariant();
        // A repeated key overwrites the earlier value.
        read[key] = sign < 0 ? "" : parameter[(sign + 1)..];
        Log.Info($"APP PARAM '{key}' = {(sign < 0 ? "<NO VALUE>" : $"'{read[key]}'")}");
    }

    public static void Forget() => parameters = null;
}
