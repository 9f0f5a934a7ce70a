/*
 * Combines version numbers fixed in the source with a date and count that the build may embed as a
 * resource. The resource is read once, on the first access to BuildDate, BuildCount or
 * FullVersion. Without it FullVersion is "27.000.000000.0".
 */
namespace KestroGames.Varnquist.Services;

/// <summary>The program's versions.</summary>
public static class AppInfo
{
    public const int VersionMajor = 27;
    public const int VersionMinor = 0;
    public const int VersionHotfix = 0;
    /// <summary>
    /// Texts, because a constant interpolated string such as LanguageFolder accepts only constant
    /// strings; a new version number must be entered here as well, with the minor part padded to
    /// three digits.
    /// </summary>
    public const string VersionMajorAssets = "27";
    public const string VersionMinorAssets = "000";

    /// <summary>The content server's folder for this version.</summary>
    public const string VersionFolder = "vqprod27.000.629/";

    /// <summary>Where the corrections of the language files lie.</summary>
    public const string LanguageFolder = $"{VersionMajorAssets}.{VersionMinorAssets}/";

    static readonly Lazy<(string Date, int Count)> build = new(ReadBuild);

    public static string BaseVersion => FormattableString.Invariant($"{VersionMajor}.{VersionMinor:000}");
    public static string BuildDate => build.Value.Date;
    public static int BuildCount => build.Value.Count;
    public static string FullVersion => FormattableString.Invariant($"{BaseVersion}.{BuildDate}.{BuildCount}");
    /// <summary>
    /// The long factor keeps the product from overflowing an int: (27 * 1000 + 0) * 10,000,000 =
    /// 270,000,000,000. Build date and count are not part of it.
    /// </summary>
    public static long GetFullVersionAsLong => (VersionMajor * 1000L + VersionMinor) * 10_000_000;
    public static string CurrentDateString => KestroDateTime.Now.ToString("yyMMdd", CultureInfo.InvariantCulture);

    /// <summary>A build may carry a record of its date and count.</summary>
    static (string Date, int Count) ReadBuild()
    {
        using var file = typeof(AppInfo).Assembly.GetManifestResourceStream("build-info.txt");
        string[] info = file == null ? [] : new StreamReader(file).ReadToEnd().Split(',', StringSplitOptions.TrimEntries);
        // Expects "date,count": an empty or missing date becomes "000000", and a count that is
        // missing or no number becomes 0, each independently of the other.
        return (info is [{ Length: > 0 } date, ..] ? date : "000000", info is [_, var count, ..] && int.TryParse(count, out int n) ? n : 0);
    }
}
