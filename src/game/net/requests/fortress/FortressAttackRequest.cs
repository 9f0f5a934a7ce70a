namespace KestroGames.Varnquist.Network.Requests;

public sealed class FortressAttackRequest(int soldierCount) : ARequest("FortressAttack", soldierCount);
