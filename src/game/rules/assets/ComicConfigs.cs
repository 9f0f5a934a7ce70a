/*
 * Finds the first comic of a given type; a missing one is logged and returned as null.
 */
namespace KestroGames.Varnquist.Models;

public sealed class ComicConfigs
{
    public List<ComicConfig> Configs { get; set; } = [];

    public ComicConfig? GetConfig(ComicType type)
    {
        var config = Configs.Find(c => c.Type == type);
        if (config == null) Log.Error($"missing config {type}");
        return config;
    }
}
