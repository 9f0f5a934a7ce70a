/*
 * Holds a guild member's standing in the tournament, fixed when built. Only the remaining lock
 * times change, as each read compares them with the server time of the current game model.
 * GuildTournament relies on them to decide whose points count.
 */
namespace KestroGames.Varnquist.Models;

public sealed class GuildTournamentMember(long id, long points, long contributionDate, string name, long playerLevel, long highestLevelReached,
    long currentLevel, long lockStatus, long lockEndTimestamp)
{
    /// <summary>
    /// A level sent as 10,037 is stored as 37, while 500 stays as it is.
    /// </summary>
    const int LevelMark = 10_000;

    public long ID { get; } = id;
    public long Points { get; } = points;

    /// <summary>From when the points count for the guild.</summary>
    public long ContributionDate { get; } = contributionDate;

    public string Name { get; } = name;
    public long PlayerLevel { get; } = playerLevel;
    public long HighestLevelReached { get; } = highestLevelReached;
    public long LockStatus { get; } = lockStatus;
    public long LockEndTimestamp { get; } = lockEndTimestamp;

    /// <summary>The server may send it with a mark on top.</summary>
    public long CurrentLevel { get; } = currentLevel >= LevelMark ? currentLevel - LevelMark : currentLevel;

    public long ServerTime => (long)GameModelManager.CurrentGameModel.Server.EstimatedServerTime;
    public long GuildSwapLockSecondsRemaining => ContributionDate - ServerTime;
    public long AccountLockSecondsRemaining => IsAccountLocked && LockEndTimestamp > 0 ? LockEndTimestamp - ServerTime : 0;
    public bool IsAccountLocked => LockStatus != 0;
    /// <summary>
    /// A lock without an end time is permanent, and its remaining seconds read as 0.
    /// </summary>
    public bool IsAccountPermanentlyLocked => IsAccountLocked && LockEndTimestamp < 1;
    public bool GuildTournamentDoesContribute => GuildSwapLockSecondsRemaining < 1 && !IsAccountLocked;
}
