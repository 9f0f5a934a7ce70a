namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerArenaEnemyRequest() : ARequest("PlayerArenaEnemy");
