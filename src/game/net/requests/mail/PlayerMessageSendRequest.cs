/*
 * Sends a message with its three texts escaped; the reply ID stays 0 unless the caller gives one.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerMessageSendRequest(string receiver, string subject, string text, long replyToMessageID = 0)
    : ARequest("PlayerMessageSend", receiver.EscapeString(), subject.EscapeString(), text.EscapeString(), replyToMessageID);
