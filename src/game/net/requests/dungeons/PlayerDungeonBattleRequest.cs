namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerDungeonBattleRequest(DungeonType dungeon, bool useCoin)
    : ARequest("PlayerDungeonBattle", (int)dungeon + 1, useCoin)
{
    protected override string Group => "dungeon";
}
