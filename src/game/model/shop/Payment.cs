namespace KestroGames.Varnquist.Models;

/// <summary>The shop's catalogue and offers.</summary>
public sealed class Payment(GameModel root) : AModel<GameModel>(root)
{
    public override void ResetModel() { } // shell
}
