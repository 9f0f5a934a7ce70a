/*
 * Sends the player's portal battle through the flow of AFightCommand, adding no conditions or
 * held-back messages of its own.
 */
namespace KestroGames.Varnquist.Network.Actions;

public sealed class FightPlayerPortalCommand(ACommand<GameModel>? followCommand, Action<Response>? followAction = null)
    : AFightCommand(followCommand, followAction)
{
    protected override ARequest CreateRequest() => new PlayerPortalBattleRequest();
}
