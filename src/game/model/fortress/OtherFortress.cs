namespace KestroGames.Varnquist.Models;

public sealed class OtherFortress(GameModel root) : AFortress(root)
{
    /// <summary>What can be looted.</summary>
    public long Wood { get; set; }

    public long Stone { get; set; }

    /// <summary>Rates an attack: 0 the chance to win, 1 the loot, 2 the losses; 0 is best and -1 unknown.</summary>
    public int GetStrategyAdvice(OwnFortress ownFortress, int soldierAmount, int returnDetail) => -1; // shell

    public override void ResetModel() => base.ResetModel(); // shell
}
