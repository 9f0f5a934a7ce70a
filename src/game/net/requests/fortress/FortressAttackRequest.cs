namespace KestroGames.Varnquist.Network.Requests;

public sealed class FortressAttackRequest(int soldiers) : ARequest("FortressAttack", soldiers);
