namespace KestroGames.Varnquist.Network.Requests;

public sealed class PetsPvPFightRequest(bool useCoin, long enemyID, PetType element)
    : ARequest("PetsPvPFight", useCoin, enemyID, (int)element + 1);
