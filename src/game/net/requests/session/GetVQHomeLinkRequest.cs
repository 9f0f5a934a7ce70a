/*
 * Asks for the home link; the instance is optional and may be null.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class GetVQHomeLinkRequest(string? instance = null) : ARequest("VQHomeLink", Parameter.Optional(instance));
