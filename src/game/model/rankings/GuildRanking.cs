/*
 * Uses GroupGetHallOfFameRequest for its GuildRank rows; everything else comes from ARanking.
 */
namespace KestroGames.Varnquist.Models;

public sealed class GuildRanking(GameModel root) : ARanking<GuildRank, GroupGetHallOfFameRequest>(root);
