/*
 * Asks for the stats of one pet, named by its ID.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PetsGetStatsRequest(int petID) : ARequest("PetsGetStats", petID);
