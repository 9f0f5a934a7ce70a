/*
 * Requests the end of the adventure and, on the answer, executes the saving of the action state
 * before the follow command gets its turn.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class TavernStopAdventureAction(ACommand<GameModel>? followCommand, ACommand<GameModel>? failedFollowCommand)
    : AGameAction(followCommand, failedFollowCommand)
{
    protected override void DoExecute() => Send(new PlayerAdventureStopRequest
    {
        ResponseAction = response =>
        {
            new SaveActionStateInPrefs().Execute();
            ExecuteFollowCommand(response);
        },
    });
}
