namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupPetBattleRequest(bool useCoin) : ARequest("GroupPetBattle", useCoin);
