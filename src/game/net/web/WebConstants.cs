namespace KestroGames.Varnquist.Network.Requests;

/// <summary>Where each environment keeps its configuration.</summary>
public static class WebConstants
{
    public const string https = "https://";
    public const string http = "http://";

    public static string ConfigPath => Address("");
    public static string TestConfigPath => Address("test");
    public static string DevConfigPath => Address("dev");
    public static string PreReleaseConfigPath => Address("preRelease");
    public static string BetaConfigPath => Address("beta");
    public static string BetaTestConfigPath => Address("betaTest");
    public static string BetaMergeConfigPath => Address("betaMerge");

    /// <summary>A host may be set with its scheme, and with a slash at its end.</summary>
    static string Address(string environment)
    {
        string host = BuildSettings.ConfigHost(environment).TrimEnd('/');
        return (host.HasPrefix(https) || host.HasPrefix(http) ? "" : https) + host + "/";
    }
}
