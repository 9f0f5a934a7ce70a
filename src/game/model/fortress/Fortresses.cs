namespace KestroGames.Varnquist.Models;

public sealed class Fortresses : AModel<GameModel>
{
    readonly Dictionary<long, OtherFortress> fortresses = [];

    public Fortresses(GameModel root) : base(root) => Own = new(root);

    public OwnFortress Own { get; }

    public bool TryGetFortress(long id, out OtherFortress? fortress) => fortresses.TryGetValue(id, out fortress);
    public void AddFortress(OtherFortress fortress, long playerID) => fortresses[playerID] = fortress;

    public override void ResetModel()
    {
        fortresses.Clear();
        Own.ResetModel();
    }
}
