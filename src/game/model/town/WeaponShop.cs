namespace KestroGames.Varnquist.Models;

public sealed class WeaponShop(GameModel root) : AModel<GameModel>(root)
{
    public Item[] Items { get; set; } = [];
    public long MaxItemLevel { get; set; }
    public bool HasAnyEpics => default; // shell

    public override void ResetModel() => Items = [];
}
