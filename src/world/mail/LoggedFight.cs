namespace KestroGames.PracticeWorld;

/// <summary>A line of the log of fights. Its replay is kept apart: <see cref="Mail.ReplayOf"/>.</summary>
/// <param name="Enemy">A player's or a guild's name, or a raid's number; empty for a monster.</param>
/// <param name="EnemyID">Negative for a monster.</param>
/// <param name="Date">Seconds since 1970.</param>
sealed record LoggedFight(long ID, FightType Type, string Enemy, long EnemyID, bool Won, long Date)
{
    /// <summary>What is told of a fight in a dungeon; null for others.</summary>
    public CombatLogDungeonInfo? Dungeon { get; init; }

    /// <summary>What is told of an opponent outside the dungeons.</summary>
    public CombatLogDungeonInfo Monster { get; init; }

    public bool IsUnread { get; set; }
    public bool IsPinned { get; set; }
}
