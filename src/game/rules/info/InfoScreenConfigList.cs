/*
 * Looks up a help page by its type in a settable list.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>The pages of the help screen.</summary>
public sealed class InfoScreenConfigList
{
    public List<InfoScreenConfig> Configs { get; set; } = [];

    /// <summary>
    /// The first match in list order wins; without one a warning is logged and the caller gets
    /// null.
    /// </summary>
    public InfoScreenConfig? GetConfig(InfoType type)
    {
        var config = Configs.Find(c => c.Type == type);
        if (config == null) Log.Warning($"no info screen for {type}");
        return config;
    }
}
