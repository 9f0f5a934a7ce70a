/*
 * Opens a world boss chest; true asks for the daily reward.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class WorldBossOpenChestRequest(bool openDailyReward) : ARequest("WorldBossOpenChest", openDailyReward);
