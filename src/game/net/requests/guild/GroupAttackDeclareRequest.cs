namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupAttackDeclareRequest(int groupID) : ARequest("GroupAttackDeclare", groupID);
