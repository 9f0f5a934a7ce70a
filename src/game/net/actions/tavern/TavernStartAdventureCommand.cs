namespace KestroGames.Varnquist.Network.Actions;

/// <param name="adventureNumber">The offer's place, from 1.</param>
public sealed class TavernStartAdventureCommand(int adventureNumber, bool ignoreFullBackpack, ACommand<GameModel>? followCommand, ACommand<GameModel>? failedFollowCommand = null)
    : AGameAction(followCommand, failedFollowCommand)
{
    protected override void DoExecute() =>
        Send(new PlayerAdventureStartRequest(adventureNumber, ignoreFullBackpack) { ResponseAction = ExecuteFollowCommand });
}
