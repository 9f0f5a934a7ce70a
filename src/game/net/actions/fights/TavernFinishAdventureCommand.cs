namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Ends a quest, which leads into its fight.</summary>
/// <param name="errorCommand">Brings the player back after a refusal or a lost answer.</param>
public sealed class TavernFinishAdventureCommand(SkipFlag skipFlag, ACommand? errorCommand, ACommand<GameModel>? followCommand) : AFightCommand(followCommand)
{
    protected override IReadOnlyList<string> HeldBack => ResultAndUnlockMessages;

    public override bool CanExecute => base.CanExecute && !ARequest.IsRequestInProgress("PlayerAdventureFinished");

    protected override ARequest CreateRequest() => new PlayerAdventureFinishedRequest(skipFlag);

    protected override void DoExecute()
    {
        Log.Info($"tavern finish req {skipFlag}");
        base.DoExecute();
    }

    protected override void OnFought()
    {
        GameModel.GameStateMachine.ActionStatus = ActionStatus.None;
        new SaveActionStateInPrefs().Execute();
    }

    protected override void OnEnded(Response? response)
    {
        if (response is not { Success: true }) errorCommand?.Execute();
    }
}
