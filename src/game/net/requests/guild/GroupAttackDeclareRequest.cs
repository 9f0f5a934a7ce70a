namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupAttackDeclareRequest(long groupID) : ARequest("GroupAttackDeclare", groupID);
