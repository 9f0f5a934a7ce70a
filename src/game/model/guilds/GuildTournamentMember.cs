namespace KestroGames.Varnquist.Models;

public sealed class GuildTournamentMember(long id, long points, long contributionDate, string name, long playerLevel, long highestLevelReached,
    long currentLevel, long lockStatus, long lockEndTimestamp)
{
    public long ID { get; } = id;
    public long Points { get; } = points;

    /// <summary>From when the points count for the guild.</summary>
    public long ContributionDate { get; } = contributionDate;

    public string Name { get; } = name;
    public long PlayerLevel { get; } = playerLevel;
    public long HighestLevelReached { get; } = highestLevelReached;
    public long LockStatus { get; } = lockStatus;
    public long LockEndTimestamp { get; } = lockEndTimestamp;
    public long CurrentLevel { get; } = currentLevel; // shell
    public long ServerTime => default; // shell
    public long GuildSwapLockSecondsRemaining => ContributionDate - ServerTime;
    public long AccountLockSecondsRemaining => default; // shell
    public bool IsAccountLocked => LockStatus != 0;
    public bool IsAccountPermanentlyLocked => IsAccountLocked && LockEndTimestamp < 1;
    public bool GuildTournamentDoesContribute => default; // shell
}
