/*
 * Asks for the support desk's token and sends no parameters.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class GetSupportDeskTokenRequest() : ARequest("PlayerHelpshiftAuthtoken");
