namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerArenaFightRequest(string enemyName, SkipFlag skip) : ARequest("PlayerArenaFight", enemyName, skip);
