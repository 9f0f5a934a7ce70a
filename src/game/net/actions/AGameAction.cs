namespace KestroGames.Varnquist.Network.Actions;

/// <summary>
/// One decision of the player: sends a request and goes on with a follow-up, which differs after a refusal. Used
/// once. An action that cannot run ends silently.
/// </summary>
public abstract class AGameAction : ACommand<GameModel>
{
    protected readonly ACommand<GameModel>? followCommand;
    protected readonly ACommand<GameModel>? failedFollowCommand;
    protected readonly Action? followAction;
    protected readonly Action? failedFollowAction;
    protected readonly Action<Response>? followActionWithResponse;
    protected readonly Action<Response>? failedFollowActionWithResponse;
    protected readonly Action<string>? followActionWithString;
    protected readonly Action<string>? failedFollowActionWithString;

    protected AGameAction() { }

    protected AGameAction(ACommand<GameModel>? followCommand, ACommand<GameModel>? failedFollowCommand = null, Action? followAction = null)
    {
        this.followCommand = followCommand;
        this.failedFollowCommand = failedFollowCommand;
        this.followAction = followAction;
    }

    protected AGameAction(ACommand<GameModel>? followCommand, Action<Response>? followActionWithResponse, Action<Response>? failedFollowActionWithResponse)
    {
        this.followCommand = followCommand;
        this.followActionWithResponse = followActionWithResponse;
        this.failedFollowActionWithResponse = failedFollowActionWithResponse;
    }

    protected AGameAction(Action? followAction, Action? failedFollowAction = null)
    {
        this.followAction = followAction;
        this.failedFollowAction = failedFollowAction;
    }

    protected AGameAction(Action<string>? followActionWithString, Action<string>? failedFollowActionWithString)
    {
        this.followActionWithString = followActionWithString;
        this.failedFollowActionWithString = failedFollowActionWithString;
    }

    /// <summary>
    /// Called once, whatever became of the request, with the answer if there was one. Here a screen gives back what it
    /// changed before.
    /// </summary>
    public Action<Response?>? Ended { get; init; }

    public override GameModel GameModel => GameModelManager.CurrentGameModel;

    protected void Send(ARequest request)
    {
        request.Ended += Ended;
        request.Execute();
    }

    protected void ExecuteFollowCommand() => followCommand?.Execute();

    /// <summary>Goes on with one of the two follow-up commands; can itself be a request's callback.</summary>
    protected void ExecuteFollowCommand(Response response) => (response.Success ? followCommand : failedFollowCommand)?.Execute();

    protected void ExecuteFollowAction() => followAction?.Invoke();

    protected void ExecuteFailedFollowAction() => failedFollowAction?.Invoke();

    protected void ExecuteFollowAction(Response response) => followActionWithResponse?.Invoke(response);

    protected void ExecuteFailedFollowAction(Response response) => failedFollowActionWithResponse?.Invoke(response);
}
