namespace KestroGames.Varnquist.Models;

public sealed class Payment(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>The next opening of the shop fetches the catalog again.</summary>
    public bool ForceCatalogUpdate { get; set; }

    public override void ResetModel() { } // shell
}
