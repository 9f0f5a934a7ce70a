/*
 * Keeps the weapon shop's items; HasAnyEpics also counts keys, eggs and dolls, whatever their
 * IsEpic says.
 */
namespace KestroGames.Varnquist.Models;

public sealed class WeaponShop(GameModel root) : AModel<GameModel>(root)
{
    public Item[] Items { get; set; } = [];
    public long MaxItemLevel { get; set; }
    public bool HasAnyEpics => Items.Any(i => i.IsEpic || i.Type is ItemType.Key or ItemType.Egg or ItemType.Doll);

    public override void ResetModel()
    {
        Items = [];
        MaxItemLevel = 0;
    }
}
