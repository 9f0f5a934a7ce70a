using System.Runtime.CompilerServices;
using System.Text;
using System.Text.Json;

namespace KestroGames.Varnquist.Services;

/// <summary>
/// What differs between builds: keys, hosts and the like. The repository holds the settings of the practice world;
/// a build for other worlds names its own file in the build property BuildSettingsFile, and a start may name one that replaces some or all of them.
/// </summary>
public static class BuildSettings
{
    const int BlockSize = 16;
    const string OtherConfigHost = "ConfigHost";

    static readonly Dictionary<string, string> builtIn = Read(typeof(BuildSettings).Assembly.GetManifestResourceStream("build-settings.json")!);
    static Dictionary<string, string> values = builtIn;

    /// <summary>The key of requests until the server has sent one for the session.</summary>
    public static byte[] RequestKey => Encoding.ASCII.GetBytes(Get());

    public static byte[] RequestIV => Encoding.ASCII.GetBytes(Get());

    public static string StorePage => Get();
    public static string PasswordSalt => Get();
    public static string LanguagePath => Get();
    public static string ContentHost => Get();
    public static string AccountHost => Get();
    public static string AccountClientID => Get();
    public static string AccountClientSecret => Get();
    public static string TestAccountClientID => Get();
    public static string TestAccountClientSecret => Get();
    public static string TestAccountHost => Get();
    public static string StreamingHost => Get();
    public static string StreamingChannel => Get();
    public static string StreamingPage => Get();
    public static string StreamingClientID => Get();
    public static string StoredPasswordKey => Get();
    public static string DeviceNamePrefix => Get();
    public static string GuestMailDomain => Get();
    public static string WorldDomainLabel => Get();
    public static string FusionWorldLabel => Get();
    public static string DevWorldHost => Get();
    public static string TestWorldHost => Get();
    public static string PublicBetaHost => Get();
    public static string InternalBetaHost => Get();
    public static string MergeBetaHost => Get();
    public static string StorePackage => Get();
    public static string ConsentKey => Get();
    public static string ConsentNotice => Get();
    public static string AnalyticsVendor => Get();
    public static string PushAnalyticsVendor => Get();
    public static string OfferWallVendor => Get();
    public static string OfferWallKey => Get();
    public static string VideoAppKey => Get();
    public static string VideoMediation => Get();
    public static string AttributionKey => Get();
    public static string SupportDomain => Get();
    public static string SupportPlatform => Get();

    /// <summary>The host of an environment's configuration, such as "test"; the normal one where the build names no other.</summary>
    public static string ConfigHost(string environment = "") => values.GetValueOrDefault(environment + OtherConfigHost) ?? Get();

    /// <summary>In the file a setting is called like its property, but begins small.</summary>
    static string Get([CallerMemberName] string property = "") => values[char.ToLowerInvariant(property[0]) + property[1..]];

    /// <summary>Takes the settings of a file; what it does not name stays. A wrong one changes nothing.</summary>
    /// <exception cref="InvalidDataException">Says what is wrong, in words for the user.</exception>
    public static void Load(string file)
    {
        try
        {
            var merged = new Dictionary<string, string>(builtIn);
            foreach (var (name, value) in Read(File.OpenRead(file)))
                merged[name] = FaultOf(name, value) is { } fault ? throw new JsonException($"\"{name}\" {fault}") : value;
            values = merged;
        }
        // The last for what is no text: a broken character, or half of one.
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException or InvalidOperationException)
        {
            throw new InvalidDataException($"the settings in {file} cannot be used: {e.Message}", e);
        }
    }

    static string? FaultOf(string name, string value) => name switch
    {
        _ when !builtIn.ContainsKey(name) && !name.HasSuffix(OtherConfigHost) => "is no setting",
        "requestKey" when !Ascii.IsValid(value) || value.Length is not (BlockSize or 24 or 32) => "must be 16, 24 or 32 ASCII characters",
        "requestIV" when !Ascii.IsValid(value) || value.Length != BlockSize => "must be 16 ASCII characters",
        "storedPasswordKey" when value == "" => "must not be empty",
        _ when name.HasSuffix("Host") && !IsHost(value.Replace("{0}", "1")) => "must be a host's name, without \"https://\"",
        _ => null,
    };

    static bool IsHost(string text) => !text.Contains("://") && Uri.TryCreate("https://" + text, UriKind.Absolute, out _);

    static Dictionary<string, string> Read(Stream opened)
    {
        using var file = opened;
        using var document = JsonDocument.Parse(file);
        if (document.RootElement.ValueKind != JsonValueKind.Object) throw new JsonException("it holds no object of names and texts");
        var read = new Dictionary<string, string>();
        foreach (var setting in document.RootElement.EnumerateObject())
            read[setting.Name] = setting.Value.ValueKind == JsonValueKind.String
                ? setting.Value.GetString()!
                : throw new JsonException($"\"{setting.Name}\" must be a text");
        return read;
    }

    public static void Forget() => values = builtIn;
}
