/*
 * Carries one FortressRanking row, fixed at construction except for TimeStamp, which stays
 * writable.
 */
namespace KestroGames.Varnquist.Models;

public sealed class FortressRank(long rank, string playerName, string guildName, int upgrade, int honor, long timeStamp) : IRankItem
{
    public long Rank { get; } = rank;
    public string PlayerName { get; } = playerName;
    public string GuildName { get; } = guildName;
    public int Upgrade { get; } = upgrade;
    public int Honor { get; } = honor;
    public long TimeStamp { get; set; } = timeStamp;
    /// <summary>
    /// Computed from PlayerName, so the two cannot differ; GuildName does not identify the row.
    /// </summary>
    public string Name => PlayerName;
}
