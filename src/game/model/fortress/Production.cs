namespace KestroGames.Varnquist.Models;

/// <summary>What buildings will make an hour after their next upgrade.</summary>
public sealed class Production(GameModel root) : AModel<GameModel>(root)
{
    public long StonePerHourNextLevel { get; set; }
    public long WoodPerHourNextLevel { get; set; }
    public long SoulsPerHourNextLevel { get; set; }
    public long GoldPerHourNextLevel { get; set; }

    public override void ResetModel() => StonePerHourNextLevel = WoodPerHourNextLevel = SoulsPerHourNextLevel = GoldPerHourNextLevel = 0;
}
