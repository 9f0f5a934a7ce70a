/*
 * Asks the server to delete a message; the callback must check Success itself.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class DeleteMessageCommand(long id, Action<Response>? responseAction) : AGameAction
{
    protected override void DoExecute() => Send(new PlayerMessageDeleteRequest(id) { ResponseAction = responseAction });
}
