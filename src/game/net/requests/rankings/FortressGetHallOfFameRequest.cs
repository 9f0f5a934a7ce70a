/*
 * Asks for the fortress ranking; the caller sets the range through the properties.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class FortressGetHallOfFameRequest() : AHallOfFameRequest("FortressGetHallOfFame");
