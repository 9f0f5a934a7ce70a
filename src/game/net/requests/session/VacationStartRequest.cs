/*
 * Starts the vacation; the request names neither a day nor a length.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class VacationStartRequest() : ARequest("VacationStart");
