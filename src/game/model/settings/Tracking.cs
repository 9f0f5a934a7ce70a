namespace KestroGames.Varnquist.Models;

/// <summary>The campaign through which the player of the current character came.</summary>
public sealed class Tracking(GameModel root) : AModel<GameModel>(root)
{
    public string CID { get; set; } = ""; // shell

    public override void ResetModel() => CID = "";
}
