/*
 * Skips an expedition's waiting time in the way the flag says.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class ExpeditionTimeSkipRequest(SkipFlag skipFlag) : ARequest("ExpeditionTimeSkip", skipFlag);
