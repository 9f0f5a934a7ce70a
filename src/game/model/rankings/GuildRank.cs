/*
 * Carries one guild row for both GuildRanking and GlobalGuildRanking, fixed at construction except
 * for TimeStamp, which stays writable.
 */
namespace KestroGames.Varnquist.Models;

public sealed class GuildRank(long rank, string guildName, string leaderName, int member, int honor, bool isAttackable, long timeStamp) : IRankItem
{
    public long Rank { get; } = rank;
    public string GuildName { get; } = guildName;
    public string LeaderName { get; } = leaderName;
    public int Member { get; } = member;
    public int Honor { get; } = honor;
    public bool IsAttackable { get; } = isAttackable;
    public long TimeStamp { get; set; } = timeStamp;
    /// <summary>
    /// The guild names the row here, unlike the player rows; LeaderName is not used for it.
    /// </summary>
    public string Name => GuildName;
}
