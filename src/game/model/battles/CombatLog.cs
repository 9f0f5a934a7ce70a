namespace KestroGames.Varnquist.Models;

/// <summary>The server's list of the character's past fights. Pinned entries stand first.</summary>
public sealed class CombatLog(GameModel root) : AModel<GameModel>(root)
{
    readonly List<CombatLogEntry> pinned = [];
    readonly List<CombatLogEntry> unpinned = [];

    /// <summary>The dungeon of the fight that is viewed from the log.</summary>
    public CombatLogDungeonInfo CurrentCombatLogDungeonInfo { get; set; }

    public int Count => pinned.Count + unpinned.Count;
    public int PinnedCount => pinned.Count;
    public int StoredCombatLogs => Count;

    /// <summary>Adds entries, the newest first.</summary>
    public void SetCombatLogs(List<CombatLogEntry> logs)
    {
        foreach (var entry in logs) (entry.IsMarked ? pinned : unpinned).Add(entry);
    }

    public CombatLogEntry? GetCombatLogFromID(long id) => GetCombatLogFromIndex(GetIndexFromID(id));

    /// <summary>The position in the whole log, or -1.</summary>
    public int GetIndexFromID(long id)
    {
        int index = pinned.FindIndex(e => e.ID == id);
        if (index >= 0) return index;
        index = unpinned.FindIndex(e => e.ID == id);
        return index < 0 ? -1 : pinned.Count + index;
    }

    public CombatLogEntry? GetCombatLogFromIndex(int index) =>
        index < pinned.Count ? pinned.ElementAtOrDefault(index) : unpinned.ElementAtOrDefault(index - pinned.Count);

    /// <summary>Pins an entry, or takes the pin out.</summary>
    public void ChangeMark(long id)
    {
        if (GetCombatLogFromID(id) is not { } entry) return;
        var (from, to) = entry.IsMarked ? (pinned, unpinned) : (unpinned, pinned);
        from.Remove(entry);
        entry.IsMarked = !entry.IsMarked;
        int older = to.FindIndex(e => e.Date < entry.Date);
        to.Insert(older < 0 ? to.Count : older, entry);
    }

    public CombatLogEntry? GetNewestGuildFightFromList(List<CombatLogEntry> list) =>
        list.Where(e => e.FightType is FightType.Battle or FightType.Raid).MaxBy(e => e.Date);

    /// <summary>The newest guild fight while it is unread. A pinned one is offered only when there are others.</summary>
    public CombatLogEntry? GetGuildBattleID()
    {
        if (GetNewestGuildFightFromList(unpinned) is not { } newest) return null;
        if (GetNewestGuildFightFromList(pinned) is { } newestPinned && newestPinned.Date > newest.Date)
        {
            return newestPinned.Status == CombatLogStatus.MarkedUnread ? newestPinned : null;
        }
        return newest.Status == CombatLogStatus.UnmarkedUnread ? newest : null;
    }

    public override void ResetModel()
    {
        pinned.Clear();
        unpinned.Clear();
        CurrentCombatLogDungeonInfo = default;
    }
}
