/*
 * Carries one PetsRanking row, fixed at construction except for TimeStamp, which stays writable.
 */
namespace KestroGames.Varnquist.Models;

public sealed class PetsRank(long rank, string playerName, string guildName, int number, int honor, long timeStamp) : IRankItem
{
    public long Rank { get; } = rank;
    public string PlayerName { get; } = playerName;
    public string GuildName { get; } = guildName;
    public int Number { get; } = number;
    public int Honor { get; } = honor;
    public long TimeStamp { get; set; } = timeStamp;
    /// <summary>
    /// Computed from PlayerName, so the row goes by its player, not by GuildName or Number.
    /// </summary>
    public string Name => PlayerName;
}
