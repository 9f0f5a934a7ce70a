/*
 * Fetches a message's text; the base class stores it in the message with that ID.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerMessageViewRequest(long messageID)
    : AReadMessageRequest("PlayerMessageView", messageID, GameModelManager.CurrentGameModel.Messages.GetMessageFromID);
