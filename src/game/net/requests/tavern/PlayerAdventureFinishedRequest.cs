/*
 * Finishes the adventure; the flag says whether and how time is skipped.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerAdventureFinishedRequest(SkipFlag skipFlag) : ARequest("PlayerAdventureFinished", skipFlag);
