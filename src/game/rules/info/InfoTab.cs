/*
 * Holds one tab's name ID, icon and contents, each starting out empty rather than null.
 */
namespace KestroGames.Varnquist.Models;

public sealed class InfoTab
{
    public string TabNameID { get; set; } = "";
    public ImageDefinition Icon { get; set; } = new();
    public List<InfoTabContent> Contents { get; set; } = [];
}
