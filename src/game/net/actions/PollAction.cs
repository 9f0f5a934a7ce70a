namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Asks the server for news and then goes on, with or without an answer.</summary>
/// <param name="clearPostponements">Whether everything held back is applied first.</param>
public sealed class PollAction(ACommand? afterPollAction, bool clearPostponements) : ACommand<GameModel>
{
    public override GameModel GameModel => GameModelManager.CurrentGameModel;

    protected override void DoExecute()
    {
        if (clearPostponements) GameModel.PostponedResponses.ClearPostponedMessageTypes(true);
        var poll = new PollRequest();
        poll.Ended = _ =>
        {
            if (!poll.IsIgnored) afterPollAction?.Execute();
        };
        poll.Execute();
    }
}
