/*
 * Describes one past fight; CombatLog orders entries by Date, where larger is newer. Change
 * IsMarked of a logged entry through CombatLog.ChangeMark, which also moves it between the lists.
 */
namespace KestroGames.Varnquist.Models;

public sealed class CombatLogEntry
{
    public long ID { get; set; }
    public string Enemy { get; set; } = "";
    public bool Won { get; set; }
    public FightType FightType { get; set; }
    public int Date { get; set; }
    public CombatLogStatus Status { get; set; }

    /// <summary>Pinned by the player.</summary>
    public bool IsMarked { get; set; }

    public bool FightGlow { get; set; }
    public bool IsShadow => FightType is FightType.Shadow or FightType.Twister or FightType.Idol;
}
