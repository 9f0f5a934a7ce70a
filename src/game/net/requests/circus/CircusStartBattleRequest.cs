namespace KestroGames.Varnquist.Network.Requests;

public sealed class CircusStartBattleRequest(bool payMushrooms, int monsterFaceID, bool boss)
    : ARequest("CircusStartBattle", payMushrooms, monsterFaceID, boss);
