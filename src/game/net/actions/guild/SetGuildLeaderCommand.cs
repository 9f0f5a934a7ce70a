namespace KestroGames.Varnquist.Network.Actions;

/// <param name="followAction">Whatever the server says, so that the list is right again.</param>
public sealed class SetGuildLeaderCommand(long playerID, Action? followAction) : AGameAction(followAction)
{
    protected override void DoExecute() => Send(new GroupSetLeaderRequest(playerID) { Ended = _ => ExecuteFollowAction() });
}
