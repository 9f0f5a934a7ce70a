/*
 * Asks for an arena duel by the opponent's name and marks that name as attacked in the hero
 * ranking once the fight has taken place.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <summary>A duel in the arena.</summary>
public sealed class FightPlayerCommand(
    Player? player, SkipFlag skipFlag, ACommand<GameModel>? followCommand, Action<Response>? followAction = null, Action<Response>? failedFollowAction = null)
    : AFightCommand(followCommand, followAction, failedFollowAction)
{
    /// <summary>
    /// CreateRequest and OnFought dereference the player without a check, so this condition has to
    /// stay.
    /// </summary>
    public override bool CanExecute => base.CanExecute && player != null;

    protected override ARequest CreateRequest() => new PlayerArenaFightRequest(player!.Name, skipFlag);

    protected override void OnFought() => GameModel.Ranking.Hero.MarkAttacked(player!.Name);
}
