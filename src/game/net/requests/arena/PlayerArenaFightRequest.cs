namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerArenaFightRequest(string enemyName, SkipFlag skipFlag) : ARequest("PlayerArenaFight", enemyName, skipFlag);
