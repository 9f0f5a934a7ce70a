namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerDungeonBattleRequest(DungeonType dungeon, bool useCoin)
    : ARequest("PlayerDungeonBattle", RequestHelper.AsString(dungeon), useCoin)
{
    protected override string Group => "dungeon";
}
