/*
 * Previews the world rewards, likewise under a ranking command.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class WorldBossPreviewWorldRewardRequest() : ARequest("WorldBossRankingWorldRewards");
