/*
 * Fights the next tower level that the dungeon model names, keeping back the result and unlock
 * messages meanwhile, and tells the server whether the free try is gone.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class FightTowerCommand(ACommand<GameModel>? followCommand, Action<Response>? followAction = null) : AFightCommand(followCommand, followAction)
{
    protected override IReadOnlyList<string> HeldBack => ResultAndUnlockMessages;

    protected override ARequest CreateRequest() => new PlayerTowerBattleRequest(GameModel.Dungeons.NextTowerLevel, !GameModel.Dungeons.HasFreeTry);
}
