/*
 * Deletes a single message, which is named by its ID alone.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerMessageDeleteRequest(long messageID) : ARequest("PlayerMessageDelete", messageID);
