namespace KestroGames.Varnquist.Network.Requests;

public sealed class PlayerShadowBattleRequest(DungeonType dungeon, bool useCoin)
    : ARequest("PlayerShadowBattle", (int)dungeon + 1, useCoin);
