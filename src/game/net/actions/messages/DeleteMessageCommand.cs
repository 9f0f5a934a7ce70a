namespace KestroGames.Varnquist.Network.Actions;

public sealed class DeleteMessageCommand(long id, Action<Response>? responseAction) : AGameAction
{
    protected override void DoExecute() => new PlayerMessageDeleteRequest(id) { ResponseAction = responseAction }.Execute();
}
