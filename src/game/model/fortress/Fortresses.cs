/*
 * Keeps the player's fortress and a store of other players' fortresses, found by identity.
 */
namespace KestroGames.Varnquist.Models;

public sealed class Fortresses : AModel<GameModel>
{
    /// <summary>
    /// Keyed by ID and world together, so equal IDs in different worlds stay apart.
    /// </summary>
    readonly Dictionary<(long ID, string World), OtherFortress> fortresses = [];

    public Fortresses(GameModel root) : base(root) => Own = new(root);

    public OwnFortress Own { get; }

    public bool TryGetFortress(WorldIdentity player, out OtherFortress? fortress) => fortresses.TryGetValue((player.Id, player.World), out fortress);
    /// <summary>
    /// Replaces a fortress already stored for that player.
    /// </summary>
    public void AddFortress(OtherFortress fortress, WorldIdentity player) => fortresses[(player.Id, player.World)] = fortress;

    public override void ResetModel()
    {
        fortresses.Clear();
        Own.ResetModel();
    }
}
