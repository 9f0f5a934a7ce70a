/*
 * Previews the international rewards; the command files them under the ranking.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class WorldBossPreviewInternationalRewardRequest() : ARequest("WorldBossRankingInternationalRewards");
