/*
 * Asks for the tournament's preview and sends no parameters.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupTournamentPreviewRequest() : ARequest("GroupTournamentPreview");
