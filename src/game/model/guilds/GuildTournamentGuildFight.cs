/*
 * Describes one guild fight in an area and what it gave; the second constructor wraps bare amounts
 * as rewards, with helltokens under the type RankingPoints.
 */
namespace KestroGames.Varnquist.Models;

public readonly record struct GuildTournamentGuildFight(int Area, GuildTournamentGuildFightCharacterStatus CharacterStatus,
    GuildTournamentRaidResult Result, Reward Helltokens, Reward Gold)
{
    public GuildTournamentGuildFight(int area, GuildTournamentGuildFightCharacterStatus characterStatus,
        GuildTournamentRaidResult result, long helltokens, long gold)
        : this(area, characterStatus, result, new Reward(RewardType.RankingPoints, helltokens), new Reward(RewardType.Gold, gold)) { }
}
