namespace KestroGames.Varnquist.Network.Requests;

public sealed class GroupPortalBattleRequest() : ARequest("GroupPortalBattle");
