namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerTowerBattleRequest(int towerLevel, bool useCoin) : ARequest("PlayerTowerBattle", towerLevel, useCoin)
{
    protected override string Group => "dungeon";
}
