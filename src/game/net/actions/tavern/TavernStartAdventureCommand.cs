namespace KestroGames.Varnquist.Network.Actions;

/// <param name="adventureNumber">The offer's place, from 1.</param>
public sealed class TavernStartAdventureCommand(int adventureNumber, bool ignoreFullBackpack, ACommand<GameModel>? followCommand, ACommand<GameModel>? failedFollowCommand = null)
    : AGameAction(followCommand, failedFollowCommand)
{
    /// <summary>Called whatever became of the start, with the answer if there was one.</summary>
    public Action<Response?>? Ended { get; init; }

    protected override void DoExecute() =>
        new PlayerAdventureStartRequest(adventureNumber, ignoreFullBackpack) { ResponseAction = ExecuteFollowCommand, Ended = Ended }.Execute();
}
