namespace KestroGames.Varnquist.Models;

/// <summary>The player's settings on this device.</summary>
public sealed class Settings(GameModel root) : AModel<GameModel>(root)
{
    public override void ResetModel() { } // shell
}
