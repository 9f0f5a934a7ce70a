/*
 * Selects a pet by sending its ID and nothing else.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PetsSelectRequest(int petID) : ARequest("PetsSelect", petID);
