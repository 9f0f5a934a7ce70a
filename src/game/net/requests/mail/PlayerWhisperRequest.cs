/*
 * Whispers to a player with name and text escaped; a lost request is reported through the chat
 * errors.
 */
namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerWhisperRequest(string playerName, string text)
    : ARequest("PlayerWhisper", playerName.EscapeString(), text.EscapeString())
{
    protected override void OnLost() => ChatErrors.TellLost();
}
