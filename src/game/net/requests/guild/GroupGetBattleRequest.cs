namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupGetBattleRequest(bool requestBattle) : ARequest("GroupGetBattle", requestBattle);
