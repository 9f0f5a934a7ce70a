namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupReadyAttackRequest() : ARequest("GroupReadyAttack");
