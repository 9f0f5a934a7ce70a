namespace KestroGames.Varnquist.Network.Requests;

public sealed class FortressEnemyRequest(bool useCoins, long combatLogID = 0)
    : ARequest("FortressEnemy", useCoins, Parameter.When(combatLogID > 0, combatLogID));
