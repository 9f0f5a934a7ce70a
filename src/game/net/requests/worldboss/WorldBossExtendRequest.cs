namespace KestroGames.Varnquist.Network.Requests;

/// <param name="duration">In hours.</param>
public sealed class WorldBossExtendRequest(int duration) : ARequest("WorldBossExtend", duration);
