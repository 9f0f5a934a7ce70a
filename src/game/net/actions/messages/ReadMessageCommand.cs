namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Fetches a message's text, unless it is there, and goes on. Without the text nothing happens.</summary>
public sealed class ReadMessageCommand(long id, ACommand<GameModel>? followCommand) : AGameAction(followCommand)
{
    protected override void DoExecute()
    {
        var message = GameModel.Messages.GetMessageFromID(id);
        if (message == null || (message.Text != "" && id != 0))
        {
            ExecuteFollowCommand();
            return;
        }
        ARequest request = message.Type == MessageType.News ? new PlayerNewsViewRequest(message.Date) : new PlayerMessageViewRequest(id);
        request.ResponseAction = OnAnswer;
        Send(request);
    }

    void OnAnswer(Response response)
    {
        response.ErrorHandled = true;
        ExecuteFollowCommand(response);
    }
}
