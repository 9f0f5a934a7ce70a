namespace KestroGames.Core.Tools;

/// <summary>The parameters that the program was started with, as "--key" or "--key=value". Ask with lower-case keys.</summary>
public static class AppParameters
{
    static Dictionary<string, string>? parameters;

    public static IReadOnlyDictionary<string, string> Parameters => parameters ??= Read();

    public static bool HasParam(string key) => Parameters.ContainsKey(key);

    public static string GetString(string key, string defaultValue) => Parameters.GetValueOrDefault(key, defaultValue);

    public static int GetInt(string key, int defaultValue) =>
        int.TryParse(GetString(key, ""), CultureInfo.InvariantCulture, out var number) ? number : defaultValue;

    public static bool GetBool(string key, bool defaultValue) =>
        Parameters.TryGetValue(key, out var value) ? value == "1" || value.Equals("true", StringComparison.OrdinalIgnoreCase) : defaultValue;

    public static void Remove(string key)
    {
        parameters ??= Read();
        parameters.Remove(key);
    }

    static Dictionary<string, string> Read()
    {
        var read = new Dictionary<string, string>();
        foreach (var argument in Device.Arguments.Select(argument => argument.TrimStart('-')).Where(argument => argument != ""))
        {
            int sign = argument.IndexOf('=', 1);
            string key = (sign < 0 ? argument : argument[..sign]).ToLowerInvariant();
            read[key] = sign < 0 ? "" : argument[(sign + 1)..];
            Log.Info($"APP PARAM '{key}' = {(sign < 0 ? "<NO VALUE>" : $"'{read[key]}'")}");
        }
        if (read.Count == 0) Log.Info("ParseAppParameters: No parameters found");
        return read;
    }

    public static void Forget() => parameters = null;
}
