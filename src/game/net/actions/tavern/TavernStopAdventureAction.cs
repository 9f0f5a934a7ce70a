namespace KestroGames.Varnquist.Network.Actions;

public sealed class TavernStopAdventureAction(ACommand<GameModel>? followCommand, ACommand<GameModel>? failedFollowCommand)
    : AGameAction(followCommand, failedFollowCommand)
{
    /// <summary>Called whatever became of the wish, with the answer if there was one.</summary>
    public Action<Response?>? Ended { get; init; }

    protected override void DoExecute() => new PlayerAdventureStopRequest { ResponseAction = ExecuteFollowCommand, Ended = Ended }.Execute();
}
