namespace KestroGames.Varnquist.Models;

/// <summary>The maker's own worlds for development and tests, which the configuration need not list.</summary>
static class DevServers
{
    public static readonly IReadOnlyList<(int Id, string Domain)> All =
    [
        .. Named(BuildSettings.DevWorldHost, 6, 414, 459, 536, 461),
        .. Named(BuildSettings.TestWorldHost, 449, 450, 457, 463, 467, 503, 504, 505, 506, 507, 508),
    ];

    static IEnumerable<(int Id, string Domain)> Named(string host, params int[] ids) =>
        ids.Select(id => (id, string.Format(CultureInfo.InvariantCulture, host, id)));
}
