/*
 * Carries one player row for both HeroRanking and GlobalHeroRanking, fixed at construction except
 * for TimeStamp, which stays writable.
 */
namespace KestroGames.Varnquist.Models;

/// <summary>
/// Player and guild name are adjacent strings, so swapping them still compiles and would put the
/// guild into Name.
/// </summary>
public sealed class HeroRank(long rank, string playerName, string guildName, int level, int honor, Class playerClass,
    string country, long timeStamp) : IRankItem
{
    public long Rank { get; } = rank;
    public string PlayerName { get; } = playerName;
    public string GuildName { get; } = guildName;
    public int Level { get; } = level;
    public int Honor { get; } = honor;
    public Class PlayerClass { get; } = playerClass;
    public string Country { get; } = country;
    public long TimeStamp { get; set; } = timeStamp;
    public string Name => PlayerName;
}
