/*
 * Invites a player, given by ID, to the own guild.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class InviteToGuildCommand(long playerID) : AGameAction
{
    protected override void DoExecute() => Send(new GroupInviteMemberRequest(playerID));
}
