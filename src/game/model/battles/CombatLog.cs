namespace KestroGames.Varnquist.Models;

/// <summary>The server's list of the character's past fights. Pinned entries stand first.</summary>
public sealed class CombatLog(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>The dungeon of the fight that is viewed from the log.</summary>
    public CombatLogDungeonInfo CurrentCombatLogDungeonInfo { get; set; }

    public int Count => default; // shell
    public int StoredCombatLogs => Count;
    public void SetCombatLogs(List<CombatLogEntry> logs) { } // shell
    public CombatLogEntry? GetCombatLogFromID(long id) => default; // shell
    public int GetIndexFromID(long id) => -1; // shell
    public CombatLogEntry? GetCombatLogFromIndex(int index) => default; // shell
    public void ChangeMark(long id) { } // shell
    public CombatLogEntry? GetNewestGuildFightFromList(List<CombatLogEntry> list) => default; // shell

    /// <summary>The newest guild fight while it is unread.</summary>
    public CombatLogEntry? GetGuildBattleID() => default; // shell

    public override void ResetModel() => CurrentCombatLogDungeonInfo = default; // shell
}
