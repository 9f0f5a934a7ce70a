namespace KestroGames.Varnquist.Network.Requests;

public sealed class CircusSetMonsterMultiplierModeRequest(bool hard, bool boss)
    : ARequest("CircusSetMonsterMultiplierMode", hard ? 1 : -1, boss);
