using System.Text;
using System.Text.Json;

namespace KestroGames.Varnquist.Services;

/// <summary>
/// What differs between builds: keys, hosts and the like. The repository holds the settings of the practice world;
/// a build for other worlds names its own file in the build property BuildSettingsFile.
/// </summary>
public static class BuildSettings
{
    static readonly Dictionary<string, string> values = Read();

    /// <summary>The key of requests until the server has sent one for the session.</summary>
    public static byte[] RequestKey { get; } = Encoding.ASCII.GetBytes(Get("requestKey"));

    public static byte[] RequestIV { get; } = Encoding.ASCII.GetBytes(Get("requestIV"));

    public static string PasswordSalt => Get("passwordSalt");
    public static string ContentHost => Get("contentHost");
    public static string AccountHost => Get("accountHost");
    public static string FusionWorldLabel => Get("fusionWorldLabel");

    /// <summary>The host of an environment's configuration, such as "test"; the normal one where the build names no other.</summary>
    public static string ConfigHost(string environment = "") => values.GetValueOrDefault(environment + "ConfigHost") ?? Get("configHost");

    /// <summary>Any setting by its name in the file.</summary>
    public static string Get(string name) =>
        values.TryGetValue(name, out var value) ? value : throw new KeyNotFoundException("No build setting " + name);

    static Dictionary<string, string> Read()
    {
        using var file = typeof(BuildSettings).Assembly.GetManifestResourceStream("build-settings.json")!;
        using var settings = JsonDocument.Parse(file);
        return settings.RootElement.EnumerateObject().ToDictionary(setting => setting.Name, setting => setting.Value.GetString()!);
    }
}
