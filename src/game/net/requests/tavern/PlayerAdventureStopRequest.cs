/*
 * Breaks off the adventure; no parameter says which one.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerAdventureStopRequest() : ARequest("PlayerAdventureStop");
