/*
 * Carries one UnderworldRanking row, fixed at construction except for TimeStamp, which stays
 * writable.
 */
namespace KestroGames.Varnquist.Models;

public sealed class UnderworldRank(long rank, string playerName, string guildName, int level, int honor, long timeStamp) : IRankItem
{
    public long Rank { get; } = rank;
    public string PlayerName { get; } = playerName;
    public string GuildName { get; } = guildName;
    public int Level { get; } = level;
    public int Honor { get; } = honor;
    public long TimeStamp { get; set; } = timeStamp;
    /// <summary>
    /// Computed from PlayerName, so the two cannot differ; GuildName does not identify the row.
    /// </summary>
    public string Name => PlayerName;
}
