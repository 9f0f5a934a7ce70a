namespace KestroGames.Varnquist.Network.Actions;

public sealed class InviteToGuildCommand(long playerID) : AGameAction
{
    protected override void DoExecute() => new GroupInviteMemberRequest(playerID).Execute();
}
