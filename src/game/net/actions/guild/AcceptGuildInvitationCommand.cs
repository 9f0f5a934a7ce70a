/*
 * Accepts a guild invitation; AEnterGuildAction runs onSuccess only after the server agrees.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class AcceptGuildInvitationCommand(string groupID, int messageID, Action? onSuccess) : AEnterGuildAction(null, onSuccess)
{
    protected override ARequest CreateRequest() => new GroupInviteAcceptRequest(groupID, messageID);
}
