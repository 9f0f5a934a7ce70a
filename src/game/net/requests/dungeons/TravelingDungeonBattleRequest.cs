namespace KestroGames.Varnquist.Network.Requests;

public sealed class TravelingDungeonBattleRequest(bool useCoin) : ARequest("TravelingDungeonBattle", useCoin);
