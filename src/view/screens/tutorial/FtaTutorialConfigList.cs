/*
 * Finds a tutorial's config by its type, or null when none matches.
 */
namespace KestroGames.Varnquist.View.Panels;

public static class FtaTutorialConfigList
{
    static readonly FtaConfig[] configs = [ExpeditionsTutorial.Config];

    public static FtaConfig? GetConfig(FtaType type) => Array.Find(configs, config => config.Type == type);
}
