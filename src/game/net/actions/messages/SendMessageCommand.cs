namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Sends a letter to a player, or a circular to the guild. Whoever sends it explains a refusal.</summary>
public sealed class SendMessageCommand(string receiver, string subject, string content, bool sendGuildMessage, long replyToMessageID = 0) : AGameAction
{
    public const int LongestText = 1500;

    protected override void DoExecute()
    {
        string title = TagStripper.StripBadTags(subject);
        string text = TagStripper.StripBadTags(content, LongestText);
        ARequest request = sendGuildMessage
            ? new GroupMessageSendAroundRequest(title, text)
            : new PlayerMessageSendRequest(receiver, title, text, replyToMessageID);
        request.ResponseAction = response => response.ErrorHandled = true;
        Send(request);
    }
}
