/*
 * Polls the world boss event, apart from the general Poll command.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class WorldBossEventPollRequest() : ARequest("WorldBossEventPoll");
