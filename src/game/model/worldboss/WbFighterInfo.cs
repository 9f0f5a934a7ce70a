/*
 * Identifies a fighter and builds a label such as "Orc (12)".
 */
namespace KestroGames.Varnquist.WorldBossModel;

public sealed class WbFighterInfo
{
    public string Name { get; set; } = "";
    public long ID { get; set; }
    public long Level { get; set; }
    public string NameAndLevel => $"{Name} ({Level})";
}
