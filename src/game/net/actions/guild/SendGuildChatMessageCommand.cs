/*
 * Sends a line to the guild's chat without its bad tags and shows a refusal in the chat.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Says something to the whole guild.</summary>
public sealed class SendGuildChatMessageCommand(string text) : AGameAction
{
    protected override void DoExecute() => Send(new GroupChatRequest(TagStripper.StripBadTags(text)) { ResponseAction = OnAnswer });

    static void OnAnswer(Response response)
    {
        // Spaces become underscores to form the text key, so "too long" would look up
        // message_send_error_too_long.
        if (!response.Success) ChatErrors.Show(response, $"message_send_error_{response.ErrorMessage.Replace(' ', '_')}");
    }
}
