/*
 * Shares the GuildRank row type with GuildRanking but loads through
 * GroupGetHallOfFameGlobalRequest.
 */
namespace KestroGames.Varnquist.Models;

public sealed class GlobalGuildRanking(GameModel root) : ARanking<GuildRank, GroupGetHallOfFameGlobalRequest>(root);
