/*
 * Requests the start of the chosen offer and passes the answer to the inherited
 * ExecuteFollowCommand; both follow commands go to the base constructor.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <param name="adventureIndex">The offer's place, from 1.</param>
public sealed class TavernStartAdventureCommand(int adventureIndex, bool ignoreFullBackpack, ACommand<GameModel>? followCommand,
    ACommand<GameModel>? failedFollowCommand = null)
    : AGameAction(followCommand, failedFollowCommand)
{
    protected override void DoExecute() =>
        Send(new PlayerAdventureStartRequest(adventureIndex, ignoreFullBackpack) { ResponseAction = ExecuteFollowCommand });
}
