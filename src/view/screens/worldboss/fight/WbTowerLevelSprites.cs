namespace KestroGames.Varnquist.View.Components;

public sealed class WbTowerLevelSprites
{
    public WbTowerLevel TowerLevel { get; set; }
    public Sprite? ButtonActive { get; set; }
    public Sprite? ButtonInactive { get; set; }
    public Sprite? Catapult { get; set; }
    /// <summary>Stands before the fighters; a level may have none.</summary>
    public Sprite? TowerOverlay { get; set; }
}
