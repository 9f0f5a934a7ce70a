namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerShadowBattleRequest(DungeonType dungeon, bool useCoin)
    : ARequest("PlayerShadowBattle", RequestHelper.AsString(dungeon), useCoin);
