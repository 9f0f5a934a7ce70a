/*
 * Wraps the list of upgrade pictures and names, empty at first.
 */
namespace KestroGames.Varnquist.WorldBossModel;

public sealed class WbItemsMapping
{
    public List<WbUpgradeItem> WbUpgradeItems { get; set; } = [];
}
