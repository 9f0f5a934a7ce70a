/*
 * Creates the player's tower on first access and resets it.
 */
namespace KestroGames.Varnquist.Models;

public sealed class Towers(GameModel root) : AModel<GameModel>(root)
{
    OwnTower? own;

    public OwnTower Own => own ??= new(Root);

    public override void ResetModel() => Own.ResetModel();
}
