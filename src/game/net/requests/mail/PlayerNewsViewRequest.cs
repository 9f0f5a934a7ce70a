/*
 * Fetches a news text; here the timestamp, not an ID, is sent and finds the message.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerNewsViewRequest(long timestamp)
    : AReadMessageRequest("PlayerNewsView", timestamp, GameModelManager.CurrentGameModel.Messages.GetMessageFromTimestamp);
