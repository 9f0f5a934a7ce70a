namespace KestroGames.Varnquist.Network.Actions;

/// <param name="followAction">Whatever the server says, so that the list is right again.</param>
public sealed class SetGuildOfficerCommand(long playerID, Action? followAction) : AGameAction(followAction)
{
    protected override void DoExecute() => Send(new GroupSetOfficerRequest(playerID) { Ended = _ => ExecuteFollowAction() });
}
