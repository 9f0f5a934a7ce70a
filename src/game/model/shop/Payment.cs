namespace KestroGames.Varnquist.Models;

public sealed class Payment(GameModel root) : AModel<GameModel>(root)
{
    /// <summary>The next opening of the shop fetches the catalog again.</summary>
    public bool ForceCatalogUpdate { get; set; }

    /// <summary>1 once the player has seen the starter pack.</summary>
    public int StarterPackSeen { get; set; }

    public override void ResetModel()
    {
        ForceCatalogUpdate = false;
        StarterPackSeen = 0;
    }
}
