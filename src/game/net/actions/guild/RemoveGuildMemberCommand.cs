namespace KestroGames.Varnquist.Network.Actions;

/// <param name="followAction">Whatever the server says, so that the list is right again.</param>
public sealed class RemoveGuildMemberCommand(long playerID, Action? followAction) : AGameAction(followAction)
{
    protected override void DoExecute() => Send(new GroupRemoveMemberRequest(playerID) { Ended = _ => ExecuteFollowAction() });
}
