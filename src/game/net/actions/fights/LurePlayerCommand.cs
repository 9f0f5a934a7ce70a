/*
 * Sends an underworld attack on a hero by ID, then marks the hero by name in the underworld
 * ranking once the fight has taken place.
 */
namespace KestroGames.Varnquist.Network.Actions;

/// <summary>Lures a hero into the underworld.</summary>
public sealed class LurePlayerCommand(Player? player, ACommand<GameModel>? followCommand) : AFightCommand(followCommand)
{
    /// <summary>
    /// The request and OnFought both dereference the player, so a null one must be stopped here.
    /// </summary>
    public override bool CanExecute => base.CanExecute && player != null;

    protected override IReadOnlyList<string> ReleasedByRefusal => HeldBack;

    protected override ARequest CreateRequest() => new UnderworldAttackRequest(player!.ID);

    protected override void OnFought() => GameModel.Ranking.Underworld.MarkAttacked(player!.Name);

    protected override void OnEnded(Response? response)
    {
        // A refusal and a lost answer, which arrives as null, both clear the next hero to lure; a
        // success leaves it alone.
        if (response is not { Success: true }) GameModel.Underworld.NextHeroToLure = null;
    }
}
