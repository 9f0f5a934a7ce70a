namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerPortalBattleRequest() : ARequest("PlayerPortalBattle")
{
    protected override string Group => "dungeon";
}
